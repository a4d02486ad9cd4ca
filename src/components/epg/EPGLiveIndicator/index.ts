export { EPGLiveIndicator } from './EPGLiveIndicator';
