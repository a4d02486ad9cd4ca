import { MarketingProviderTypes } from '@/config/realm';
import { DynamicModules } from '@/platform/modules';
import type { AutomaticCollection } from '@/platform/modules/types';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { lazyModule } from '@/utils/lazyModule';
import type { AnalyticsService } from './types';

interface Vendor {
  isEnabled: () => boolean;
  /** The SDK, if it also collects data by itself. */
  module?: () => AutomaticCollection | undefined;
  /** Loads the adapters, none of which contacts its vendor before its first call. */
  load: () => Promise<AnalyticsService[]>;
}

const facebook = lazyModule(() => import('./providers/FacebookAnalytics'));
const firebase = lazyModule(() => import('./providers/FirebaseAnalytics'));
const kochava = lazyModule(() => import('./providers/KochavaAnalytics'));
const mixpanel = lazyModule(() => import('./providers/MixpanelAnalytics'));

/** The realm can report to several Mixpanel projects. */
function getMixpanelTokens() {
  const { marketingProviders = [] } = DependencyManager.getInstance()?.realmService.dataRaw ?? {};
  return marketingProviders
    .filter(({ provider }) => provider === MarketingProviderTypes.MIXPANEL)
    .flatMap(({ settings }) => settings.token || []);
}

/** In the order in which they receive each call. */
export const vendors: Vendor[] = [
  {
    isEnabled: () => SupportedFeatures.config.enableFacebookAnalytics,
    module: () => DynamicModules.facebook(),
    load: async () => [(await facebook.loadInBackground()).FacebookAnalytics],
  },
  {
    isEnabled: () => SupportedFeatures.config.enableFirebase,
    module: () => DynamicModules.firebase(),
    load: async () => [(await firebase.loadInBackground()).FirebaseAnalytics],
  },
  {
    isEnabled: () => SupportedFeatures.config.enableKochava,
    module: () => DynamicModules.kochava(),
    load: async () => [(await kochava.loadInBackground()).KochavaAnalytics],
  },
  {
    isEnabled: () => SupportedFeatures.config.enableMixpanel,
    load: async () => {
      const { MixpanelAnalytics } = await mixpanel.loadInBackground();
      return getMixpanelTokens().map(MixpanelAnalytics.getProvider);
    },
  },
];
