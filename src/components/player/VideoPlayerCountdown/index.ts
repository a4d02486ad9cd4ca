export { VideoPlayerCountdown } from './VideoPlayerCountdown';
