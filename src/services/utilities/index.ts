export * from './device';
export * from './texts';
export * from './values';
