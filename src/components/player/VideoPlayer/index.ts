export { VideoPlayer } from './VideoPlayer';
export { VideoDescription } from './VideoSidebar';
