/*
 * Shows the plays of a game as a paged list under a period filter. The chosen period lives in the
 * outer component; the header reports a new choice, and the list is then built afresh for it. The
 * plays, paging and failure come from usePlays, and each play is matched to its team before it
 * becomes a row.
 */
import { type ComponentProps, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { BasketballPlayByPlayAction } from '@/api/basketball';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import { windowInsets } from '@/platform/window/insets';
import { getUniqueKeys } from '@/utils/getUniqueKeys';
import { type GameTabProps, useTabStyle } from '../gameTab';
import { type GameTeams, useGameTeams } from '../useGameTeams';
import { ALL_PERIODS, PeriodHeader } from './PeriodHeader';
import { PlayRow } from './PlayRow';
import { usePlays } from './usePlays';

const NO_RESULTS = {
  title: 'noResultsBasketballPlayByPlay',
  description: 'noResultsBasketballPlayByPlayDescription',
} as const;

const LIST_STYLE = { paddingBottom: windowInsets.current().bottom };

/**
 * Both teams need an id before any match is tried. Otherwise a play with no teamId would equal a
 * team whose id is undefined and be credited to it.
 */
const findTeam = ({ homeTeam, awayTeam }: GameTeams, id?: string) =>
  homeTeam.teamId && awayTeam.teamId
    ? [homeTeam, awayTeam].find(({ teamId }) => teamId === id)
    : undefined;

/** The feed may repeat a play. Repeats count from the oldest, so that a new play changes no key. */
const getKeys = (plays: readonly BasketballPlayByPlayAction[]) =>
  getUniqueKeys(plays.map(({ actionNumber }) => actionNumber).reverse()).reverse();

export function BasketballPlayByPlay({ gameId, withBackground }: GameTabProps) {
  const [period, setPeriod] = useState(ALL_PERIODS);
  // The key changes with the period, so a new choice remounts PlayList and its state starts over.
  return (
    <View style={useTabStyle(withBackground)}>
      <PlayList key={`playByPlay${period}`} gameId={gameId} period={period} onSelect={setPeriod} />
    </View>
  );
}

type ListProps = Pick<GameTabProps, 'gameId'> & ComponentProps<typeof PeriodHeader>;

function PlayList({ gameId, period, onSelect }: ListProps) {
  // The choice is a string but the hook takes a number: '3' becomes 3, and a falsy period is
  // passed as undefined.
  const { plays, paging, failure } = usePlays(gameId, period ? Number(period) : undefined);
  // Keys are looked up by index, so they must stay in the order of plays.
  const keys = useMemo(() => getKeys(plays), [plays]);
  const teams = useGameTeams();

  // Follows the spread of paging, so enableRefresh stays false whatever paging holds.
  return (
    <EnhancedFlatList
      data={plays}
      renderItem={({ item, index }) => (
        <PlayRow play={item} team={findTeam(teams, item.teamId)} isShaded={index % 2 === 0} />
      )}
      keyExtractor={(play, index) => keys[index] ?? String(play.actionNumber)}
      ListHeaderComponent={<PeriodHeader period={period} onSelect={onSelect} />}
      alwaysRenderListHeaderComponent
      isInPane
      contentContainerStyle={LIST_STYLE}
      {...paging}
      enableRefresh={false}
      noResults={{ ...NO_RESULTS, ...failure }}
    />
  );
}
