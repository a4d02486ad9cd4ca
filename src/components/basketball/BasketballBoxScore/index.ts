export { BasketballBoxScore } from './BasketballBoxScore';
