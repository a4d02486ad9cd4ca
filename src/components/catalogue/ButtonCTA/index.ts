export { ButtonCTA, CTAButtonTypes } from './ButtonCTA';
