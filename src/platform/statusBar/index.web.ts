import { deviceFrame } from '@/platform/deviceFrame';
import type { StatusBarPort } from './types';

/** In a browser, only the device page has a status bar. */
export const statusBar: StatusBarPort = {
  setVisible: isVisible => deviceFrame?.setStatusBarHidden(!isVisible),
};
