export { BasketballPlayByPlay } from './BasketballPlayByPlay';
