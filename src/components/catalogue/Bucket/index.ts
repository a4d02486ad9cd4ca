export { Bucket } from './Bucket';
