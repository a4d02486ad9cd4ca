/*
 * Inverts the flag, because React Native asks whether to hide the bar.
 */
import { StatusBar } from 'react-native';
import type { StatusBarPort } from './types';

export const statusBar: StatusBarPort = {
  setVisible: isVisible => StatusBar.setHidden(!isVisible),
};
