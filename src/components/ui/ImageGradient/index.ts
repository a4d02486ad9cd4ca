export { ImageGradient } from './ImageGradient';
