import { dynamicModules } from '@/platform/modules';
import { DependencyManager } from '@/services/dependencyManager';
import { isIos } from '@/services/utilities';
import type { AnalyticsService } from '../types';

const module = dynamicModules.kochava();

const guid = DependencyManager.getInstance()?.appSettings.kochavaGUID;
module?.configure({ [isIos() ? 'iosAppGUID' : 'androidAppGUID']: guid, logLevel: 'info' });

/** Attributes installs to campaigns, so it receives identities but no events. */
export const KochavaAnalytics: AnalyticsService = {
  setUser: ({ id, provider }) => module?.setIdentityLink({ id, provider }),
  unsetUser: () => module?.setIdentityLink({}),
  setGuestUser: id => module?.setIdentityLink({ id }),
};
