import { languageSagas } from './language/watchers';
import { newsItemSagas } from './newsItem/watchers';
import { textSagas } from './text/watchers';

/** The watchers of every domain, in the order they start. */
export const watchers = [languageSagas, newsItemSagas, textSagas];
