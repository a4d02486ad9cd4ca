import { languageSagas } from './language/watchers';
import { newsItemSagas } from './newsItem/watchers';
import { persistSagas } from './persist/watchers';
import { textSagas } from './text/watchers';

/** The watchers of every domain, in the order they start. */
export const watchers = [persistSagas, languageSagas, newsItemSagas, textSagas];
