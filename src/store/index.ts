export * from './dispatchers';
export type { RootState } from './slices';
export { type AppStore, getStore, startWatchers } from './store';
