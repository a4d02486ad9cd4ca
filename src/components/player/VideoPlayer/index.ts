export { VideoPlayer, type VideoPlayerHandle } from './VideoPlayer';
