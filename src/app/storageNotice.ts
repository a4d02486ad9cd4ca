import { alert } from '@/platform/alert';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { defaultTranslations, getLabel, hasLabel } from '@/services/translations';

const LABEL = 'storageNotSaving';

/** Tells the user, once, when the device does not keep what the app saves. */
export function watchStorage() {
  let hasTold = false;
  const tell = (isFailing: boolean) => {
    if (!isFailing || hasTold) return;
    hasTold = true;
    // The app's own label: the platform may not send it.
    const text = hasLabel(LABEL) ? getLabel(LABEL) : defaultTranslations.translations.en_US[LABEL];
    alert('', text, [{ text: getLabel('ok') }]);
  };
  storage.onFailing(tell);
  secureStorage.onFailing(tell);
}
