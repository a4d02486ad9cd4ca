export { AthleteVideos } from './AthleteVideos';
