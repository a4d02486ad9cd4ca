import type { Options, TopBarOptions } from '@/platform/navigation/types';
import { startWindow } from '@/platform/window/startWindow';
import { isAndroid } from '@/services/utilities';

export const TOP_BAR_HIDDEN: TopBarOptions = {
  animate: false,
  // Android leaves a gap where an invisible bar was.
  visible: isAndroid(),
  height: 0,
  drawBehind: true,
};

export const BOTTOM_TABS_HIDDEN: Options['bottomTabs'] = { visible: false, drawBehind: true };

export const STATUS_BAR_BEHIND: Options['statusBar'] = { drawBehind: true };
export const STATUS_BAR_HIDDEN: Options['statusBar'] = { visible: false, drawBehind: true };
export const STATUS_BAR_VISIBLE: Options['statusBar'] = { visible: true, drawBehind: false };

const duration = 250;
const { height } = startWindow;

/** Slides a modal up from the bottom and back down. */
export const SHOW_MODAL_ANIMATION: Options['animations'] = {
  showModal: { duration, translationY: { from: height, to: 0 } },
  dismissModal: { duration, translationY: { from: 0, to: height }, opacity: { from: 1, to: 0 } },
};
