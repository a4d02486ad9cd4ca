import { onEvery } from '@/store/effects';
import { LOG_OUT_TYPES } from '@/store/logOut';
import { persistor } from './persistStore';

export function* persistSagas() {
  yield onEvery(LOG_OUT_TYPES, () => persistor?.purge());
}
