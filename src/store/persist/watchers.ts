import { onEvery } from '../effects';
import { LOG_OUT_TYPES } from '../logOut';
import { persistor } from './persistStore';

export function* persistSagas() {
  yield onEvery(LOG_OUT_TYPES, () => persistor?.purge());
}
