export * from './constants';
export { getCustomisation } from './customisation';
export { getCategoryInfo, isEPGWithinBucket } from './getCategoryInfo';
export { type ChannelRow, getChannelKey, layOutRows } from './rows';
export * from './times';
