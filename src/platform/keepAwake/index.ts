import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwakePort } from './types';

let holdCount = 0;

// Both calls reject on Android once the activity is gone, and then there is no screen to keep on.
const ignore = () => {};

export const keepAwake: KeepAwakePort = {
  hold() {
    // Each hold has its own tag, so that releasing one leaves the others in force.
    const tag = `hold-${++holdCount}`;
    const activation = activateKeepAwakeAsync(tag);
    activation.catch(ignore);
    return () => void activation.then(() => deactivateKeepAwake(tag)).catch(ignore);
  },
};
