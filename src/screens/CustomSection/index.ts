export { CustomSection } from './CustomSection';
