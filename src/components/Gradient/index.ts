export { Gradient } from './Gradient';
