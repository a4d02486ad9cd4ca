export { QuadImage } from './QuadImage';
