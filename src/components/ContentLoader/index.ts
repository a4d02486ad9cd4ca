export { ContentLoader } from './ContentLoader';
