export { BucketList } from './BucketList';
