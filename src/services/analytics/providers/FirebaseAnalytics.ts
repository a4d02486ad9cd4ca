import { DynamicModules } from '@/platform/modules';
import { LoginEvents, SignupEvents } from '../events/signIn';
import type { AnalyticsService, EventParams } from '../types';
import { snakeCase } from './snakeCase';

// Looked up on each call, because a slow SDK can finish loading after this adapter.
const getModule = () => DynamicModules.firebase()?.analytics;

const RENAMED: Record<string, string | undefined> = {
  [LoginEvents.FORGOTTEN_PASSWORD]: 'forgotten_password_click',
  [LoginEvents.FORGOTTEN_PASSWORD_SUBMITTED]: 'forgotten_password_submitted',
  [LoginEvents.FORGOTTEN_PASSWORD_ERROR]: 'forgotten_password_error',
};
/** Firebase rejects longer names. */
const MAX_NAME_LENGTH = 40;

export const FirebaseAnalytics = {
  setUser({ id, provider = '' }) {
    getModule()?.setUserId(id);
    getModule()?.setUserProperty('provider', provider);
  },
  unsetUser() {
    getModule()?.setUserId('');
    getModule()?.setUserProperty('provider', '');
  },
  setGuestUser: id => getModule()?.setUserId(id),
  track(name: string, parameters?: EventParams) {
    if (name) {
      getModule()?.logEvent(snakeCase(RENAMED[name] ?? name).slice(0, MAX_NAME_LENGTH), parameters);
    }
  },
  trackScreenView: name => getModule()?.logEvent('screen_view', { screen_name: name }),
  signUpStarted: () => FirebaseAnalytics.track(SignupEvents.FORM_STARTED),
  signUpCompleted() {
    FirebaseAnalytics.track(SignupEvents.FORM_SUBMITTED);
    getModule()?.logEvent('sign_up', { method: 'email' });
  },
} satisfies AnalyticsService;
