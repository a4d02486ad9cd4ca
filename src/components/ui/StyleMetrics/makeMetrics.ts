/*
 * Computes the app's sizes from a device description, the current window and the screen. The start
 * window sets the em scale, which gives the padding, and the padding in turn narrows the cards.
 * Other sizes follow the current window or are constants. No state is kept here, so a caller that
 * wants sizes for a changed window has to call `makeMetrics` again.
 */
import { getResultsPerBucket } from '@/api/pageSizes';
import { TOP_BAR_HEIGHTS } from '@/platform/navigation/dimensions';

interface Size {
  width: number;
  height: number;
}

export interface Device {
  os: 'android' | 'ios';
  isTablet: boolean;
  hasNotch: boolean;
  /**
   * Becomes the bottom space, except on an iOS tablet, which has a fixed 34.
   */
  bottomInset: number;
  /**
   * Enlarges requested image sizes on iOS only.
   */
  pixelRatio: number;
  /** The window when the app started. */
  startWindow: Size;
}

/**
 * Shrinks text in short windows; the width matters only below a height of 375. A window of 320 ×
 * 374 has a scale of 0.875, so one em is 14 points instead of 16.
 */
function fontScale({ width, height }: Size) {
  if (height >= 375) return 1;
  return width < 320 ? 0.75 : 0.875;
}

/**
 * Takes the window first, so that one converter keeps one scale: at full scale `em(1.25)` is 20.
 */
export const makeEm = (startWindow: Size) => (n: number) => n * 16 * fontScale(startWindow);

/** Returns the pixel size to request for an image that is rendered n points wide. */
function makeGetSize({ os, isTablet, pixelRatio }: Device) {
  return (n: number) => {
    // Tablets request double the size. For 320 points, an Android tablet gets 640 whatever its
    // pixel ratio, and an iPhone with a ratio of 3 gets 960.
    const points = isTablet ? 2 * n : n;
    return os === 'ios' ? Math.round(points * pixelRatio) : points;
  };
}

/** The height of the system navigation bar, in either orientation. */
function navbarHeight(screen: Size, windowHeight: number) {
  // The screen may be turned relative to the window height, so the nearer side is taken as its
  // height. For a window height of 640 and a screen of 688 × 360 the distances are 48 and 280,
  // which selects 688 and gives a bar of 48. A tie selects the width.
  const distance = (side: number) => Math.abs(side - windowHeight);
  const side = distance(screen.height) < distance(screen.width) ? screen.height : screen.width;
  return side - windowHeight;
}

// Multiplying first avoids rounding errors: 0.35 × 360 is just below 126.
const percent = (share: number, whole: number) => (share * whole) / 100;

const sides = (margin: number) => ({ top: margin, bottom: margin, left: margin, right: margin });

/**
 * Sizes in points and fixed colors. Fonts, thumbnails and a phone's cards are sized for the window
 * that the app started in, so that rotation does not change them.
 */
export function makeMetrics(device: Device, window: Size, screen: Size) {
  const { isTablet, hasNotch, startWindow } = device;
  const isAndroid = device.os === 'android';
  const em = makeEm(startWindow);
  const getSize = makeGetSize(device);

  const PADDING = em(1.25);
  // Three cards leave 4.5 paddings of the width for gaps and margins. At a width of 800 and a
  // padding of 20, a card is about 236.7 wide.
  const getTabletCardWidth = ({ width }: Size) => width / 3 - 1.5 * PADDING;
  const phoneCardWidth = startWindow.width - 2 * PADDING;
  const DETAILED_CARD_IMAGE_WIDTH =
    0.4 * (isTablet ? getTabletCardWidth(startWindow) : phoneCardWidth);
  // A tablet's grid has three columns in any window, and cards of a fixed width would overlap.
  const CARD_WIDTH = isTablet ? getTabletCardWidth(window) : phoneCardWidth;
  // Rounded down to whole points: 35% of 640 is 224. It follows the current window, so rotation
  // changes it, unlike a phone's cards.
  const PARALLAX_IMAGE_HEIGHT = Math.floor(percent(isTablet ? 60 : 35, window.height));
  const TOP_BAR_HEIGHT = TOP_BAR_HEIGHTS[device.os];
  // Goes into both the draw-behind offset and the tab bar height on iOS. Android adds its own 20
  // to the draw-behind offset instead.
  const notchSpace = !isAndroid && hasNotch ? 20 : 0;

  // A tablet's `DEVICE_WIDTH` is the longer side of the window, so 800 × 1280 and 1280 × 800 both
  // give 1280, while `DEVICE_HEIGHT` is the actual height. The navigation bar is measured against
  // the start window, so that a rotation does not alter it.
  return {
    PADDING,
    THUMBNAIL_WIDTH: getSize(320),
    THUMBNAIL_HEIGHT: getSize(180),
    POSTER_WIDTH: getSize(320),
    POSTER_HEIGHT: getSize(128),
    SMALL_POSTER_WIDTH: getSize(320),
    SMALL_POSTER_HEIGHT: getSize(352),
    RESULTS_PER_BUCKET: getResultsPerBucket(isTablet),
    GRADIENT_WIDTH: em(6.25),
    GRADIENT_HEIGHT: em(6.25),
    ACTION_SHEET_PADDING: isTablet ? 1.5 * PADDING : PADDING,
    CONTENT_PADDING: isTablet ? 2 * PADDING : PADDING,
    MAX_TABLET_CONTENT_WIDTH: 600,
    PARALLAX_IMAGE_HEIGHT,
    PARALLAX_CONTENT_START_HEIGHT: Math.floor(percent(80, PARALLAX_IMAGE_HEIGHT)),

    ICON_SIZE_XS: 12,
    ICON_SIZE_S: 18,
    ICON_SIZE: 24,
    ICON_SIZE_L: 36,
    ICON_SIZE_XL: 48,

    CARD_GAP: 5,
    CARD_WIDTH,
    CARD_HEIGHT: CARD_WIDTH / 2,
    DETAILED_CARD_IMAGE_HEIGHT: (DETAILED_CARD_IMAGE_WIDTH * 9) / 16,
    DETAILED_CARD_IMAGE_WIDTH,
    EVENT_CARD_WIDTH: isTablet ? 300 : 150,
    SECTION_CARD_WIDTH: percent(isTablet ? 20 : 35, startWindow.width),

    DEVICE_WIDTH: isTablet ? Math.max(window.width, window.height) : window.width,
    DEVICE_HEIGHT: window.height,

    GUTTER_BIGGEST: 80,
    GUTTER_BIGGER: 60,
    GUTTER_BIG: 40,
    GUTTER: 20,
    GUTTER_SMALL: 12,
    GUTTER_X_SMALL: 6,
    GUTTER_XX_SMALL: 4,
    HIT_SLOP: sides(8),
    HIT_SLOP_BIG: sides(16),

    FONT_SIZE_BIG: em(2),
    FONT_SIZE_BIGGER: em(1.6),
    FONT_SIZE: em(1),
    FONT_SIZE_SMALL: em(0.875),
    FONT_SIZE_SMALLER: em(0.75),
    FONT_SIZE_SMALLEST: em(0.6),
    FONT_SIZE_TITLE: em(1.2),

    HERO_SLIDER_INDICATOR_SIZE: 8,
    HERO_SLIDER_INDICATOR_OFFSET: 30,
    TOP_BAR_HEIGHT,
    TOP_BAR_SCROLL_OFFSET: isAndroid ? TOP_BAR_HEIGHT : 0,
    TOP_BAR_DRAW_BEHIND_OFFSET: isAndroid ? TOP_BAR_HEIGHT + 20 : notchSpace,
    TAB_BAR_HEIGHT: em(3.75) + notchSpace,
    BUTTON_LOADER_HEIGHT: 64,
    BOTTOM_SPACE_HEIGHT: isTablet && !isAndroid ? 34 : device.bottomInset,
    ANDROID_NAVBAR_HEIGHT: navbarHeight(screen, startWindow.height),
    DEVICES_BANNER_HEIGHT: 36,
    OFFLINE_BANNER_HEIGHT: 18,
    INPUT_ERROR_HEIGHT: 1.4 * em(0.75),

    TITLE_COLOR: '#F4F4F4',
    TEXT_COLOR: '#F2F2F2',
    WHITE_COLOR: '#FFFFFF',
    BLACK_COLOR: '#000000',
    GREY_COLOR: '#BDBDBD',
    DARK_GREY_COLOR: '#232323',
    MEDIUM_GREY_COLOR: '#888888',
    LIGHT_GREY_COLOR: '#F1F1F1',
    DARK_RED_COLOR: '#8B0000',
    BUTTON_BORDER_COLOR: '#FFFFFF',
    STATUS_BAR_STYLE: 'light-content',
    ERROR_COLOR: '#FF0D0E',
    SUCCESS_COLOR: '#30B14B',
    TAB_NAV_COLOR: '#181818',
    DISABLED_BUTTON_COLOR: '#CCCCCC',
    MEDIUM_DARK_GREY_COLOR: '#444444',
    DEFAULT_FOOTBALL_TEAM_COLOR: '#9A9A9A',
    LONG_TEXT_COLOR: '#BDBDBD',
    DARK_BACKGROUND_COLOR: '#121212',

    LOGO_WIDTH: em(7.5),
    LOGO_WIDTH_LARGE: em(12.5),
    BORDER_RADIUS: 4,
    LETTER_SPACING: 3,
  } as const;
}
