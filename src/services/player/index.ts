export * from './constants';
export { transformTranslations } from './translations';
export type * from './types';
