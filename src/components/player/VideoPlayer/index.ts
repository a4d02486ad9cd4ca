export type { VideoPlayerHandle } from './types';
export { VideoPlayer } from './VideoPlayer';
