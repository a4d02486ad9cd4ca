import { DynamicModules } from '@/platform/modules';
import { LoginEvents, SignupEvents } from '../events/signIn';
import type { AnalyticsService, EventParams } from '../types';
import { snakeCase } from './snakeCase';

const module = DynamicModules.firebase()?.analytics;

const RENAMED: Record<string, string | undefined> = {
  [LoginEvents.FORGOTTEN_PASSWORD]: 'forgotten_password_click',
  [LoginEvents.FORGOTTEN_PASSWORD_SUBMITTED]: 'forgotten_password_submitted',
  [LoginEvents.FORGOTTEN_PASSWORD_ERROR]: 'forgotten_password_error',
};
/** Firebase rejects longer names. */
const MAX_NAME_LENGTH = 40;

export const FirebaseAnalytics = {
  setUser({ id, provider = '' }) {
    module?.setUserId(id);
    module?.setUserProperty('provider', provider);
  },
  unsetUser() {
    module?.setUserId('');
    module?.setUserProperty('provider', '');
  },
  setGuestUser: id => module?.setUserId(id),
  track(name: string, parameters?: EventParams) {
    if (name) {
      module?.logEvent(snakeCase(RENAMED[name] ?? name).slice(0, MAX_NAME_LENGTH), parameters);
    }
  },
  trackScreenView: name => module?.logEvent('screen_view', { screen_name: name }),
  signUpStarted: () => FirebaseAnalytics.track(SignupEvents.FORM_STARTED),
  signUpCompleted() {
    FirebaseAnalytics.track(SignupEvents.FORM_SUBMITTED);
    module?.logEvent('sign_up', { method: 'email' });
  },
} satisfies AnalyticsService;
