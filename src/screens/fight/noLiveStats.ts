import type { NoResultsProps } from '@/components/shell/NoResults';

export const NO_LIVE_STATS: NoResultsProps = {
  title: 'noLiveStats',
  description: 'noLiveStatsDescription',
  icon: 'Stats',
};
