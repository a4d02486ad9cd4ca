export { getPartitionTitle } from './getPartitionTitle';
export { Partitions } from './Partitions';
