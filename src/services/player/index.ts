export * from './constants';
export { isWatched } from './isWatched';
export { transformTranslations } from './translations';
export type * from './types';
