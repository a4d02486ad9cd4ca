export { LiveStatEvents } from './LiveStatEvents';
