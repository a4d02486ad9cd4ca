import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BasketballScheduleGame, BasketballTeamInfo } from '@/api/basketball';
import { useRealm } from '@/components/contexts/RealmContext';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { usePolling } from '@/components/hooks/usePolling';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import { STATS_UI_COLORS } from '@/components/stats/colors';
import { ScoreBannerTeam } from '@/components/stats/ScoreBanner';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { dates } from '@/platform/dates';
import { windowInsets } from '@/platform/window/insets';
import { format, ONE_MINUTE } from '@/services/dates';
import {
  BasketballScheduleActions,
  BasketballScheduleSelector,
} from '@/store/basketballSchedule/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useTabStyle } from './gameTab';

const NO_GAMES = {
  title: 'noResultsBasketballSchedule',
  description: 'noResultsBasketballScheduleDescription',
  icon: 'NoFixtures',
} as const;

const getKey = ({ homeTeam, awayTeam }: BasketballScheduleGame) =>
  `${homeTeam.teamId}_${awayTeam.teamId}`;

/** The scores of today's games. No channel updates them, so they are requested every minute. */
export function BasketballSchedule({ withBackground }: { withBackground?: boolean }) {
  const styles = buildStyles(useRealm().theme);
  const tabStyle = useTabStyle(withBackground);
  const dispatch = useAppDispatch();
  const [now, setNow] = useState(Date.now);
  useOnReturn(() => setNow(Date.now()));
  const gameDate = dates.format(now, format.ACTION_SHEET_DATE_PICKER);
  const day = useAppSelector(state => BasketballScheduleSelector.getGameDay(state, gameDate));

  const fetch = () => dispatch(BasketballScheduleActions.fetch({ gameDate }));
  const fetchIfOutdated = useStableCallback(() => {
    if (!day?.isFetching && now - (day?.fetchedAt ?? 0) > ONE_MINUTE) fetch();
  });
  // A layout effect, so that outdated scores are not painted first.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a return can begin another day
  useLayoutEffect(fetchIfOutdated, [fetchIfOutdated, now]);
  usePolling(() => dispatch(BasketballScheduleActions.refresh({ gameDate })), ONE_MINUTE);

  return (
    <View style={tabStyle}>
      <ContentLoader
        isLoading={day?.isFetching ?? true}
        data={day?.data}
        noResults={{ ...NO_GAMES, hasFailed: day?.error, action: day?.error ? fetch : undefined }}
      >
        <EnhancedFlatList
          data={day?.data ?? []}
          keyExtractor={getKey}
          renderItem={({ item }) => <BasketballScheduleItem {...item} />}
          ListHeaderComponent={
            <VLKText role="heading" style={styles.date}>
              {dates.format(now, format.US_DATE_SELECTOR_TIME)}
            </VLKText>
          }
          enableRefresh={false}
          contentContainerStyle={layout.list}
        />
      </ContentLoader>
    </View>
  );
}

const describe = ({ tricode, score }: BasketballTeamInfo) => `${tricode ?? ''} ${score ?? ''}`;

function BasketballScheduleItem({ homeTeam, awayTeam, status }: BasketballScheduleGame) {
  const { theme } = useRealm();
  const styles = buildStyles(theme);
  // The slot stays without its team, which keeps the score centred.
  const renderTeam = ({ tricode, logo }: BasketballTeamInfo, reverse: boolean) => (
    <View style={layout.team}>
      {!!tricode && !!logo && (
        <ScoreBannerTeam
          team={tricode}
          logo={logo}
          reverse={reverse}
          font={theme.fonts.secondaryName}
          imageSize={36}
          fontSizeMultiplier={1.25}
        />
      )}
    </View>
  );

  return (
    <View
      accessible
      aria-label={`${describe(homeTeam)}, ${describe(awayTeam)}, ${status}`}
      style={layout.card}
    >
      {renderTeam(homeTeam, true)}
      <View style={layout.middle}>
        <View style={layout.score}>
          <VLKText style={styles.score}>{homeTeam.score}</VLKText>
          <VLKText style={styles.score}>{' - '}</VLKText>
          <VLKText style={styles.score}>{awayTeam.score}</VLKText>
        </View>
        <VLKText numberOfLines={1} style={styles.status}>
          {status}
        </VLKText>
      </View>
      {renderTeam(awayTeam, false)}
    </View>
  );
}

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, PADDING, WHITE_COLOR } = StyleMetrics;

const layout = StyleSheet.create({
  list: { paddingHorizontal: PADDING, paddingBottom: GUTTER + windowInsets.current().bottom },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: GUTTER_X_SMALL,
    paddingVertical: GUTTER_SMALL,
    paddingHorizontal: GUTTER_X_SMALL,
    borderRadius: 8,
    backgroundColor: STATS_UI_COLORS.lightGrey,
  },
  // Wide enough for a code of three letters, also on a narrow phone.
  team: { flex: 1, minWidth: 80, flexDirection: 'row' },
  middle: { flexShrink: 1, width: 124, alignItems: 'center' },
  // Separate texts, so that each score stays beside its team in a right-to-left layout.
  score: { flexDirection: 'row' },
});

const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    date: {
      paddingVertical: GUTTER_SMALL,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
    },
    score: {
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
      fontVariant: ['tabular-nums'],
    },
    status: {
      color: StyleMetrics.GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
  }),
);
