export { getFontName } from './fonts';
export type { RealmData, RealmSettings } from './transform';
export type * from './types';
