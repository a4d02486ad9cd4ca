import { accountSagas } from './account/watchers';
import { authenticationSagas } from './authentication/watchers';
import { contentSagas } from './content/watchers';
import { languageSagas } from './language/watchers';
import { liveEventSagas } from './liveEvent/watchers';
import { menuSagas } from './menu/watchers';
import { newsItemSagas } from './newsItem/watchers';
import { partitionsSagas } from './partitions/watchers';
import { persistSagas } from './persist/watchers';
import { popularSagas } from './popular/watchers';
import { promoSagas } from './promo/watchers';
import { searchSagas } from './search/watchers';
import { seasonSagas } from './season/watchers';
import { seriesSagas } from './series/watchers';
import { textSagas } from './text/watchers';
import { upcomingSagas } from './upcoming/watchers';
import { upNextSagas } from './upNext/watchers';
import { watchlistSagas } from './watchlist/watchers';
import { xeoSagas } from './xeo/watchers';

/** In the order they start: the app as a whole, its services, then every domain by its name. */
export const watchers: (() => Generator)[] = [
  persistSagas,
  promoSagas,

  languageSagas,
  xeoSagas,

  accountSagas,
  authenticationSagas,
  contentSagas,
  liveEventSagas,
  menuSagas,
  newsItemSagas,
  partitionsSagas,
  popularSagas,
  searchSagas,
  seasonSagas,
  seriesSagas,
  textSagas,
  upNextSagas,
  upcomingSagas,
  watchlistSagas,
];
