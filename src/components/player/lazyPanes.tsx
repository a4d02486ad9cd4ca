import { LoadError, lazyComponent } from '@/components/ui/Lazy';
import { Loader } from '@/components/ui/Loader';
import { lazyModule } from '@/utils/lazyModule';

// Few videos have a programme guide or a match, so these panes are not in the player's chunk.

const renderFallback = ({ hasFailed, retry }: { hasFailed: boolean; retry: () => void }) =>
  hasFailed ? <LoadError onRetry={retry} /> : <Loader />;

export const EPGVertical = lazyComponent(
  lazyModule(() => import('@/components/epg/EPGVertical')),
  module => module.EPGVertical,
  renderFallback,
);

export const ExternalEPG = lazyComponent(
  lazyModule(() => import('@/components/epg/ExternalEPG')),
  module => module.ExternalEPG,
  renderFallback,
);

export const GolfLeaderboard = lazyComponent(
  lazyModule(() => import('@/components/golf/GolfLeaderboard')),
  module => module.GolfLeaderboard,
  renderFallback,
);

export const MatchCentre = lazyComponent(
  lazyModule(() => import('@/components/football/MatchCentre')),
  module => module.MatchCentre,
  renderFallback,
);

export const DaySheet = lazyComponent(
  lazyModule(() => import('@/components/daySheet')),
  module => module.DaySheet,
  renderFallback,
);

export const BasketballTabs = lazyComponent(
  lazyModule(() => import('@/components/basketball/BasketballTabs')),
  module => module.BasketballTabs,
  renderFallback,
);

export const FightCard = lazyComponent(
  lazyModule(() => import('@/components/fight/FightCard')),
  module => module.FightCard,
  renderFallback,
);
