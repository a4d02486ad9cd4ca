/*
 * Option fragments shared by the navigation code, each setting only the fields it names.
 */
import type { Options } from '@/platform/navigation/types';
import { startWindow } from '@/platform/window/startWindow';

export const TOP_BAR_HIDDEN: Options['topBar'] = { visible: false };
export const BOTTOM_TABS_HIDDEN: Options['bottomTabs'] = { visible: false };

export const STATUS_BAR_BEHIND: Options['statusBar'] = { drawBehind: true };
export const STATUS_BAR_HIDDEN: Options['statusBar'] = { visible: false };
export const STATUS_BAR_VISIBLE: Options['statusBar'] = { visible: true };

const duration = 250;
/**
 * Read once when the module loads, so the slide distance stays the same afterwards. With a height
 * of 800, the modal moves from 800 to 0 and back to 800 while fading out.
 */
const { height } = startWindow;

/** Slides a modal up from the bottom and back down. */
export const SHOW_MODAL_ANIMATION: Options['animations'] = {
  showModal: { duration, translationY: { from: height, to: 0 } },
  dismissModal: { duration, translationY: { from: 0, to: height }, opacity: { from: 1, to: 0 } },
};
