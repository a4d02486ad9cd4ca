export { LineUp } from './LineUp';
export { LineUpSmall } from './LineUpSmall';
