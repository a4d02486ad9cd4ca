export { LoadError, RetryButton } from './LoadError';
export { lazyComponent } from './lazyComponent';
export { useLazyModule } from './useLazyModule';
