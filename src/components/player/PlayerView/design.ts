import type { EdgeInsets } from 'react-native-safe-area-context';

interface Size {
  width: number;
  height: number;
}

export const TOUCH_TARGET = 44;
export const FADE = { duration: 200 };

export const colors = {
  text: '#FFFFFF',
  dimText: 'rgba(255,255,255,0.72)',
  chip: 'rgba(18,18,18,0.82)',
  panel: '#101010',
  outline: 'rgba(255,255,255,0.28)',
  highlight: 'rgba(255,255,255,0.12)',
};

/** Physical sides, because a notch does not follow the reading direction. */
export const toPadding = ({ top, right, bottom, left }: EdgeInsets, margin = 0) => ({
  paddingTop: top + margin,
  paddingRight: right + margin,
  paddingBottom: bottom + margin,
  paddingLeft: left + margin,
});

export const MENU_WIDTH = 340;

/**
 * The app's panel beside a full-screen video. Neither an upright window nor a small phone makes it
 * narrower than its content needs.
 */
export const getSidebarWidth = ({ width, height }: Size) =>
  Math.max(320, 0.48 * Math.max(width, height));

/** The space between the controls and the edge of the safe area. */
export const getEdgeMargin = (isCompact: boolean) => (isCompact ? 2 : 10);

/** The size of each black bar beside and above a 16:9 video. */
export const getBlackBars = ({ width, height }: Size) => ({
  x: Math.max(0, width - (height * 16) / 9) / 2,
  y: Math.max(0, height - (width * 9) / 16) / 2,
});
