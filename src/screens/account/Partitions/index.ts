export { Partitions } from './Partitions';
