export { placeholder } from './Placeholder';
