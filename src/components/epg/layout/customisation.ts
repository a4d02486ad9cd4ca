import { weakMapMemoize } from 'reselect';
import { getRealmConfig } from '@/config/build';
import { AvailabilityState } from '@/config/realm';
import { GUIDE_DEFAULTS, type GuideCustomisation } from '@/config/realm/realmConfig';
import { DependencyManager } from '@/services/dependencyManager';

function fromRealmSettings(): Partial<GuideCustomisation> {
  const settings = DependencyManager.getRealmData()?.settings;
  return {
    enableEPGPlayback: settings?.epgPlaybackContentStatus === AvailabilityState.ENABLED,
    renderHoursBehind: Math.max(0, settings?.epgDvrHoursLive ?? 0),
  };
}

const getForLaunch = weakMapMemoize(
  (_services: unknown): GuideCustomisation => ({
    ...GUIDE_DEFAULTS,
    ...(getRealmConfig().guide ?? fromRealmSettings()),
  }),
);

/** The realm's guide switches. They are fixed at the first call, so that the timeline never jumps. */
export const getCustomisation = () => getForLaunch(DependencyManager.getInstance());
