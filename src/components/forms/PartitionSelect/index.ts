export {
  getPartitionTitle,
  PartitionOptions,
  type PartitionOptionsProps,
  PartitionScrollView,
  PartitionSelect,
} from './PartitionSelect';
export { useOptionPaging } from './useOptionPaging';
