/*
 * Renders a paged list of golfers, with a table header above it once there are rows and a divider
 * before the first golfer who missed the cut. The ids, their order and the fetch callbacks come
 * from useLeaderboard, and a row receives an id and the leaderboard's key rather than the golfer's
 * data. A press goes from the row to usePressPlayer, which changes the selection in the store and
 * later scrolls the list through the ref that the caller passed in.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { EnhancedFlatList, type ListHandle } from '@/components/shell/EnhancedFlatList';
import { GolfTableHeader, leaderboardFields, winProbabilityFields } from '@/components/stats/golf';
import { GolfScorecardActions, GolfScorecardSelectors } from '@/store/golfScorecard/slice';
import { useAppStore } from '@/store/hooks';
import { GolferRow, MissedCutDivider } from './GolferRow';
import { HEADER_HEIGHT, styles } from './styles';
import { useLeaderboard } from './useLeaderboard';

/**
 * Milliseconds between a press and the scroll that follows it.
 */
const SCROLL_DELAY = 300;
/** How far below the top of the table, header included, a pressed row comes to rest. */
const PRESSED_ROW_TOP = 50;
/** Otherwise the list would scroll along with a golfer who changes places. */
const KEEP_OFFSET = { disabled: true };

interface Props {
  tournamentExid?: string;
  winProbabilities?: boolean;
  isBottomTab?: boolean;
  listRef: RefObject<ListHandle | null>;
}

/** Opens or closes a golfer's scorecard, and then scrolls to his row. */
function usePressPlayer(listRef: Props['listRef'], ids: string[]) {
  const store = useAppStore();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a timer still pending at unmount would try to scroll a list that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollTo = useStableCallback((id: string) => {
    // Looked up when the timer fires, not at the press. An id that is not in the list gives -1 and
    // no scroll. For a row that is found, the offset is 34 - 50 = -16, so it rests 16 below the
    // list's top edge and, with the header's 34, 50 below the top of the table.
    const index = ids.indexOf(id);
    // This list adds `viewOffset` to the scroll position, where `FlatList` subtracts it.
    const viewOffset = HEADER_HEIGHT - PRESSED_ROW_TOP;
    if (index >= 0) listRef.current?.scrollToIndex({ index, viewOffset, animated: true });
  });

  return useStableCallback((id: string) => {
    // Read from the store at the moment of the press, so this hook needs no subscription and does
    // not re-render the list when the selection changes.
    const golfScorecardSelectedPlayerExid = GolfScorecardSelectors.getScorecardSelectedPlayerExid(
      store.getState(),
    );
    // Pressing the open golfer gives null, which closes his scorecard. Pressing another golfer
    // replaces the selection in one step.
    const selection = id === golfScorecardSelectedPlayerExid ? null : id;
    store.dispatch(GolfScorecardActions.setSelectedPlayerExid(selection));
    // The last press wins: presses at 0 and 200 ms lead to one scroll, at 500 ms, to the second
    // row.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scrollTo(id), SCROLL_DELAY);
  });
}

const getKey = (id: string) => id;

export function LeaderboardList({
  tournamentExid,
  winProbabilities = false,
  isBottomTab,
  listRef,
}: Props) {
  const {
    key,
    ids,
    paging,
    isFetching,
    isFetchingNext,
    error,
    firstMissedCutIndex,
    hasNextPageFailed,
    refresh,
    fetchNext,
  } = useLeaderboard(tournamentExid, winProbabilities);
  const fields = winProbabilities ? winProbabilityFields : leaderboardFields;
  const handlePressPlayer = usePressPlayer(listRef, ids);
  const hasPlayers = ids.length > 0;

  return (
    <View style={[styles.list, hasPlayers && styles.table]}>
      {hasPlayers && <GolfTableHeader fields={fields} containerStyle={styles.header} />}
      <EnhancedFlatList
        ref={listRef}
        testID={winProbabilities ? 'golfWinProbability' : 'golfLeaderboard'}
        data={ids}
        renderItem={({ item, index }) => (
          <>
            {index === firstMissedCutIndex && <MissedCutDivider />}
            <GolferRow
              leaderboardKey={key}
              playerExid={item}
              fields={fields}
              onPress={handlePressPlayer}
            />
          </>
        )}
        keyExtractor={getKey}
        isInPane
        isFetching={isFetching}
        canFetchMore={paging?.moreDataAvailable}
        isFetchingNext={isFetchingNext}
        hasNextPageFailed={hasNextPageFailed}
        onEndReached={fetchNext}
        ListFooterComponentStyle={hasNextPageFailed ? styles.pageError : undefined}
        onEndReachedThreshold={1}
        onRefresh={refresh}
        noResults={{ hasFailed: error }}
        maintainVisibleContentPosition={KEEP_OFFSET}
        contentContainerStyle={isBottomTab ? undefined : styles.aboveHomeIndicator}
      />
    </View>
  );
}
