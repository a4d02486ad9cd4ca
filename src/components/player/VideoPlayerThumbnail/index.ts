export { PosterLoader } from './PosterLoader';
export { VideoPlayerThumbnail } from './VideoPlayerThumbnail';
