export * from './dispatchers';
export type { RootState } from './slices';
export { type AppStore, createAppStore, getStore, startWatchers } from './store';
