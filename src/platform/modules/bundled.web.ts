import {
  facebookAnalyticsStandIn,
  firebaseAnalyticsStandIn,
  kochavaStandIn,
  mixpanelStandIn,
} from '@/platform/standIns/analytics';
import { facebookStandIn, googleStandIn } from '@/platform/standIns/modules';
import { promptForAccount } from '@/platform/standIns/promptForAccount';
import type { bundled as deviceModules } from './bundled';

export const bundled: typeof deviceModules = {
  firebase: async () => ({ analytics: firebaseAnalyticsStandIn }),
  facebook: async () => ({
    ...facebookStandIn(promptForAccount('Facebook')),
    AppEventsLogger: facebookAnalyticsStandIn,
  }),
  google: async () => googleStandIn(promptForAccount('Google')),
  kochava: async () => kochavaStandIn,
  mixpanel: async () => mixpanelStandIn,
};
