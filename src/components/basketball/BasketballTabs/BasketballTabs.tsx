import { memo, useLayoutEffect } from 'react';
import { useRealm } from '@/components/contexts/RealmContext';
import { useSharedChannels } from '@/components/hooks/useSharedChannels';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { buildTabStyle, TabItem, Tabs } from '@/components/ui/Tabs';
import { TestIDs } from '@/config/testIDs';
import { BasketballGameInformationActions } from '@/store/basketballGameInfo/slice';
import { useAppDispatch } from '@/store/hooks';
import { pubnubChannels } from '@/store/realtime';
import { BasketballBoxScore } from '../BasketballBoxScore';
import { BasketballHighlights } from '../BasketballHighlights';
import { BasketballMatchUp } from '../BasketballMatchUp';
import { BasketballPlayByPlay } from '../BasketballPlayByPlay';
import { BasketballSchedule } from '../BasketballSchedule';
import type { GameTabProps } from '../gameTab';

interface Props extends GameTabProps {
  /** The host screen, from which a highlight opens. */
  componentId: string;
}

/** The game centre: five tabs about one game, kept up to date whichever of them is shown. */
export const BasketballTabs = memo(function BasketballTabs({
  componentId,
  gameId,
  withBackground,
}: Props) {
  const { theme } = useRealm();
  const dispatch = useAppDispatch();
  useSharedChannels(pubnubChannels.basketballMatchUpWithHandlers, gameId);
  // A layout effect, so that the previous game's score banner is never painted.
  useLayoutEffect(() => {
    dispatch(BasketballGameInformationActions.showGame({ id: gameId }));
  }, [dispatch, gameId]);

  const game = { gameId, withBackground };
  return (
    <Tabs key={gameId} styles={buildTabStyle(theme, StyleMetrics.GUTTER)}>
      <TabItem label="basketballMatchUpTab" testID={TestIDs.BASKETBALL_MATCHUP_TAB}>
        <BasketballMatchUp {...game} />
      </TabItem>
      <TabItem label="basketballBoxScoreTab" testID={TestIDs.BASKETBALL_BOXSTORE_TAB}>
        <BasketballBoxScore {...game} />
      </TabItem>
      <TabItem label="basketballPlayByPlayTab" testID={TestIDs.BASKETBALL_PLAYBYPLAY_TAB}>
        <BasketballPlayByPlay {...game} />
      </TabItem>
      <TabItem label="basketballScheduleTab" testID={TestIDs.BASKETBALL_SCHEDULE_TAB}>
        <BasketballSchedule withBackground={withBackground} />
      </TabItem>
      <TabItem label="basketballHighlightsTab" testID={TestIDs.BASKETBALL_HIGHLIGHTS_TAB}>
        <BasketballHighlights {...game} componentId={componentId} />
      </TabItem>
    </Tabs>
  );
});
