import AsyncStorage from '@react-native-async-storage/async-storage';
import { outliveFailures } from './outliveFailures';

export const storage = outliveFailures({
  get: key => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: key => AsyncStorage.removeItem(key),
});
