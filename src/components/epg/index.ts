export { getCategoryInfo, isEPGWithinBucket } from './getCategoryInfo';
export { EPG_CATEGORY_SEPARATOR, EPG_CHANNEL_HEIGHT } from './layout';
