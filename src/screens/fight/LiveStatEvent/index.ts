export { LiveStatEvent } from './LiveStatEvent';
