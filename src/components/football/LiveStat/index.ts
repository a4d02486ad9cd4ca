export { LiveStat } from './LiveStat';
