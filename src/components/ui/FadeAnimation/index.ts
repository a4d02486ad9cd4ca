export { FadeAnimation } from './FadeAnimation';
