import { startupConfig } from '@/config/device';
import { navigation } from '@/platform/navigation';
import { TAB_BAR_HEIGHTS } from '@/platform/navigation/dimensions';
import { appWindow } from '@/platform/window';
import { hasNotch, windowInsets } from '@/platform/window/insets';
import { startWindow } from '@/platform/window/startWindow';
import { makeEm, makeMetrics } from './makeMetrics';

const isAndroid = startupConfig.os === 'android';

const measure = () =>
  makeMetrics(
    {
      os: startupConfig.os,
      isTablet: startupConfig.device === 'tablet',
      hasNotch: hasNotch(),
      bottomInset: windowInsets.current().bottom,
      pixelRatio: startWindow.scale,
      startWindow,
    },
    appWindow.size(),
    appWindow.screen(),
  );

/** Converts em to points for the window that the app started in. */
export const em = makeEm(startWindow);

/** The window that the app started in. `StyleMetrics` has the window as it is now. */
export const { width: DEVICE_WIDTH, height: DEVICE_HEIGHT } = startWindow;

/** A single object that is updated in place when the window changes. */
export const StyleMetrics = measure();

const update = () => void Object.assign(StyleMetrics, measure());
appWindow.onChange(update);
windowInsets.onChange(update);

export const IOS_BOTTOM_TABS_HEIGHT = TAB_BAR_HEIGHTS.ios;
let bottomTabsHeight = 0;
navigation.constants().then(constants => {
  bottomTabsHeight = constants.bottomTabsHeight;
});

export const getBottomTabsHeight = () => (isAndroid ? bottomTabsHeight : IOS_BOTTOM_TABS_HEIGHT);
export const getStatusBarHeight = () => (isAndroid ? 0 : windowInsets.current().top);
