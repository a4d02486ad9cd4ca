export { Watchlist } from './Watchlist';
