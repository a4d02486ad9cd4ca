import * as Sentry from '@sentry/react-native';
import { cleanBreadcrumb, hideSecrets } from './hideSecrets';
import type { CrashReporterPort } from './types';

export const crashReporter: CrashReporterPort = {
  init: options =>
    Sentry.init({ ...options, beforeSend: hideSecrets, beforeBreadcrumb: cleanBreadcrumb }),
  setTag: Sentry.setTag,
  setUser: Sentry.setUser,
  addBreadcrumb: Sentry.addBreadcrumb,
  captureMessage: (message, context) => void Sentry.captureMessage(message, context),
  captureException: (error, context) => void Sentry.captureException(error, context),
};
