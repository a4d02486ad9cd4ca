import { crashReporter } from '@/platform/crashReporter';
import { navigation } from '@/platform/navigation';
import type { ComponentLayout, StackLayout } from '@/platform/navigation/types';

/**
 * Drops a command while the same one is in flight, so that a double tap opens one screen.
 * Calls with different keys may run concurrently. Resolves to false only if the command failed.
 */
function dropWhilePending<Args extends unknown[]>(
  command: (...args: Args) => Promise<void>,
  getKey = (..._args: Args) => '',
) {
  const pendingCommands = new Set<string>();
  return async (...args: Args) => {
    const key = getKey(...args);
    if (pendingCommands.has(key)) return true;
    pendingCommands.add(key);
    try {
      await command(...args);
      return true;
    } catch (error) {
      // The usual cause is a target that is already gone, so a breadcrumb is enough.
      crashReporter.addBreadcrumb({
        category: 'navigation',
        level: 'warning',
        message: String(error),
      });
      return false;
    } finally {
      pendingCommands.delete(key);
    }
  };
}

const byTarget = (componentId: string) => componentId;
const byScreen = (layout: ComponentLayout | StackLayout) =>
  ('stack' in layout ? layout.stack.children : [layout])
    .map(({ component }) => component.name)
    .join();

/** The navigation commands, guarded against double taps and rejections. */
export const NavigationWrapper = {
  dismissAllModals: dropWhilePending(navigation.dismissAllModals),
  dismissModal: dropWhilePending(navigation.dismissModal, byTarget),
  dismissOverlay: dropWhilePending(navigation.dismissOverlay, byTarget),
  pop: dropWhilePending(navigation.pop),
  popTo: dropWhilePending(navigation.popTo),
  popToRoot: dropWhilePending(navigation.popToRoot),
  push: dropWhilePending(navigation.push),
  setStackRoot: dropWhilePending(navigation.setStackRoot),
  // Keyed by screen, so that a sign-in or a toast does not drop a player opened at the same time.
  showModal: dropWhilePending(navigation.showModal, byScreen),
  showOverlay: dropWhilePending(navigation.showOverlay, byScreen),
};
