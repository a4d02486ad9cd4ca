import { weakMapMemoize } from 'reselect';
import { buildConfig } from '@/config/build';
import { AvailabilityState } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';

const DEFAULTS = {
  /** Catch-up: a programme that started inside the window can be played from its start. */
  enableEPGPlayback: false,
  renderHoursAhead: 72,
  renderHoursBehind: 0,
  highlightLiveCards: true,
  longLiveIndicator: false,
  usePrimaryColorAsLiveIndicator: false,
  showBackToNow: true,
  showPlayIcon: false,
  showTimeSelector: true,
  smallTimebar: false,
  withLogoBackground: false,
  withRowSpacing: true,
};
type Customisation = typeof DEFAULTS;

const CATCH_UP = { enableEPGPlayback: true, renderHoursBehind: 12 };

const REALMS: Record<string, Partial<Customisation>> = {
  'vlk.corvel': {
    highlightLiveCards: false,
    longLiveIndicator: true,
    usePrimaryColorAsLiveIndicator: true,
    showBackToNow: false,
    showPlayIcon: true,
    showTimeSelector: false,
    smallTimebar: true,
    withLogoBackground: true,
    withRowSpacing: false,
  },
  'vlk.dunmorept': CATCH_UP,
  'vlk.dunmorebl': CATCH_UP,
};

function fromRealmSettings(): Partial<Customisation> {
  const settings = DependencyManager.getRealmData()?.settings;
  return {
    enableEPGPlayback: settings?.epgPlaybackContentStatus === AvailabilityState.ENABLED,
    renderHoursBehind: Math.max(0, settings?.epgDvrHoursLive ?? 0),
  };
}

const getForLaunch = weakMapMemoize(
  (_services: unknown): Customisation => ({
    ...DEFAULTS,
    ...(REALMS[buildConfig.VELK_REALM] ?? fromRealmSettings()),
  }),
);

/** The realm's guide switches. They are fixed at the first call, so that the timeline never jumps. */
export const getCustomisation = () => getForLaunch(DependencyManager.getInstance());
