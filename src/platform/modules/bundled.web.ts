import { deviceFrame } from '@/platform/deviceFrame';
import { promptForAccount } from '@/platform/promptForAccount';
import type { bundled as deviceModules } from './bundled';
import { facebookStandIn, googleStandIn } from './standIns';

/** The device page lists what the analytics SDKs receive. */
const logTo = (vendor: string) => (name: string, details?: unknown) =>
  deviceFrame?.logAnalytics(vendor, name, details);

const firebase = logTo('Firebase');
const facebook = logTo('Facebook');
const kochava = logTo('Kochava');
const mixpanel = logTo('Mixpanel');

export const bundled: typeof deviceModules = {
  firebase: async () => ({
    analytics: {
      setUserId: id => firebase('setUserId', id),
      setUserProperty: (name, value) => firebase('setUserProperty', { [name]: value }),
      logEvent: firebase,
    },
  }),
  facebook: async () => ({
    ...facebookStandIn(promptForAccount('Facebook')),
    AppEventsLogger: {
      setUserID: id => facebook('setUserID', id),
      logEvent: facebook,
    },
  }),
  google: async () => googleStandIn(promptForAccount('Google')),
  kochava: async () => ({
    configure: settings => kochava('configure', settings),
    setIdentityLink: link => kochava('setIdentityLink', link),
  }),
  mixpanel: async () => ({
    open: async () => ({
      alias: id => mixpanel('alias', id),
      identify: id => mixpanel('identify', id),
      reset: () => mixpanel('reset'),
      register: properties => mixpanel('register', properties),
      track: mixpanel,
      timeEvent: name => mixpanel('timeEvent', name),
    }),
  }),
};
