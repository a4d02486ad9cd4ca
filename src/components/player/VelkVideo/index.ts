export { VelkVideo, type VelkVideoHandle } from './VelkVideo';
