import { startupConfig } from '@/config/device';
import { deviceFacts } from '@/platform/deviceFacts';
import { navigation } from '@/platform/navigation';
import { appWindow } from '@/platform/window';
import { type Device, makeEm, makeMetrics } from './makeMetrics';

const startWindow = appWindow.size();
const isAndroid = startupConfig.os === 'android';

const device: Device = {
  os: startupConfig.os,
  isTablet: startupConfig.device === 'tablet',
  hasNotch: deviceFacts.facts.hasNotch,
  bottomInset: deviceFacts.facts.bottomInset,
  pixelRatio: startWindow.scale,
  startWindow,
};

/** Converts em to points for the window that the app started in. */
export const em = makeEm(startWindow);

/** The window that the app started in. `StyleMetrics` has the window as it is now. */
export const { width: DEVICE_WIDTH, height: DEVICE_HEIGHT } = startWindow;

/** A single object that is updated in place when the window changes. */
export const StyleMetrics = makeMetrics(device, startWindow, appWindow.screen());

appWindow.onChange(size => {
  Object.assign(StyleMetrics, makeMetrics(device, size, appWindow.screen()));
});

export const IOS_BOTTOM_TABS_HEIGHT = 49;
const bars = { bottomTabsHeight: 0, statusBarHeight: 0 };
navigation.constants().then(constants => Object.assign(bars, constants));

export const getBottomTabsHeight = () =>
  isAndroid ? bars.bottomTabsHeight : IOS_BOTTOM_TABS_HEIGHT;
export const getStatusBarHeight = () => (isAndroid ? 0 : bars.statusBarHeight);
