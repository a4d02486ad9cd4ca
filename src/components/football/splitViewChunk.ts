// The chunk of the player's statistics view.
export { FootballLiveAnnotation } from './FootballLiveAnnotation';
export { FootballPlayerLiveStat } from './FootballPlayerLiveStat';
