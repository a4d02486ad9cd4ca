export { VCIDOverlay } from './VCIDOverlay';
