export { ButtonCTA, CTAButtonTypes, type CtaTrackingData } from './ButtonCTA';
export { startChromeCast } from './startChromeCast';
