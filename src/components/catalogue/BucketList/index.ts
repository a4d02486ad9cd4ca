export { BucketList, type BucketListOptions } from './BucketList';
