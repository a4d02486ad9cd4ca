export { TestIDs } from './TestIDs';
