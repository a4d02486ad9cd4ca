export { VideoInfoLine } from './VideoInfoLine';
