export * from './builtInDocument';
export type * from './document';
export * from './enums';
