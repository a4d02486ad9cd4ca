import { GuestAccessType, MarketingProviderTypes } from '@/config/realm';
import { DependencyManager, DeviceInfo } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { LoggerService } from '@/services/logger';
import type { SessionUser } from '@/services/session';
import { lateBound } from '@/utils/lateBound';
import { lazyModule } from '@/utils/lazyModule';
import { AnalyticsProvider } from './AnalyticsProvider';
import type { AnalyticsEventName } from './events/names';
import type { AnalyticsService, EventParams } from './types';

export const getAnalyticsUser = lateBound<() => SessionUser | undefined>('getAnalyticsUser');

const providers = {
  facebook: lazyModule(() => import('./providers/FacebookAnalytics')),
  firebase: lazyModule(() => import('./providers/FirebaseAnalytics')),
  kochava: lazyModule(() => import('./providers/KochavaAnalytics')),
  mixpanel: lazyModule(() => import('./providers/MixpanelAnalytics')),
};

let manager: AnalyticsProvider | undefined;
let inits = 0;

/** The way of all reports to the vendors that the user has agreed to. */
export const Analytics = {
  /** None until the user's consent is known. */
  get manager() {
    return manager;
  },

  /** Comes anew with each change of the user's consent. Only then a vendor's part is loaded. */
  async init(trackingEnabled: boolean) {
    const turn = ++inits;
    const services = trackingEnabled ? await Analytics.getServices() : [];
    // Consent that was withdrawn meanwhile stays withdrawn.
    if (turn !== inits) return;
    manager = new AnalyticsProvider(services);
    identifyUser(manager);
  },

  async getServices() {
    const { config } = SupportedFeatures;
    const services: AnalyticsService[] = [];
    if (config.enableFacebookAnalytics) {
      services.push((await providers.facebook.loadInBackground()).FacebookAnalytics);
    }
    if (config.enableFirebase) {
      services.push((await providers.firebase.loadInBackground()).FirebaseAnalytics);
    }
    if (config.enableKochava) {
      services.push((await providers.kochava.loadInBackground()).KochavaAnalytics);
    }
    if (config.enableMixpanel) {
      const { MixpanelAnalytics } = await providers.mixpanel.loadInBackground();
      const { marketingProviders = [] } =
        DependencyManager.getInstance()?.realmService.dataRaw ?? {};
      for (const { provider, settings } of marketingProviders) {
        if (provider === MarketingProviderTypes.MIXPANEL && settings.token) {
          services.push(new MixpanelAnalytics(settings.token));
        }
      }
    }
    return services;
  },

  /** Reports an event once the work that led to it is done. */
  track(name: AnalyticsEventName, parameters?: EventParams) {
    setTimeout(() => manager?.track(name, parameters), 0);
  },
};

function identifyUser(provider: AnalyticsProvider) {
  const user = getAnalyticsUser();
  if (user?.sub) return provider.setUser({ id: user.sub, provider: user.apr });
  const access = DependencyManager.getRealmData()?.settings.fullGuestAccess;
  if (access !== GuestAccessType.ALLOWED)
    LoggerService.logError({ message: 'Analytics:UserNotFound' });
  provider.setUser({ id: DeviceInfo.uuid });
}
