export { LiveScore, NO_SCORES } from './LiveScore';
