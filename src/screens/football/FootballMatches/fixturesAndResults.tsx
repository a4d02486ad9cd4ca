/*
 * Renders the two match lists from their own parts of the store. A list reads its paging state and
 * its data through selectors, and `usePaging` turns that state and the matching actions into list
 * props. Requests go out as dispatched actions, and their outcome comes back through the selectors
 * on a later render, so nothing here waits for a response.
 */
import type { Ref } from 'react';
import type { FootballFixture } from '@/api/football';
import { PAGE_SIZES } from '@/api/pageSizes';
import { FixtureCard, FixtureFeaturedCard, ResultsCard } from '@/components/football/cards';
import { useFetchOnVisit } from '@/components/hooks/useFetchOnVisit';
import { useHideSpoilers } from '@/components/hooks/useHideSpoilers';
import { EnhancedFlatList, type ListHandle } from '@/components/shell/EnhancedFlatList';
import { FootballFixtureActions, FootballFixtureSelectors } from '@/store/footballFixture/slice';
import { FootballResultActions, FootballResultSelectors } from '@/store/footballResult/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PagedMatches } from '@/store/pagedMatches/slice';
import { styles } from './styles';

interface Props {
  listRef: Ref<ListHandle>;
  onPress: (matchId: string) => void;
}

/**
 * The strict comparison makes a missing `upNext` count as not featured.
 */
const isFootballFixtureMatchUpNext = ({ upNext }: FootballFixture) => upNext === true;

export function Fixtures({ listRef, onPress }: Props) {
  // The hooks inside the JSX below run on every render and in a fixed order, so they must not move
  // behind a condition or into `renderItem`.
  const state = useAppSelector(FootballFixtureSelectors.getState);
  return (
    <EnhancedFlatList
      {...usePaging(state, FootballFixtureActions, PAGE_SIZES.fixtures)}
      ref={listRef}
      data={useAppSelector(FootballFixtureSelectors.getData)}
      getItemType={item => (isFootballFixtureMatchUpNext(item) ? 'featured' : 'compact')}
      renderItem={({ item }) => {
        // This has to use the same test as `getItemType`, so that items of one type are drawn by
        // the same component.
        const Card = isFootballFixtureMatchUpNext(item) ? FixtureFeaturedCard : FixtureCard;
        return <Card fixture={item} onPress={onPress} />;
      }}
      noResults={{
        title: 'noResultsFixturesTitle',
        description: 'noResultsFixturesDescription',
        icon: 'NoFixtures',
        hasFailed: state.error,
      }}
    />
  );
}

export function Results({ listRef, onPress }: Props) {
  const state = useAppSelector(FootballResultSelectors.getState);
  // Read once for the whole list and handed to the cards as a plain prop.
  const hideSpoilers = useHideSpoilers();
  return (
    <EnhancedFlatList
      {...usePaging(state, FootballResultActions, PAGE_SIZES.results)}
      ref={listRef}
      data={useAppSelector(FootballResultSelectors.getData)}
      renderItem={({ item }) => (
        <ResultsCard
          matchId={item.matchId}
          homeTeam={item.homeTeam}
          awayTeam={item.awayTeam}
          homeTeamScore={item.homeTeamScore}
          awayTeamScore={item.awayTeamScore}
          kickOffDate={item.kickOffDate}
          partitionClubSide={item.partitionClubSide}
          competitionLogo={item.competition?.horizontalImage}
          competitionName={item.competition?.name}
          highlights={item.linkedToVods}
          hideSpoilers={hideSpoilers}
          onPress={onPress}
        />
      )}
      noResults={{
        title: 'noResultsResultsTitle',
        description: 'noResultsResultsDescription',
        icon: 'NoFixtures',
        hasFailed: state.error,
      }}
    />
  );
}

/** Requests the first page on mount, and returns the list's props for refreshing and paging. */
function usePaging(
  state: PagedMatches<unknown>,
  actions: typeof FootballFixtureActions | typeof FootballResultActions,
  rpp: number,
) {
  // Both match lists store their paging in this shape, which is why one hook can serve them with
  // different actions.
  const { ids, isFetching, isFetchingNext, hasNextPageFailed, canFetchMore, lastSeen } = state;
  const dispatch = useAppDispatch();
  // Asks for a single page and also serves as the refresh, so pulling down requests `rpp` matches
  // however many are loaded. The variant below differs in that: with an `rpp` of 20 and 50 loaded
  // ids it asks for 50, and with none loaded for 20.
  const fetch = () => dispatch(actions.fetchRequest({ rpp }));
  // With all pages loaded so far, so that the user keeps the place in the list.
  const fetchAgain = () => dispatch(actions.fetchRequest({ rpp: Math.max(rpp, ids.length) }));
  useFetchOnVisit(fetch, fetchAgain);

  // Both lists spread this first, so a prop that they write after the spread would win over one of
  // the same name here.
  return {
    isFetching,
    isFetchingNext,
    hasNextPageFailed,
    onRefresh: fetch,
    canFetchMore,
    // The closure is made anew on each render, so it sends the `lastSeen` of the state that was
    // last rendered.
    onEndReached: () => dispatch(actions.fetchNextPageRequest({ rpp, lastSeen })),
    onEndReachedThreshold: 0.5,
    // Keys must be unique, so a match may occur just once in a list's data.
    keyExtractor: ({ matchId }: { matchId: string }) => matchId,
    contentContainerStyle: styles.list,
  };
}
