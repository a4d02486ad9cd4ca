/*
 * Derives the app state from the page's visibility: a visible page is active, any other is in the
 * background, and "inactive" never occurs.
 */
import type { AppStatePort } from './types';

export const appState: AppStatePort = {
  current: () => (document.visibilityState === 'visible' ? 'active' : 'background'),
  onChange(listener) {
    const notify = () => listener(appState.current());
    document.addEventListener('visibilitychange', notify);
    return () => document.removeEventListener('visibilitychange', notify);
  },
};
