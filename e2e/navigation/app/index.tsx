/*
 * Mounts the platform's navigation in a browser page with the screens of this folder, and logs
 * what it reports. Every listener appends a line to one array, which the tests read and empty
 * through the global harness object. Screens and listeners are registered first and
 * startNavigation runs last, so that the launch finds them in place.
 */
import { alert } from '@/platform/alert';
import { back } from '@/platform/back';
import { crashReporter } from '@/platform/crashReporter';
import '@/platform/keyboard';
import { navigation, startNavigation } from '@/platform/navigation';
import { orientation } from '@/platform/orientation';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { lines, log, screens } from './screens';

crashReporter.init({
  dsn: `http://harness@${location.host}/1`,
  enableAutoSessionTracking: false,
  maxValueLength: 1000,
});

for (const [name, screen] of Object.entries(screens)) {
  navigation.registerComponent(name, screen);
}

navigation.onComponentDidAppear(({ componentId }) => log(`appear ${componentId}`));
navigation.onCommandCompleted(({ commandName }) => log(`done ${commandName}`));
// Pressing the tab that is already selected gives equal indexes, as in "tab 1>1".
navigation.onBottomTabSelected(({ selectedTabIndex, unselectedTabIndex }) =>
  log(`tab ${unselectedTabIndex}>${selectedTabIndex}`),
);
navigation.onAppLaunched(() => log('launched'));

// The tests issue their commands through this global.
const harness = { navigation, orientation, back, alert, storage, secureStorage, log: lines };
Object.assign(globalThis, { harness });
startNavigation();

export type Harness = typeof harness;
