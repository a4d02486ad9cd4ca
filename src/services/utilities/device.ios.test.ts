/*
 * Checks that the top window inset decides both the device type and the margin: an iPhone with a
 * notch gets no top margin.
 */
import { windowInsets } from '@/platform/window/insets';
import { getDeviceType, getTopMarginForPlatform } from '.';

const frame = { x: 0, y: 0, width: 390, height: 844 };

test.each([
  [20, 'mobile', 20],
  [47, 'iPhoneX', 0],
])(
  'an iPhone with a status bar of %d points is "%s" and has a top margin of %d',
  (top, type, margin) => {
    windowInsets.update({ insets: { top, right: 0, bottom: 0, left: 0 }, frame });
    expect([getDeviceType(), getTopMarginForPlatform()]).toEqual([type, margin]);
  },
);
