export { ApiDependencyManager, http } from './ApiDependencyManager';
export { apiKey } from './apiKey';
export { DependencyManager, DependencyManagerEvents, reportEnvironment } from './DependencyManager';
export { DeviceInfo } from './DeviceInfo';
export {
  AsyncStorageProvider,
  createStorageProviderService,
  onTokensWritten,
  StorageKeys,
} from './storage';
