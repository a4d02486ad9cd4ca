export { LeagueTable, NO_TABLE } from './LeagueTable';
