/*
 * Shows the box score tab of a basketball game. The outer component requests the data and decides
 * whether there is enough to show; the inner one holds the choice of team and passes the matching
 * side to the table.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { ButtonChoiceList } from '@/components/stats';
import {
  BasketballBoxScoreActions,
  BasketballBoxScoreSelectors,
} from '@/store/basketballBoxScore/slice';
import { useAppSelector } from '@/store/hooks';
import { LiveScoreBanner } from '../BasketballScoreBanner';
import { type GameTabProps, useGameRequest, useTabStyle } from '../gameTab';
import { useGameTeams } from '../useGameTeams';
import { BoxScoreTable } from './BoxScoreTable';
import { buildStyles } from './styles';

export function BasketballBoxScore({ gameId, withBackground }: GameTabProps) {
  const { getBasketballBoxScoreById, getState } = BasketballBoxScoreSelectors;
  const { isLoading, failure } = useGameRequest(
    BasketballBoxScoreActions.fetchById,
    getState,
    gameId,
  );
  const hasBoxScore = useAppSelector(state => Boolean(getBasketballBoxScoreById(state, gameId)));
  const { homeTeam, awayTeam } = useGameTeams();
  // Both codes are needed, because the choice between the teams is made by comparing them.
  const canShow = hasBoxScore && Boolean(homeTeam.tricode && awayTeam.tricode);
  const tabStyle = useTabStyle(withBackground);

  // The loader counts as loading only while nothing can be shown, so a refresh leaves the table in
  // place. `failure` is spread last, so its texts replace the general ones.
  return (
    <View style={tabStyle}>
      <ContentLoader
        isLoading={isLoading && !canShow}
        data={canShow}
        noResults={{
          title: 'noResultsBasketballBoxScore',
          description: 'noResultsBasketballBoxScoreDescription',
          ...failure,
        }}
      >
        {/* The key resets the choice when the home team changes. */}
        <TeamBoxScore key={homeTeam.tricode} gameId={gameId} />
      </ContentLoader>
    </View>
  );
}

function TeamBoxScore({ gameId }: Pick<GameTabProps, 'gameId'>) {
  const { theme } = useRealm();
  const { homeTeam, awayTeam } = useGameTeams();
  // The initial value is read on mount only, which is why the parent mounts this component anew
  // for another home team.
  const [chosen, setChosen] = useState(homeTeam.tricode ?? '');
  // With home AAA and away BBB, choosing BBB gives `awayTeam`, as does any code other than AAA.
  const side = chosen === homeTeam.tricode ? 'homeTeam' : 'awayTeam';
  // Drops a team without a name or code; the buttons appear only if both teams remain.
  const choices = [homeTeam, awayTeam].flatMap(({ name, tricode }) =>
    name && tricode ? { label: name, value: tricode } : [],
  );

  return (
    <>
      <View style={buildStyles(theme).top}>
        <LiveScoreBanner />
        {choices.length === 2 && (
          <ButtonChoiceList
            choices={choices}
            selectedId={chosen}
            onSelect={setChosen}
            font={theme.fonts.primaryName}
            fontSizeMultiplier={1.3}
          />
        )}
      </View>
      <BoxScoreTable key={chosen} gameId={gameId} side={side} />
    </>
  );
}
