export { VideoCollection } from './VideoCollection';
