export * from './buckets';
export * from './contentTypes';
export * from './enumerations';
export * from './heroes';
export * from './playback';
export * from './types';
