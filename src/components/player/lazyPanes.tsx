import { LoadStatus, lazyComponent } from '@/components/ui/Lazy';
import { lazyModule } from '@/utils/lazyModule';

// Few videos have a programme guide or a match, so these panes are not in the player's chunk.

export const EPGVertical = lazyComponent(
  lazyModule(() => import('@/components/epg/EPGVertical')),
  module => module.EPGVertical,
  status => <LoadStatus {...status} />,
);

export const ExternalEPG = lazyComponent(
  lazyModule(() => import('@/components/epg/ExternalEPG')),
  module => module.ExternalEPG,
  status => <LoadStatus {...status} />,
);

export const GolfLeaderboard = lazyComponent(
  lazyModule(() => import('@/components/golf/GolfLeaderboard')),
  module => module.GolfLeaderboard,
  status => <LoadStatus {...status} />,
);

export const MatchCentre = lazyComponent(
  lazyModule(() => import('@/components/football/MatchCentre')),
  module => module.MatchCentre,
  status => <LoadStatus {...status} />,
);

export const DaySheet = lazyComponent(
  lazyModule(() => import('@/components/daySheet')),
  module => module.DaySheet,
  status => <LoadStatus {...status} />,
);

export const BasketballTabs = lazyComponent(
  lazyModule(() => import('@/components/basketball/BasketballTabs')),
  module => module.BasketballTabs,
  status => <LoadStatus {...status} />,
);

export const FightCard = lazyComponent(
  lazyModule(() => import('@/components/fight/FightCard')),
  module => module.FightCard,
  status => <LoadStatus {...status} />,
);
