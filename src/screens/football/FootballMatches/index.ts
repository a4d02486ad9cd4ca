export { FootballMatches } from './FootballMatches';
