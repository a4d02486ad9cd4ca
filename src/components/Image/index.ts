export { FixedRatioImage } from './FixedRatioImage';
export * from './imageSource';
export { SizedImage } from './SizedImage';
