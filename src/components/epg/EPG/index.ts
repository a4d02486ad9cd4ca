export { EPG, type EPGHandle } from './EPG';
export type { EPGProps, VerticalScroll } from './types';
