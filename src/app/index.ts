import { LogBox } from 'react-native';
import { buildConfig } from '@/config/build';
import { environmentConfig } from '@/config/environment';
import { settings } from '@/config/settings';
import { crashReporter } from '@/platform/crashReporter';
import { startNavigation } from '@/platform/navigation';
import '@/platform/upcomingWidget/task.widget';
import { App } from './App';
import { wire } from './wiring';

crashReporter.init({
  dsn: settings.crashReporterDsn,
  enableAutoSessionTracking: true,
  maxValueLength: 5000,
});
crashReporter.setTag('environment', environmentConfig.ENVIRONMENT);
crashReporter.setTag('realm', buildConfig.VELK_REALM);
crashReporter.setTag('velkVersion', buildConfig.VELK_VERSION);

// Errors go to the crash reporter, so the LogBox overlay would only get in the way of testers.
LogBox.ignoreAllLogs();

wire();
new App();
startNavigation();
