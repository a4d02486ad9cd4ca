export { AppImage } from './AppImage';
export { FixedRatioImage } from './FixedRatioImage';
export { ImageBackground } from './ImageBackground';
export * from './imageSource';
export { PlaceholderImage } from './PlaceholderImage';
export { ProgressiveImage } from './ProgressiveImage';
export { SizedImage } from './SizedImage';
export { useImageSize } from './useImageSize';
