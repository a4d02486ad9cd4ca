import { deviceFacts } from '@/platform/deviceFacts/index.scripted';
import { getDeviceType, getTopMarginForPlatform } from '.';

test.each([
  [false, 'mobile', 20],
  [true, 'iPhoneX', 0],
])('an iPhone with hasNotch %p is "%s" and has a top margin of %d', (hasNotch, type, margin) => {
  deviceFacts.facts.hasNotch = hasNotch;
  expect([getDeviceType(), getTopMarginForPlatform()]).toEqual([type, margin]);
});
