import type { StatusBarPort } from './types';

export const statusBar: StatusBarPort & { visible: boolean } = {
  visible: true,
  show() {
    statusBar.visible = true;
  },
  hide() {
    statusBar.visible = false;
  },
};
