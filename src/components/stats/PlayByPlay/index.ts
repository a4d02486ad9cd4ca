export { PlayByPlay } from './PlayByPlay';
export { PlayByPlayList } from './PlayByPlayList';
export { PROFILE_HEIGHT } from './styles';
