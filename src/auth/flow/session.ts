export * from './lifecycle';
export * from './submissions';
