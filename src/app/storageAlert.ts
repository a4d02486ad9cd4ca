import { alert } from '@/platform/alert';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { getLabelOrDefault } from './getLabelOrDefault';

/** Shows one alert per process when the device fails to save the app's data. */
export function watchStorageFailures() {
  let hasAlerted = false;
  const handleFailing = (isFailing: boolean) => {
    if (!isFailing || hasAlerted) return;
    hasAlerted = true;
    alert('', getLabelOrDefault('storageNotSaving'), [{ text: getLabelOrDefault('ok') }]);
  };
  storage.onFailing(handleFailing);
  secureStorage.onFailing(handleFailing);
}
