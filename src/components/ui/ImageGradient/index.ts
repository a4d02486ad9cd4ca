export { getFadeColors, ImageGradient } from './ImageGradient';
