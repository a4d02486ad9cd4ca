export { GolfLeaderboardScreen } from './GolfLeaderboardScreen';
