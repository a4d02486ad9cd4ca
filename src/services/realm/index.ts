export { getFontName } from './fonts';
export type * from './types';
