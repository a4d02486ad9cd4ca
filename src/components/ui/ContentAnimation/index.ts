export { ContentAnimation } from './ContentAnimation';
