export { VLKTextInput } from './VLKTextInput';
