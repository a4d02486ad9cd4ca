export * from './buckets';
export * from './contentTypes';
export * from './enumerations';
export * from './playback';
export * from './types';
