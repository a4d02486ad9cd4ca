import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { orientation } from '@/platform/orientation';
import { statusBar } from '@/platform/statusBar';
import type { Tree } from '../tree';
import { getWindowOptions } from '../windowOptions';

/**
 * Applies the orientation and status bar options. The `screenOrientation` prop of
 * react-native-screens must stay unset: it would overwrite the port's lock on every transition.
 */
export function WindowSettings({ tree }: { tree: Tree }) {
  const { orientation: override, isStatusBarVisible, statusBarStyle } = getWindowOptions(tree);
  useEffect(() => {
    orientation.setOverride(override);
  }, [override]);
  useEffect(() => {
    if (isStatusBarVisible) statusBar.show();
    else statusBar.hide();
  }, [isStatusBarVisible]);
  return <StatusBar barStyle={statusBarStyle === 'dark' ? 'dark-content' : 'light-content'} />;
}
