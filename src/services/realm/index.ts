export { getFontName } from './fonts';
export { Realm } from './Realm';
export type * from './types';
