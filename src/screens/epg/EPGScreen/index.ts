export { EPGScreen } from './EPGScreen';
