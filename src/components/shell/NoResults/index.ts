export { NoResults, type NoResultsProps } from './NoResults';
export { OFFLINE_DOWNLOADS_NO_RESULTS, OFFLINE_NO_RESULTS } from './presets';
