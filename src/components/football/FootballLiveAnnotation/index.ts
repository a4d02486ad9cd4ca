export { FootballLiveAnnotation } from './FootballLiveAnnotation';
