export * from './device';
export * from './strings';
export * from './values';
