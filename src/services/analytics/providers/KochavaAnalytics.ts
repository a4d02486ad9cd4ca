import { DynamicModules } from '@/platform/modules';
import { DependencyManager } from '@/services/dependencyManager';
import { isIos } from '@/services/utilities';
import type { AnalyticsService } from '../types';

let isConfigured = false;

// Configuring starts the vendor's tracking, so it must not happen on import.
function getModule() {
  const module = DynamicModules.kochava();
  if (module && !isConfigured) {
    const guid = DependencyManager.getInstance()?.appSettings.kochavaGUID;
    module.configure({ [isIos() ? 'iosAppGUID' : 'androidAppGUID']: guid, logLevel: 'info' });
    isConfigured = true;
  }
  return module;
}

/** Attributes installs to campaigns, so it receives identities but no events. */
export const KochavaAnalytics: AnalyticsService = {
  setUser: ({ id, provider }) => getModule()?.setIdentityLink({ id, provider }),
  unsetUser: () => getModule()?.setIdentityLink({}),
  setGuestUser: id => getModule()?.setIdentityLink({ id }),
};
