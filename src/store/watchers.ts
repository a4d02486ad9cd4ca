import { accountSagas } from './account/watchers';
import { authenticationSagas } from './authentication/watchers';
import { languageSagas } from './language/watchers';
import { newsItemSagas } from './newsItem/watchers';
import { partitionsSagas } from './partitions/watchers';
import { persistSagas } from './persist/watchers';
import { sessionSagas } from './session/watchers';
import { textSagas } from './text/watchers';

/** In the order they start: the app as a whole, its services, then every domain by its name. */
export const watchers: (() => Generator)[] = [
  persistSagas,

  languageSagas,
  sessionSagas,

  accountSagas,
  authenticationSagas,
  newsItemSagas,
  partitionsSagas,
  textSagas,
];
