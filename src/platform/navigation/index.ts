import { registerRootComponent } from 'expo';
import { back } from '@/platform/back';
import { goBack } from './goBack';
import { NavigationRoot } from './views/NavigationRoot';

export { navigation } from './port';

/** Called once, by the entry of the app: from here on the layer draws, and tells of the launch. */
export function startNavigation() {
  // The first to listen is the last to be asked.
  back.onBack(goBack);
  registerRootComponent(NavigationRoot);
}
