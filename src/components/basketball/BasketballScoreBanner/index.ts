export { BasketballScoreBanner, LiveScoreBanner } from './BasketballScoreBanner';
