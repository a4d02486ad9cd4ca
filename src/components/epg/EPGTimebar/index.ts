export { EPGTimebar } from './EPGTimebar';
