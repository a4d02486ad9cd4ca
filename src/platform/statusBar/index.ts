import { StatusBar } from 'react-native';
import type { StatusBarPort } from './types';

export const statusBar: StatusBarPort = {
  show: () => StatusBar.setHidden(false),
  hide: () => StatusBar.setHidden(true),
};
