import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import type { BasketballScheduleGame } from '@/api/basketball';
import { useRealm } from '@/components/contexts/RealmContext';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import { VLKText } from '@/components/ui/VLKText';
import { dates } from '@/platform/dates';
import { format, ONE_MINUTE } from '@/services/dates';
import {
  BasketballScheduleActions,
  BasketballScheduleSelector,
} from '@/store/basketballSchedule/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useTabStyle } from '../gameTab';
import { BasketballScheduleItem } from './BasketballScheduleItem';
import { buildStyles, layout } from './styles';

const NO_GAMES = {
  title: 'noResultsBasketballSchedule',
  description: 'noResultsBasketballScheduleDescription',
  icon: 'NoFixtures',
} as const;

const getKey = ({ homeTeam, awayTeam }: BasketballScheduleGame) =>
  `${homeTeam.teamId}_${awayTeam.teamId}`;

/** The scores of today's games. No channel updates them, so a later visit fetches them again. */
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
