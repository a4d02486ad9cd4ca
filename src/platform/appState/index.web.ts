import type { AppStatePort } from './types';

export const appState: AppStatePort = {
  current: () => (document.visibilityState === 'visible' ? 'active' : 'background'),
  onChange(listener) {
    const tell = () => listener(appState.current());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
