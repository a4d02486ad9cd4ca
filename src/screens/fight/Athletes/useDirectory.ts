import { useLayoutEffect, useRef, useState } from 'react';
import type { FighterQuery } from '@/api/athlete';
import { PAGE_SIZES } from '@/api/pageSizes';
import { useIsInView } from '@/components/contexts/VisibilityContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { RootState } from '@/store';
import { AthleteActions } from '@/store/athlete/actions';
import { AthleteSelectors } from '@/store/athlete/selectors';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { ValueOf } from '@/utils/valueOf';
import { AthleteWeights } from '../weightClasses';

export const Tabs = { RANKINGS: 'rankings', AZ: 'az' } as const;
export type Tabs = ValueOf<typeof Tabs>;

export interface Filters {
  activeTab: Tabs;
  /** The code of a weight class. */
  activeFilter: string;
  activeLetter: string;
}

const INITIAL_FILTERS: Filters = {
  activeTab: Tabs.RANKINGS,
  activeFilter: AthleteWeights.MENS_POUND_FOR_POUND,
  activeLetter: 'A',
};

function getQuery(filters: Filters, lastSeen: FighterQuery['lastSeen']): FighterQuery {
  const ranking = filters.activeTab !== Tabs.AZ;
  const filter = ranking
    ? { ctt: filters.activeFilter }
    : { lastNameStartLetter: filters.activeLetter };
  return { ...filter, ranking, rpp: PAGE_SIZES.athletes, lastSeen };
}

function getIsBusy(state: RootState) {
  const { isFetching, isFetchingNext } = AthleteSelectors.getState(state);
  return isFetching || isFetchingNext;
}

/** Holds the directory's filters, and fetches the first page whenever they change. */
export function useDirectory() {
  const store = useAppStore();
  const [filters, setFilters] = useState(INITIAL_FILTERS);
  const { activeTab, activeFilter, activeLetter } = filters;
  const requestedFilters = useRef<Filters>(undefined);

  const fetchData = useStableCallback((selected: Filters, isNextPage = false) => {
    if (getIsBusy(store.getState())) return;
    const { canFetchMore, lastSeen } = AthleteSelectors.getState(store.getState());
    if (!isNextPage) {
      requestedFilters.current = selected;
      store.dispatch(AthleteActions.empty());
      store.dispatch(AthleteActions.fetchRequest(getQuery(selected, 0)));
    } else if (canFetchMore) {
      store.dispatch(AthleteActions.fetchNextPageRequest(getQuery(selected, lastSeen ?? 0)));
    }
  });

  const isBusy = useAppSelector(getIsBusy);
  // Fetching empties the slice, and with it the profile that may cover this screen.
  const isInView = useIsInView();
  // Filters chosen while the slice is busy are requested afterwards. A layout effect, so that the
  // empty state is not painted before the loader.
  useLayoutEffect(() => {
    if (isInView && !isBusy && filters !== requestedFilters.current) fetchData(filters);
  }, [fetchData, filters, isBusy, isInView]);

  return {
    filters,
    // New filters, because the effect above waits until the screen is in view.
    retry: () => setFilters({ ...filters }),
    fetchNextPage: () => fetchData(filters, true),
    onTabChange(tab: Tabs) {
      if (tab !== activeTab) setFilters({ ...INITIAL_FILTERS, activeTab: tab });
    },
    onFilterChange(code: string) {
      if (code !== activeFilter) setFilters({ ...filters, activeFilter: code });
    },
    onLetterPress(letter: string) {
      if (letter !== activeLetter) setFilters({ ...filters, activeLetter: letter });
    },
  };
}
