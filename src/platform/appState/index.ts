import { AppState } from 'react-native';
import type { AppStatePort, AppState as State } from './types';

// The OS can report other states during launch, when the app is not in the foreground yet.
const toAppState = (state: string | null): State =>
  state === 'active' || state === 'inactive' ? state : 'background';

export const appState: AppStatePort = {
  current: () => toAppState(AppState.currentState),
  onChange(listener) {
    const subscription = AppState.addEventListener('change', state => listener(toAppState(state)));
    return () => subscription.remove();
  },
};
