export type { VideoPlayerHandle } from './types';
export { VideoPlayer } from './VideoPlayer';
export { VideoDescription } from './VideoSidebar';
