export { getCustomisation } from './customisation';
export { isEPGWithinBucket } from './getCategoryInfo';
export { type ChannelRow, getChannelKey, layOutRows } from './rows';
export * from './sizes';
export * from './times';
