export { PartitionOptions, type PartitionOptionsProps } from './PartitionOptions';
export { PartitionSelect } from './PartitionSelect';
