import { DynamicModules } from '@/platform/modules';
import { SignupEvents } from '../events/signIn';
import type { AnalyticsService, EventParams } from '../types';
import { FacebookAppEvents } from './facebookEvents';
import { snakeCase } from './snakeCase';

// Looked up on each call, because a slow SDK can finish loading after this adapter.
const getModule = () => DynamicModules.facebook()?.AppEventsLogger;

const log = (name: string, ...parameters: EventParams[]) =>
  getModule()?.logEvent(snakeCase(name), ...parameters);

export const FacebookAnalytics = {
  setUser: ({ id }) => getModule()?.setUserID(id),
  unsetUser: () => getModule()?.setUserID(''),
  setGuestUser: id => getModule()?.setUserID(id),
  track(name: string, parameters?: EventParams) {
    if (!name) return;
    if (name === SignupEvents.FORM_SUBMITTED) {
      log(FacebookAppEvents.EVENT_NAME_COMPLETED_REGISTRATION, {
        [FacebookAppEvents.EVENT_PARAM_REGISTRATION_METHOD]: 'Email',
      });
    }
    log(name, ...(parameters ? [parameters] : []));
  },
  signUpStarted: () => FacebookAnalytics.track(SignupEvents.FORM_STARTED),
} satisfies AnalyticsService;
