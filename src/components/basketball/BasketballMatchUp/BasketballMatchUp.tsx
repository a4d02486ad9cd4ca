/*
 * Puts together the match-up tab of a game. It requests the data for the game id, selects the
 * match from the store and passes it to the period grid, the bars and the head-to-head list, with
 * the team details going to the grid alone. Progress and failure are read from the slice's own
 * state.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ContentLoader } from '@/components/shell/ContentLoader';
import {
  BasketballMatchUpActions,
  BasketballMatchUpSelectors,
} from '@/store/basketballMatchUp/slice';
import { useAppSelector } from '@/store/hooks';
import { LiveScoreBanner } from '../BasketballScoreBanner';
import { type GameTabProps, useGameRequest, useTabStyle } from '../gameTab';
import { useGameTeams } from '../useGameTeams';
import { MatchUpBars } from './MatchUpBars';
import { MatchUpHeadToHead } from './MatchUpHeadToHead';
import { PeriodStatGrid } from './PeriodStatGrid';
import { styles } from './styles';

export function BasketballMatchUp({ gameId, withBackground }: GameTabProps) {
  const { fetch, isUnsent } = useGameRequest(BasketballMatchUpActions, gameId);

  // React calls the factory once, on the first render, so this component keeps one selector for
  // its lifetime. A selector made anew on each render could carry nothing over from the last.
  const [getMatchUp] = useState(BasketballMatchUpSelectors.makeGetBasketballMatchUpById);
  const match = useAppSelector(state => getMatchUp(state, gameId));
  const { isFetching, error } = useAppSelector(BasketballMatchUpSelectors.getState);
  const teams = useGameTeams();
  const tabStyle = useTabStyle(withBackground);

  // An unsent request also counts as loading, so the empty state need not appear before the fetch
  // begins. Retry is offered only after an error.
  return (
    <View style={tabStyle}>
      <ContentLoader
        isLoading={isUnsent || isFetching}
        data={match}
        noResults={{
          title: 'noResultsBasketballMatchUp',
          description: 'noResultsBasketballMatchUpDescription',
          hasFailed: error,
          action: error ? fetch : undefined,
        }}
      >
        <ScrollView
          tabIndex={0}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <LiveScoreBanner />
          <PeriodStatGrid gameInfo={teams} match={match} style={styles.panel} />
          <MatchUpBars data={match} />
          <MatchUpHeadToHead data={match} />
        </ScrollView>
      </ContentLoader>
    </View>
  );
}
