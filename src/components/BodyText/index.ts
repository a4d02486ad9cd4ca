export { BodyText } from './BodyText';
