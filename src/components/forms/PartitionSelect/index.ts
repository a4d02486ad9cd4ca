export { getPartitionTitle } from './getPartitionTitle';
export { PartitionOptions, type PartitionOptionsProps } from './PartitionOptions';
export { PartitionScrollView } from './PartitionScrollView';
export { PartitionSelect } from './PartitionSelect';
export { useOptionPaging } from './useOptionPaging';
