/*
 * Shows the league table of the competition that the match belongs to.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FootballStandingSelectors } from '@/store/footballStanding/selectors';
import { useAppSelector } from '@/store/hooks';
import { LeagueTable } from '../LeagueTable';
import { styles } from './styles';
import type { MatchTabProps } from './types';

export function LeagueTableTab({ data }: MatchTabProps) {
  // The selector is keyed by this competition id, not by the match, and receives undefined while
  // either is missing.
  const competitionId = data?.matchData.competition?.competitionRef?.id;
  // Created once per mounted tab, not on each render.
  const [getStandings] = useState(FootballStandingSelectors.makeGetStandingsByMatchId);
  const standings = useAppSelector(state => getStandings(state, competitionId));
  return (
    <View style={styles.inset}>
      <LeagueTable standings={standings} showRoundLabel />
    </View>
  );
}
