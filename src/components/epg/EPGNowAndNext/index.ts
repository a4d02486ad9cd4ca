export { EPGNowAndNext } from './EPGNowAndNext';
