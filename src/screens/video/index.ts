export { VideoPlayerScreen } from '@/components/player/VideoPlayerScreen';
export { VideoOverlay } from './VideoOverlay';
