import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { deviceStorage } from '@/platform/storage/device';
import type { KeyValueStore } from '@/platform/storage/types';
import { withMemoryFallback } from '@/platform/storage/withMemoryFallback';
import { scopeToInstallation } from './scopeToInstallation';
import type { SecureStoragePort } from './types';

// Downloads refresh the tokens while the device is locked.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** The library takes no other characters. */
const toName = (key: string) => key.replace(/[^\w.-]/g, '_');

const keyStore: KeyValueStore = {
  get: key => getItemAsync(toName(key), options),
  set: (key, value) => setItemAsync(toName(key), value, options),
  remove: key => deleteItemAsync(toName(key), options),
};

export const secureStorage: SecureStoragePort = withMemoryFallback(
  scopeToInstallation(keyStore, deviceStorage),
);
