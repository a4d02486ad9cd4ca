export { LeagueTableScreen } from './LeagueTableScreen';
