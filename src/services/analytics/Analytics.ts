import { GuestAccessType } from '@/config/realm';
import { crashReporter } from '@/platform/crashReporter';
import { DynamicModules } from '@/platform/modules';
import { DependencyManager, DeviceInfo } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import type { SessionUser } from '@/services/session';
import { lateBound } from '@/utils/lateBound';
import { AnalyticsProvider } from './AnalyticsProvider';
import type { AnalyticsEventName } from './events/AnalyticsEventName';
import type { EventParams } from './types';
import { vendors } from './vendors';

export const getAnalyticsUser = lateBound<() => SessionUser | undefined>('getAnalyticsUser');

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

  async getServices() {
    const enabled = vendors.filter(({ isEnabled }) => isEnabled());
    return (await Promise.all(enabled.map(({ load }) => load()))).flat();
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
  provider.setUser({ id: DeviceInfo.anonymousId });
}

/** Turns on or off what the SDKs collect by themselves, such as sessions and advertising ids. */
async function setAutomaticCollection(isAllowed: boolean) {
  await DynamicModules.init();
  for (const { isEnabled, module } of vendors) {
    try {
      // A build can include an SDK for its sign-in alone, so an SDK that is there can be disabled.
      module?.()?.setCollectionEnabled?.(isAllowed && isEnabled());
    } catch (error) {
      crashReporter.captureException(error);
    }
  }
}
