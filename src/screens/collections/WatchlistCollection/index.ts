export { WatchlistCollection } from './WatchlistCollection';
