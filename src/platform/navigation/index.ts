import { registerRootComponent } from 'expo';
import { back } from '@/platform/back';
import { goBack } from './goBack';
import { NavigationRoot } from './views/NavigationRoot';

export { navigation } from './port';

/** Mounts the navigation root, which then emits the launch event. The app's entry calls it once. */
export function startNavigation() {
  // Back handlers run newest first, so this default handler runs last.
  back.onBack(goBack);
  registerRootComponent(NavigationRoot);
}
