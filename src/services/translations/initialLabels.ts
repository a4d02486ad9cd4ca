export { en_US as initialLabels } from './en_US';
