import { AppState } from 'react-native';
import type { AppStatePort, AppState as State } from './types';

// A system may report states beyond these while the app starts; none of them is in use yet.
const known = (state: string | null): State =>
  state === 'active' || state === 'inactive' ? state : 'background';

export const appState: AppStatePort = {
  current: () => known(AppState.currentState),
  onChange(listener) {
    const subscription = AppState.addEventListener('change', state => listener(known(state)));
    return () => subscription.remove();
  },
};
