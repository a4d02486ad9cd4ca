export { StatGrid } from './StatGrid';
