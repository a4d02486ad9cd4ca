import { GuestAccessType, MarketingProviderTypes } from '@/config/realm';
import { DependencyManager, DeviceInfo } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { LoggerService } from '@/services/logger';
import type { SessionUser } from '@/services/session';
import { lateBound } from '@/utils/lateBound';
import { lazyModule } from '@/utils/lazyModule';
import { AnalyticsProvider } from './AnalyticsProvider';
import type { AnalyticsEventName } from './events/names';
import { setAutomaticCollection } from './setAutomaticCollection';
import type { AnalyticsService, EventParams } from './types';

export const getAnalyticsUser = lateBound<() => SessionUser | undefined>('getAnalyticsUser');

const providers = {
  facebook: lazyModule(() => import('./providers/FacebookAnalytics')),
  firebase: lazyModule(() => import('./providers/FirebaseAnalytics')),
  kochava: lazyModule(() => import('./providers/KochavaAnalytics')),
  mixpanel: lazyModule(() => import('./providers/MixpanelAnalytics')),
};

let manager: AnalyticsProvider | undefined;
let withdrawals = 0;

/** The entry point for all reports to the vendors that the user has consented to. */
export const Analytics = {
  /** Undefined until the user's consent is known. */
  get manager() {
    return manager;
  },

  /**
   * Runs on every change of consent. The new manager is in place on return, and queues its calls
   * until the vendor adapters have loaded.
   */
  async init(trackingEnabled: boolean) {
    if (!trackingEnabled) withdrawals++;
    const provider = new AnalyticsProvider(trackingEnabled ? undefined : []);
    manager = provider;
    identifyUser(provider);
    const withdrawalsBefore = withdrawals;
    await setAutomaticCollection(trackingEnabled);
    if (!trackingEnabled) return;

    const services = await Analytics.getServices();
    // If consent was withdrawn during the load, the queued calls must reach no vendor.
    provider.start(withdrawals === withdrawalsBefore ? services : []);
  },

  /** No adapter contacts its vendor before its first call. */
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
          services.push(MixpanelAnalytics.getProvider(settings.token));
        }
      }
    }
    return services;
  },

  /** Reports on the next tick, so that the calling handler finishes first. */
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
