import { deviceFrame } from '@/platform/deviceFrame';
import { promptForAccount } from '@/platform/promptForAccount';
import type { bundled as deviceModules } from './bundled';
import { facebookStandIn, googleStandIn } from './standIns';
import type { VendorModules } from './types';

/** The device page lists what the analytics SDKs receive. */
const logTo = (vendor: string) => (name: string, details?: unknown) =>
  deviceFrame?.logAnalytics(vendor, name, details);

const firebase = logTo('Firebase');
const facebook = logTo('Facebook');
const kochava = logTo('Kochava');
const mixpanel = logTo('Mixpanel');

/**
 * Unity is absent here, so its getter returns undefined, as for a module that the build excludes.
 */
const modules: VendorModules = {
  firebase: {
    analytics: {
      setUserId: id => firebase('setUserId', id),
      setUserProperty: (name, value) => firebase('setUserProperty', { [name]: value }),
      logEvent: firebase,
    },
  },
  facebook: {
    ...facebookStandIn(promptForAccount('Facebook')),
    AppEventsLogger: {
      setUserID: id => facebook('setUserID', id),
      logEvent: facebook,
    },
  },
  google: googleStandIn(promptForAccount('Google')),
  kochava: {
    configure: settings => kochava('configure', settings),
    setIdentityLink: link => kochava('setIdentityLink', link),
  },
  mixpanel: {
    // The token is not needed, and every client writes to the same log.
    open: async () => ({
      alias: id => mixpanel('alias', id),
      identify: id => mixpanel('identify', id),
      reset: () => mixpanel('reset'),
      register: properties => mixpanel('register', properties),
      track: mixpanel,
      timeEvent: name => mixpanel('timeEvent', name),
    }),
  },
};

export const bundled: typeof deviceModules = [{ load: async () => modules }];
