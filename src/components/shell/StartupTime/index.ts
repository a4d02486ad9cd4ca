export { StartupTime } from './StartupTime';
