import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics';
import { crashReporter } from '@/platform/crashReporter';
import { serializeParams } from './serializeParams';
import type { FirebaseModule } from './types';

export const firebase: FirebaseModule = {
  // The collection is off in firebase.json, and the SDK remembers this call across launches.
  setCollectionEnabled(enabled) {
    setAnalyticsCollectionEnabled(getAnalytics(), enabled).catch(crashReporter.captureException);
  },
  analytics: {
    // The SDK ignores an empty string; null clears a value.
    setUserId(id) {
      setUserId(getAnalytics(), id || null).catch(crashReporter.captureException);
    },
    setUserProperty(name, value) {
      setUserProperty(getAnalytics(), name, value || null).catch(crashReporter.captureException);
    },
    // The SDK drops a parameter that is an object.
    logEvent: (name, params) =>
      logEvent(
        getAnalytics(),
        name,
        params && serializeParams(params, ['string', 'number', 'boolean']),
      ),
  },
};
