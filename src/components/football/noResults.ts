import type { NoResultsProps } from '@/components/shell/NoResults';

// The empty states that the match centre and the panel beside the player share.

export const NO_STATS: NoResultsProps = {
  title: 'noResultsTitleLiveStat',
  description: 'noResultsDescriptionLiveStat',
  icon: 'NoStats',
};

export const NO_LINE_UP: NoResultsProps = {
  title: 'noResultsTitleLineUp',
  description: 'noResultsDescriptionLineUp',
  icon: 'Error',
};
