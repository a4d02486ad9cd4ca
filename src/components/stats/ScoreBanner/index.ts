export { ScoreBanner } from './ScoreBanner';
export { ScoreBannerTeam } from './ScoreBannerTeam';
