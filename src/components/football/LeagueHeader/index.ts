export { LeagueHeader } from './LeagueHeader';
