/*
 * Shows one event by joining the store, the requests and the selected card. The first request is
 * sent through useRequest, and later ones go out as refreshes, on return to the screen and on a
 * timer. Their results come back through the event selector, not through the calls. ContentLoader
 * stands between that data and the list, whose header holds the featured fight, the heading and
 * the tabs.
 */
import { useCallback, useState } from 'react';
import { useRealm } from '@/components/contexts/RealmContext';
import { LIST_ABSENCE, useOnReturn } from '@/components/hooks/useOnReturn';
import { usePolling } from '@/components/hooks/usePolling';
import { useRequest } from '@/components/hooks/useRequest';
import { BelowTopBar } from '@/components/shell/BelowTopBar';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { ONE_MINUTE } from '@/services/dates';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LiveStatActions } from '@/store/liveStat/actions';
import { LiveStatSelectors } from '@/store/liveStat/selectors';
import { NO_LIVE_STATS } from '../noLiveStats';
import { CardTabs, useCardTabs } from './CardTabs';
import { LiveEventFeatured } from './LiveEventFeatured';
import { LiveEventList } from './LiveEventList';
import { buildStyles } from './styles';

/** One event: its featured fight, and the fights of each card. */
export const LiveStatEvent = withScreenWrapper(
  ({ componentId, eventId }: ScreenComponentProps<typeof Screens.LIVE_STAT_EVENT>) => {
    const styles = buildStyles(useRealm().theme);
    const dispatch = useAppDispatch();
    // The factory is passed uncalled so that React runs it once and the selector survives every
    // render of this screen.
    const [getEvent] = useState(LiveStatSelectors.makeGetEventById);
    const { fights, featuredFight, venue, isFetching, error } = useAppSelector(state =>
      getEvent(state, eventId),
    );
    // Holds the selected card for both the tabs, which change it, and the list, which shows its
    // fights.
    const { eventFightTypes, currentTabIndex, selectTab } = useCardTabs(eventId);

    // Memoised so that useRequest sees the same function until the event changes. It also serves
    // as the action offered when there are no results.
    const fetch = useCallback(
      () => dispatch(LiveStatActions.fetchEventRequest(eventId)),
      [dispatch, eventId],
    );
    // Joined with isFetching below, so the loader counts as loading before the store has recorded
    // the request.
    const isUnsent = useRequest(fetch);
    // A different action from the first request, shared by the return and the polling. The polling
    // interval follows the featured fight: one minute while it is live, and LIST_ABSENCE
    // otherwise, also when there is no featured fight.
    const refresh = () => dispatch(LiveStatActions.refreshEventRequest(eventId));
    // A fight that was live may have ended, or the next one begun, while its screen was open.
    useOnReturn(refresh, 0);
    // No message announces the next fight, so the event is also requested while none is live.
    usePolling(refresh, featuredFight?.live ? ONE_MINUTE : LIST_ABSENCE);

    // The tab is looked up with optional chaining because the index starts at 0 even when the list
    // of cards is still empty.
    return (
      <BelowTopBar>
        <ContentLoader
          data={fights}
          isLoading={isUnsent || Boolean(isFetching)}
          noResults={{ ...NO_LIVE_STATS, hasFailed: error, action: fetch }}
        >
          <LiveEventList
            componentId={componentId}
            eventId={eventId}
            tab={eventFightTypes[currentTabIndex]?.card}
          >
            {featuredFight && (
              <LiveEventFeatured
                componentId={componentId}
                eventId={eventId}
                fight={featuredFight}
                venue={venue}
              />
            )}
            <VLKText accessibilityRole="header" style={styles.heading}>
              {getLabel('fightCardHeading').toUpperCase()}
            </VLKText>
            <CardTabs tabs={eventFightTypes} selectedIndex={currentTabIndex} onSelect={selectTab} />
          </LiveEventList>
        </ContentLoader>
      </BelowTopBar>
    );
  },
);
