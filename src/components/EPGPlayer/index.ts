export { EPGPlayer } from './EPGPlayer';
