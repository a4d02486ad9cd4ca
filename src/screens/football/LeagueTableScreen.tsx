/*
 * Requests the league standings, reads them back from the store and hands them to `LeagueTable`.
 * The request and its outcome meet only in the store: `fetch` dispatches an action, and the
 * selectors bring the data, the loading flag and the error to a later render. A refresh sends the
 * same action as a visit.
 */
import { useState } from 'react';
import { LeagueTable } from '@/components/football/LeagueTable';
import { useFetchOnVisit } from '@/components/hooks/useFetchOnVisit';
import { useScrollToTop } from '@/components/hooks/useScrollToTop';
import { BelowTopBar } from '@/components/shell/BelowTopBar';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { FootballStandingActions } from '@/store/footballStanding/actions';
import { FootballStandingSelectors } from '@/store/footballStanding/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The tables of all competitions that the user's club plays in. */
export const LeagueTableScreen = withScreenWrapper(
  ({ tabIndex }: ScreenComponentProps<typeof Screens.LEAGUE_TABLE>) => {
    const dispatch = useAppDispatch();
    // `useState` calls the factory for the first render and keeps the selector that it returns.
    // Calling the factory directly in the render would give a new selector each time, which could
    // not reuse an earlier result.
    const [getStandings] = useState(FootballStandingSelectors.makeGetData);
    const standings = useAppSelector(state => getStandings(state));
    const isFetching = useAppSelector(
      state => FootballStandingSelectors.getState(state).isFetching,
    );
    const hasFailed = useAppSelector(state => FootballStandingSelectors.getState(state).error);
    const listRef = useScrollToTop({ tabIndex, componentName: Screens.LEAGUE_TABLE });

    const fetch = () => dispatch(FootballStandingActions.fetchRequest());
    useFetchOnVisit(fetch);

    return (
      <BelowTopBar>
        <LeagueTable
          isScreen
          standings={standings}
          isFetching={isFetching}
          hasFailed={hasFailed}
          onRefresh={fetch}
          listRef={listRef}
        />
      </BelowTopBar>
    );
  },
);
