/*
 * Shows the events from the store as one list with a heading at the start of each group. Requests
 * go out on mount, on return after a long absence and on a pull to refresh, all through one
 * function. The answers arrive through the selectors, which also supply the loading flag and the
 * error.
 */
import { useRef, useState } from 'react';
import { useIsScreenVisible } from '@/components/hooks/useIsScreenVisible';
import { useOnMount } from '@/components/hooks/useOnMount';
import { LONG_ABSENCE, useOnReturn } from '@/components/hooks/useOnReturn';
import { useScrollToTop } from '@/components/hooks/useScrollToTop';
import { BelowTopBar } from '@/components/shell/BelowTopBar';
import { EnhancedFlatList, type ListHandle } from '@/components/shell/EnhancedFlatList';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LiveStatActions } from '@/store/liveStat/actions';
import { LiveStatSelectors } from '@/store/liveStat/selectors';
import type { ListedEvent } from '@/store/liveStat/types';
import { NO_LIVE_STATS } from '../noLiveStats';
import { EventRow } from './EventRow';
import { listStyles } from './styles';

/**
 * Compares an event with the one above it, so the headings are right only if past events come
 * last. For one coming and two past events the rows get 'upNext', 'pastFights' and nothing.
 */
function getHeading(event: ListedEvent, previous: ListedEvent | undefined) {
  if (event.past) return previous?.past ? undefined : 'pastFights';
  return previous ? undefined : 'upNext';
}

/** The events that have fight statistics. */
export const LiveStatEvents = withScreenWrapper(
  ({ componentId, tabIndex }: ScreenComponentProps<typeof Screens.LIVE_STAT_EVENTS>) => {
    const dispatch = useAppDispatch();
    // Kept in state so that every render uses the same selector instance.
    const [getAllEvents] = useState(LiveStatSelectors.makeGetAllEvents);
    const events = useAppSelector(state => getAllEvents(state));
    // Selected apart from the error, so that each subscription compares one plain value.
    const isFetching = useAppSelector(state => LiveStatSelectors.getState(state).isFetching);
    const hasFailed = useAppSelector(state => LiveStatSelectors.getState(state).error);
    // Shared by the scrolling hook and the list: the list fills it and the hook acts through it.
    const listRef = useRef<ListHandle>(null);
    useScrollToTop({ tabIndex, componentName: Screens.LIVE_STAT_EVENTS, listRef });

    const fetch = () => dispatch(LiveStatActions.fetchEventsRequest());
    useOnMount(fetch);
    // The visibility hook is called inside the options, which is allowed because this line runs in
    // every render. The mount request above covers the first visit.
    useOnReturn(fetch, {
      minAbsence: LONG_ABSENCE,
      isVisible: useIsScreenVisible(componentId),
    });

    // The row before the first is undefined, so the first row always gets a heading.
    return (
      <BelowTopBar>
        <EnhancedFlatList
          ref={listRef}
          data={events}
          keyExtractor={({ eventId }) => String(eventId)}
          renderItem={({ item, index }) => (
            <EventRow
              componentId={componentId}
              event={item}
              heading={getHeading(item, events[index - 1])}
            />
          )}
          isFetching={isFetching}
          onRefresh={fetch}
          noResults={{ ...NO_LIVE_STATS, hasFailed }}
          contentContainerStyle={listStyles.content}
        />
      </BelowTopBar>
    );
  },
);
