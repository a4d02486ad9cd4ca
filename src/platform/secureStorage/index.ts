import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { deviceStorage } from '@/platform/storage/device';
import { withMemoryFallback } from '@/platform/storage/withMemoryFallback';
import { scopeToInstallation } from './scopeToInstallation';
import { splitValues } from './splitValues';
import type { SecureStoragePort } from './types';

// Downloads refresh the tokens while the device is locked.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

const keyStore = splitValues({
  get: key => getItemAsync(key, options),
  set: (key, value) => setItemAsync(key, value, options),
  remove: key => deleteItemAsync(key, options),
});

export const secureStorage: SecureStoragePort = withMemoryFallback(
  scopeToInstallation(keyStore, deviceStorage),
);
