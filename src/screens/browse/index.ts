import { startWatchers } from '@/store';
import { newsItemSagas } from '@/store/newsItem/watchers';
import { popularSagas } from '@/store/popular/watchers';
import { searchSagas } from '@/store/search/watchers';
import { upcomingSagas } from '@/store/upcoming/watchers';

export { Browse } from './Browse';
export { CustomSection } from './CustomSection';
export { Favourites } from './Favourites';
export { History } from './History';
export { Home } from './Home';
export { Live } from './Live';
export { Schedule } from './Schedule';

startWatchers(newsItemSagas, popularSagas, searchSagas, upcomingSagas);
