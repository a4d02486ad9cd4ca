import { StatusBar } from 'react-native';
import type { StatusBarPort } from './types';

/** A browser's page has none, and nothing happens there. */
export const statusBar: StatusBarPort = {
  show: () => StatusBar.setHidden(false),
  hide: () => StatusBar.setHidden(true),
};
