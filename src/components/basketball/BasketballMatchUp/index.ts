export { BasketballMatchUp } from './BasketballMatchUp';
