export { VideoOverlay } from './VideoOverlay';
