export { EPG_CATEGORY_SEPARATOR, EPG_CHANNEL_HEIGHT } from './constants';
export { getCategoryInfo, isEPGWithinBucket } from './getCategoryInfo';
