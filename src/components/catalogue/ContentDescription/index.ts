export { ContentDescription } from './ContentDescription';
