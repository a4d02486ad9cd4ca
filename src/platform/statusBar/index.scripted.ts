/*
 * Records the last visibility in a field that tests can read.
 */
import type { StatusBarPort } from './types';

export const statusBar: StatusBarPort & { isVisible: boolean } = {
  isVisible: true,
  setVisible(isVisible) {
    statusBar.isVisible = isVisible;
  },
};
