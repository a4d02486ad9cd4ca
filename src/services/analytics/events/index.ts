export * from './account';
export * from './browsing';
export * from './signIn';
export * from './video';
