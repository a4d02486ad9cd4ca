export { useNextPage } from './useNextPage';
export { VideoCollection } from './VideoCollection';
