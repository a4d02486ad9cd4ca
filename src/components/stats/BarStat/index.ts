export { BarStat, type BarStatData } from './BarStat';
export { MatchupBar } from './MatchupBar';
