import { accountSagas } from './account/watchers';
import { authenticationSagas } from './authentication/watchers';
import { languageSagas } from './language/watchers';
import { partitionsSagas } from './partitions/watchers';
import { persistSagas } from './persist/watchers';

export type Watcher = () => Generator;

/** The watchers that the launch needs. They are in the first bundle; all others use `startWatchers`. */
export const watchers: Watcher[] = [
  persistSagas,
  languageSagas,
  accountSagas,
  authenticationSagas,
  partitionsSagas,
];
