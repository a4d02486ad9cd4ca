import { back } from '../../../src/platform/back';
import { navigation, startNavigation } from '../../../src/platform/navigation';
import { log, screens } from './screens';

for (const [name, screen] of Object.entries(screens)) {
  navigation.registerComponent(
    name,
    () => screen,
    () => screen,
  );
}

navigation.onComponentDidAppear(({ componentId }) => log(`appear ${componentId}`));
navigation.onCommandCompleted(({ commandName }) => log(`done ${commandName}`));
navigation.onBottomTabSelected(({ selectedTabIndex, unselectedTabIndex }) =>
  log(`tab ${unselectedTabIndex}>${selectedTabIndex}`),
);
navigation.onAppLaunched(() => log('launched'));

// Journeys give their commands from here, as the app does from its code.
const harness = { navigation, back };
Object.assign(globalThis, harness);
startNavigation();

export type Harness = typeof harness & { log: string[] };
