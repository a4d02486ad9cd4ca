export { GOLF_COLORS } from './colors';
export {
  GolfPlayerItemData,
  GolfPlayerItemField,
  type GolfPlayerItemValues,
  leaderboardFields,
  winProbabilityFields,
} from './columns';
export { GolfHoleCard, GolfTotalCard } from './GolfHoleCard';
export { GolfLeaderboardDemo } from './GolfLeaderboardDemo';
export { GolfLegends } from './GolfLegends';
export { GolfPlayerItem } from './GolfPlayerItem';
export { GolfScorecard } from './GolfScorecard';
export { GolfScorecardSummary } from './GolfScorecardSummary';
export { GolfTableHeader } from './GolfTableHeader';
export { getFlagUrl } from './getFlagUrl';
