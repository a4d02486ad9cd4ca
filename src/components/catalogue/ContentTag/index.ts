export { ContentTag } from './ContentTag';
export { Tagline } from './Tagline';
