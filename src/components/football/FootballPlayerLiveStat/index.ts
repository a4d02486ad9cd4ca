export { FootballPlayerLiveStat } from './FootballPlayerLiveStat';
