export { EPGOfflineCards } from './EPGOfflineCards';
