import { getStaticOptions } from './registry';
import { blocksTouches, getProps, resolveOptions } from './resolveOptions';
import { getActiveStack, getTopScreen, getUncoveredOverlays, type Tree } from './tree';
import type { Options } from './types';

/** The options that apply to the whole window. */
export function getWindowOptions(tree: Tree) {
  const stack = getActiveStack(tree);
  const top = stack && getTopScreen(stack);
  const screenOptions = top ? resolveOptions(tree, top, stack) : tree.defaults;
  const overlays = getUncoveredOverlays(tree).reverse();

  /** The topmost overlay that sets the option wins over the active screen. */
  function resolve<Value>(read: (options: Options) => Value | undefined, defaultValue: Value) {
    for (const overlay of overlays) {
      const value =
        read(overlay.options) ?? read(getStaticOptions(overlay.name, getProps(overlay)) ?? {});
      // The mini player's host is always open, so going back to the default must release control.
      const isReleased = value === defaultValue && !blocksTouches(tree, overlay);
      if (value !== undefined && !isReleased) return value;
    }
    return read(screenOptions) ?? defaultValue;
  }

  const defaultOrientation = tree.defaults.layout?.orientation;
  const orientation = resolve(options => options.layout?.orientation, defaultOrientation);
  return {
    // The default leaves the orientation to the app's lock.
    orientation: orientation === defaultOrientation ? undefined : orientation,
    isStatusBarVisible: resolve(options => options.statusBar?.visible, true),
    isNavigationBarVisible: resolve(options => options.navigationBar?.visible, true),
    isHomeIndicatorHidden: resolve(options => options.layout?.autoHideHomeIndicator, false),
  };
}
