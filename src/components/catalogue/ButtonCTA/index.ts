export { ButtonCTA, CTAButtonTypes, type CtaTrackingData } from './ButtonCTA';
