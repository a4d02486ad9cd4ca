export { VLKText } from './VLKText';
