import { startWatchers } from '@/store';
import { newsItemSagas } from '@/store/newsItem/watchers';
import { popularSagas } from '@/store/popular/watchers';
import { searchSagas } from '@/store/search/watchers';
import { upcomingSagas } from '@/store/upcoming/watchers';

export { EmbeddedWebPage } from './EmbeddedWebPage';
export { Events } from './Events';
export { News } from './News';
export { NewsItem } from './NewsItem';
export { Search } from './Search';
export { WebBrowser } from './WebBrowser';

startWatchers(newsItemSagas, popularSagas, searchSagas, upcomingSagas);
