/*
 * Loads one golfer's scorecard and shows one round of it, with a selector for the other rounds.
 * The data is read from the store by tournament and player, and a single fetch callback serves the
 * first request, the return to the screen, the polling and the retry button. The chosen round is
 * local state, checked against the rounds of each new scorecard before it is used.
 */
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GolfRound } from '@/api/golf';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { usePolling } from '@/components/hooks/usePolling';
import { useRequest } from '@/components/hooks/useRequest';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { GOLF_COLORS, GolfLegends, GolfScorecard, GolfTotalCard } from '@/components/stats/golf';
import { useLabels } from '@/components/stats/useLabels';
import { ONE_MINUTE } from '@/services/dates';
import { isTablet } from '@/services/utilities';
import { GolfScorecardActions, GolfScorecardSelectors } from '@/store/golfScorecard/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hasFailed, isLoading } from '@/store/recordStatus';
import { Select } from './Select';

interface Props {
  tournamentExid: string;
  playerExid: string;
  /** Whether a channel keeps the scorecard current. */
  isLive: boolean;
}

/** The panel under the selected golfer's row. */
export const GolfScorecardContainer = memo(function GolfScorecardContainer({
  tournamentExid,
  playerExid,
  isLive,
}: Props) {
  const dispatch = useAppDispatch();
  const { golfScorecardRound } = useLabels(['golfScorecardRound']);
  const status = useAppSelector(GolfScorecardSelectors.getState);
  const scorecard = useAppSelector(state =>
    GolfScorecardSelectors.getScorecard(state, tournamentExid, playerExid),
  );
  // A position in the rounds array, not a round number. The first round is shown until the user
  // picks another.
  const [chosenIndex, setChosenIndex] = useState(0);

  // Its identity changes only with the tournament or the player, so hooks that depend on it are
  // not set off by every render.
  const fetch = useCallback(
    () => dispatch(GolfScorecardActions.fetch({ tournamentExid, playerExid })),
    [dispatch, tournamentExid, playerExid],
  );
  const isUnsent = useRequest(fetch);
  useOnReturn(fetch);
  // Polls once a minute only if no channel delivers updates.
  usePolling(fetch, ONE_MINUTE, !isLive);

  // If position 3 was chosen and an update holds three rounds, the first round is shown. The
  // choice itself is not overwritten, so position 3 returns as soon as a fourth round does.
  const rounds = scorecard?.rounds ?? [];
  // A live update can leave out the chosen round.
  const index = chosenIndex < rounds.length ? chosenIndex : 0;
  // Undefined while there are no rounds. The loader shows its loading state only in that case, so
  // a later fetch leaves the visible card in place.
  const round = rounds[index];
  // Labels both the options and the button. The options carry the array position as a string,
  // which the press handler turns back into a number.
  const getName = ({ roundNumber }: GolfRound) => `${golfScorecardRound.value} ${roundNumber}`;

  return (
    <View style={styles.panel}>
      <ContentLoader
        isLoading={!round && (isUnsent || isLoading(playerExid, scorecard, status))}
        data={round}
        noResults={{
          icon: 'NoStats',
          isSmall: true,
          hasFailed: hasFailed(playerExid, status),
          action: fetch,
          style: styles.empty,
        }}
      >
        {round && (
          <>
            <GolfScorecard
              holes={round.holes}
              inScore={round.inScore}
              outScore={round.outScore}
              renderLegends={false}
              renderTotal={false}
              RoundComponent={
                <Select
                  options={rounds.map((each, value) => ({
                    label: getName(each),
                    value: String(value),
                  }))}
                  value={String(index)}
                  textColor={GOLF_COLORS.blue}
                  onPress={value => setChosenIndex(Number(value))}
                >
                  {getName(round)}
                </Select>
              }
            />
            <View style={styles.footer}>
              <View style={styles.legends}>
                <GolfLegends />
              </View>
              <View style={styles.total}>
                <GolfTotalCard topText="TOTAL" bottomText={round.inScore + round.outScore} />
              </View>
            </View>
          </>
        )}
      </ContentLoader>
    </View>
  );
});

/**
 * The minimum height keeps the panel from collapsing while it loads or is empty. In the footer the
 * total takes a tenth of the width on tablets and a fifth elsewhere.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: 308,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: GOLF_COLORS.silver,
  },
  // The empty state's text is white.
  empty: { borderRadius: 6, backgroundColor: GOLF_COLORS.blue },
  footer: { flexDirection: 'row', marginTop: 10 },
  legends: { flex: isTablet ? 9 : 8 },
  total: { flex: isTablet ? 1 : 2, flexDirection: 'row' },
});
