import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';

const subscribe = (listener: () => void) => appState.onChange(listener);

/** Whether the app is in the foreground. */
export const useIsAppActive = () =>
  useSyncExternalStore(subscribe, () => appState.current() === 'active');
