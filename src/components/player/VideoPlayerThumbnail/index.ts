export { VideoPlayerThumbnail } from './VideoPlayerThumbnail';
