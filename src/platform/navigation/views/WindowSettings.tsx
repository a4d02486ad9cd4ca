import { type ReactNode, useEffect, useMemo } from 'react';
import { StatusBar } from 'react-native';
import { orientation } from '@/platform/orientation';
import { statusBar } from '@/platform/statusBar';
import type { Tree } from '../tree';
import { getWindowOptions } from '../windowOptions';
import { SystemBarsContext } from './SystemBarsContext';

/**
 * Applies the orientation and system bar options. The `screenOrientation` prop of
 * react-native-screens must stay unset: it would overwrite the port's lock on every transition.
 */
export function WindowSettings({ tree, children }: { tree: Tree; children: ReactNode }) {
  const {
    orientation: override,
    isStatusBarVisible,
    isNavigationBarVisible,
    isHomeIndicatorHidden,
  } = getWindowOptions(tree);
  useEffect(() => {
    orientation.setOverride(override);
  }, [override]);
  useEffect(() => {
    statusBar.setVisible(isStatusBarVisible);
  }, [isStatusBarVisible]);
  const systemBars = useMemo(
    () => ({
      navigationBarHidden: !isNavigationBarVisible,
      homeIndicatorHidden: isHomeIndicatorHidden,
    }),
    [isNavigationBarVisible, isHomeIndicatorHidden],
  );
  return (
    <SystemBarsContext value={systemBars}>
      <StatusBar barStyle="light-content" />
      {children}
    </SystemBarsContext>
  );
}
