/*
 * Passes calls straight to AsyncStorage. Rejections reach the caller, so withMemoryFallback wraps
 * this object for general use.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './types';

export const deviceStorage: KeyValueStore = {
  get: key => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: key => AsyncStorage.removeItem(key),
};
