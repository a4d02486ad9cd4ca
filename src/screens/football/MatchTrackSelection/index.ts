export { MatchTrackSelection } from './MatchTrackSelection';
