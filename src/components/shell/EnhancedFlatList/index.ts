export { EnhancedFlatList, type ListHandle } from './EnhancedFlatList';
