export { Lab } from './Lab';
