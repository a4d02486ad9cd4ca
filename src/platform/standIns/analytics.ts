// Stand-ins for the analytics SDKs, which list what they receive on the device page.
import { deviceFrame } from '@/platform/deviceFrame';
import type {
  FacebookModule,
  FirebaseAnalytics,
  KochavaModule,
  MixpanelModule,
} from '@/platform/modules/types';

/**
 * Binds a vendor name to a logger. Without the device page the call does nothing and returns
 * undefined.
 */
const logTo = (vendor: string) => (name: string, details?: unknown) =>
  deviceFrame?.logAnalytics(vendor, name, details);

const firebase = logTo('Firebase');
export const firebaseAnalyticsStandIn: FirebaseAnalytics = {
  setUserId: id => firebase('setUserId', id),
  // The name becomes the key of the logged details: ('plan', 'free') shows as { plan: 'free' }.
  setUserProperty: (name, value) => firebase('setUserProperty', { [name]: value }),
  logEvent: firebase,
};

const facebook = logTo('Facebook');
/**
 * Events go to the logger unchanged and appear under their own names, whereas the other calls
 * appear under the method's name.
 */
export const facebookAnalyticsStandIn: FacebookModule['AppEventsLogger'] = {
  setUserID: id => facebook('setUserID', id),
  logEvent: facebook,
};

const kochava = logTo('Kochava');
export const kochavaStandIn: KochavaModule = {
  configure: settings => kochava('configure', settings),
  setIdentityLink: link => kochava('setIdentityLink', link),
};

const mixpanel = logTo('Mixpanel');
export const mixpanelStandIn: MixpanelModule = {
  // Opening is asynchronous and yields the object with the tracking methods; it keeps no state of
  // its own.
  open: async () => ({
    alias: id => mixpanel('alias', id),
    identify: id => mixpanel('identify', id),
    reset: () => mixpanel('reset'),
    register: properties => mixpanel('register', properties),
    track: mixpanel,
    timeEvent: name => mixpanel('timeEvent', name),
  }),
};
