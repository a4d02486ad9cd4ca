export * from './buckets';
export * from './enumerations';
export * from './kinds';
export * from './playback';
export * from './records';
