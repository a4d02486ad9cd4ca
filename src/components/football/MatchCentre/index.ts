export { MatchCentre } from './MatchCentre';
