import { startWatchers } from '@/store';
import { newsItemSagas } from '@/store/newsItem/watchers';
import { popularSagas } from '@/store/popular/watchers';
import { searchSagas } from '@/store/search/watchers';
import { seasonSagas } from '@/store/season/watchers';
import { seriesSagas } from '@/store/series/watchers';
import { upcomingSagas } from '@/store/upcoming/watchers';
import { watchlistSagas } from '@/store/watchlist/watchers';

export { Browse } from './Browse';
export { CustomSection } from './CustomSection';
export { Favourites } from './Favourites';
export { History } from './History';
export { Home } from './Home';
export { Live } from './Live';
export { Schedule } from './Schedule';

startWatchers(
  newsItemSagas,
  popularSagas,
  searchSagas,
  seasonSagas,
  seriesSagas,
  upcomingSagas,
  watchlistSagas,
);
