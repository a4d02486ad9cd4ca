import { accountSagas } from './account/watchers';
import { authenticationSagas } from './authentication/watchers';
import { contentSagas } from './content/watchers';
import { languageSagas } from './language/watchers';
import { liveEventSagas } from './liveEvent/watchers';
import { menuSagas } from './menu/watchers';
import { partitionsSagas } from './partitions/watchers';
import { persistSagas } from './persist/watchers';
import { promoSagas } from './promo/watchers';
import { textSagas } from './text/watchers';
import { xeoSagas } from './xeo/watchers';

export type Watcher = () => Generator;

/**
 * The watchers that must run before any screen opens, in start order: app, services, then domains.
 * They are part of the first bundle; all others use `startWatchers`.
 */
export const watchers: Watcher[] = [
  persistSagas,
  promoSagas,

  languageSagas,
  xeoSagas,

  accountSagas,
  authenticationSagas,
  contentSagas,
  liveEventSagas,
  menuSagas,
  partitionsSagas,
  textSagas,
];
