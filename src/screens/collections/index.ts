import { startWatchers } from '@/store';
import { seasonSagas } from '@/store/season/watchers';
import { seriesSagas } from '@/store/series/watchers';
import { watchlistSagas } from '@/store/watchlist/watchers';

export { Playlist } from './Playlist';
export { Season } from './Season';
export { Watchlist } from './Watchlist';
export { WatchlistCollection } from './WatchlistCollection';

startWatchers(seasonSagas, seriesSagas, watchlistSagas);
