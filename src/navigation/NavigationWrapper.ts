import { crashReporter } from '@/platform/crashReporter';
import { navigation } from '@/platform/navigation';
import type { ComponentLayout } from '@/platform/navigation/types';

/**
 * Leaves out a command while one like it is under way, so that a double tap opens one screen.
 * `keyOf` tells commands apart that may go side by side.
 */
function oneAtATime<Args extends unknown[]>(
  command: (...args: Args) => Promise<void>,
  keyOf = (..._args: Args) => '',
) {
  const pending = new Set<string>();
  return async (...args: Args) => {
    const key = keyOf(...args);
    if (pending.has(key)) return;
    pending.add(key);
    try {
      await command(...args);
    } catch (error) {
      // Mostly its target is gone, which leaves nothing to do.
      crashReporter.addBreadcrumb({
        category: 'navigation',
        level: 'warning',
        message: String(error),
      });
    } finally {
      pending.delete(key);
    }
  };
}

const byTarget = (componentId: string) => componentId;
const byScreen = ({ component }: ComponentLayout) => component.name;

/** The only road by which the app moves between screens, modals and overlays. */
export const NavigationWrapper = {
  dismissAllModals: oneAtATime(navigation.dismissAllModals),
  dismissModal: oneAtATime(navigation.dismissModal, byTarget),
  dismissOverlay: oneAtATime(navigation.dismissOverlay, byTarget),
  pop: oneAtATime(navigation.pop),
  popTo: oneAtATime(navigation.popTo),
  popToRoot: oneAtATime(navigation.popToRoot),
  push: oneAtATime(navigation.push),
  setStackRoot: oneAtATime(navigation.setStackRoot),
  showModal: oneAtATime(navigation.showModal),
  // A toast must not cost the app its splash, or the video its player.
  showOverlay: oneAtATime(navigation.showOverlay, byScreen),
};
