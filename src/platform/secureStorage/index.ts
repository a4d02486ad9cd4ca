import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { outliveFailures } from '../storage/outliveFailures';
import { splitValues } from './splitValues';

// Tokens are renewed for downloads while the device is locked.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

export const secureStorage = outliveFailures(
  splitValues({
    get: key => getItemAsync(key, options),
    set: (key, value) => setItemAsync(key, value, options),
    remove: key => deleteItemAsync(key, options),
  }),
);
