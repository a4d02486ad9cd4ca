export { unknownFormation } from './formations';
export { Pitch } from './Pitch';
