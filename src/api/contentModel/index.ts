export * from './buckets';
export * from './enumerations';
export * from './heroes';
export * from './kinds';
export * from './playback';
export * from './records';
