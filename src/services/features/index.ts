export { SupportedFeatures } from './SupportedFeatures';
