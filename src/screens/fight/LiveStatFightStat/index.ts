export { LiveStatFightStat } from './LiveStatFightStat';
