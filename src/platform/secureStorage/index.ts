import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { deviceStorage } from '@/platform/storage/device';
import { outliveFailures } from '@/platform/storage/outliveFailures';
import { ofInstallation } from './ofInstallation';
import { splitValues } from './splitValues';

// Tokens are renewed for downloads while the device is locked.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

const keyStore = splitValues({
  get: key => getItemAsync(key, options),
  set: (key, value) => setItemAsync(key, value, options),
  remove: key => deleteItemAsync(key, options),
});

export const secureStorage = outliveFailures(ofInstallation(keyStore, deviceStorage));
