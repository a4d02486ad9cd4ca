export { Season } from './Season';
