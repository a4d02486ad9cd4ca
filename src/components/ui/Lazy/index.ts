export { LoadError } from './LoadError';
export { lazyComponent } from './lazyComponent';
export { useLazyModule } from './useLazyModule';
