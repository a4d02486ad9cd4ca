export { LoadError, RetryButton } from './LoadError';
export { LoadStatus } from './LoadStatus';
export { lazyComponent } from './lazyComponent';
export { useLazyModule } from './useLazyModule';
