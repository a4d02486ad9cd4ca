/*
 * Checks the size calculation for several devices, then the shared `StyleMetrics` object that
 * follows window and inset changes. The table cases call `makeMetrics` directly and depend on no
 * shared state. The later tests drive `appWindow` and `windowInsets`, and the launch test loads
 * its own copy of the modules.
 */
import { appWindow } from '@/platform/window/index.scripted';
import { windowInsets } from '@/platform/window/insets';
import { DEVICE_WIDTH, StyleMetrics } from '.';
import { type Device, makeEm, makeMetrics } from './makeMetrics';

const phone: Device = {
  os: 'android',
  isTablet: false,
  hasNotch: false,
  bottomInset: 0,
  pixelRatio: 3,
  startWindow: { width: 360, height: 640 },
};
/**
 * The screen defaults to the window, so no height is left for a navigation bar unless a case
 * passes a larger screen.
 */
const measure = (device: Partial<Device>, window = phone.startWindow, screen = window) =>
  makeMetrics({ ...phone, ...device }, window, screen);

// The rows sit on the limits: a height of 375 gives the full size even to a narrow window, and
// below it a width of 320 decides between 14 and 12.
test.each([
  [{ width: 360, height: 640 }, 16],
  [{ width: 300, height: 375 }, 16],
  [{ width: 320, height: 374 }, 14],
  [{ width: 300, height: 360 }, 12],
])('a start window of %p gives a font size of %d', (startWindow, size) => {
  expect(makeEm(startWindow)(1)).toBe(size);
});

const iPhone = { os: 'ios', hasNotch: true, bottomInset: 34 } as const;
const tablet = { isTablet: true, startWindow: { width: 800, height: 1280 } };

// With a padding of 20, the phone's card is 360 - 2 × 20 = 320 wide. Its tab bar is 3.75 × 16 = 60
// high, and the notch raises that to 80 on the iPhone.
test.each([
  [
    'an Android phone',
    measure({}),
    {
      CARD_WIDTH: 320,
      CARD_HEIGHT: 160,
      SECTION_CARD_WIDTH: 126,
      PARALLAX_IMAGE_HEIGHT: 224,
      THUMBNAIL_WIDTH: 320,
      TOP_BAR_DRAW_BEHIND_OFFSET: 76,
      TAB_BAR_HEIGHT: 60,
      ANDROID_NAVBAR_HEIGHT: 0,
    },
  ],
  [
    'an iPhone with a notch',
    measure(iPhone),
    {
      THUMBNAIL_WIDTH: 960,
      TOP_BAR_HEIGHT: 44,
      TOP_BAR_SCROLL_OFFSET: 0,
      TOP_BAR_DRAW_BEHIND_OFFSET: 20,
      TAB_BAR_HEIGHT: 80,
      BOTTOM_SPACE_HEIGHT: 34,
    },
  ],
  [
    'a tablet',
    measure(tablet, tablet.startWindow),
    {
      DEVICE_WIDTH: 1280,
      DEVICE_HEIGHT: 1280,
      CONTENT_PADDING: 40,
      RESULTS_PER_BUCKET: 18,
      THUMBNAIL_WIDTH: 640,
    },
  ],
  [
    'a tablet in landscape',
    measure(tablet, { width: 1280, height: 800 }),
    { DEVICE_WIDTH: 1280, DEVICE_HEIGHT: 800, SECTION_CARD_WIDTH: 160 },
  ],
  [
    'a phone with a navigation bar',
    measure({}, undefined, { width: 360, height: 688 }),
    { ANDROID_NAVBAR_HEIGHT: 48 },
  ],
  [
    'the same phone in landscape',
    measure({}, undefined, { width: 688, height: 360 }),
    { ANDROID_NAVBAR_HEIGHT: 48 },
  ],
])('%s has its sizes', (_, metrics, sizes) => {
  expect(metrics).toMatchObject(sizes);
});

test('rotation updates the window size in place and keeps card and font sizes', () => {
  // Holds the object from before the resize, so the test fails if an update replaces it instead of
  // changing it.
  const kept = StyleMetrics;
  const { CARD_WIDTH, FONT_SIZE } = kept;
  appWindow.resize({ width: 640, height: 360 });
  expect(kept).toMatchObject({ DEVICE_WIDTH: 640, DEVICE_HEIGHT: 360, CARD_WIDTH, FONT_SIZE });
  // The exported constant belongs to the start window and must not follow the rotation.
  expect(DEVICE_WIDTH).toBe(360);
});

test('a phone held sideways at launch has the sizes of an upright one', () => {
  // Start sizes are fixed when the modules load, so the resize has to come before the first
  // `require('.')`, in a registry of its own.
  jest.isolateModules(() => {
    require('@/platform/window').appWindow.resize({ width: 640, height: 360 });
    const { StyleMetrics } = require('.');
    expect(StyleMetrics).toMatchObject({ CARD_WIDTH: 320, FONT_SIZE: 16, DEVICE_WIDTH: 640 });
  });
});

test('the bottom space follows the insets, except those of a full-screen video', () => {
  const insets = { top: 24, right: 0, bottom: 48, left: 0 };
  windowInsets.update({ insets, frame: { x: 0, y: 0, width: 360, height: 640 } });
  expect(StyleMetrics.BOTTOM_SPACE_HEIGHT).toBe(48);

  // Turned sideways, the inset of 48 moves to the right and the bottom one is 0, yet the upright
  // value has to stay.
  const turned = { top: 24, right: 48, bottom: 0, left: 0 };
  windowInsets.update({ insets: turned, frame: { x: 0, y: 0, width: 640, height: 360 } });
  expect(StyleMetrics.BOTTOM_SPACE_HEIGHT).toBe(48);
});
