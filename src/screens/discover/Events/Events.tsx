import { useState } from 'react';
import type { ContentId, ContentItem } from '@/api/contentModel';
import { PAGE_SIZES } from '@/api/pageSizes';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import { useOnMount } from '@/components/hooks/useOnMount';
import { CATALOGUE_ABSENCE, useOnReturn } from '@/components/hooks/useOnReturn';
import { useScrollToTop } from '@/components/hooks/useScrollToTop';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';
import { dates } from '@/platform/dates';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UpcomingActions, UpcomingSelectors } from '@/store/upcoming/slice';
import { toggle } from '@/utils/toggle';
import { ItemEvent } from './ItemEvent';
import { ItemEventFeatured } from './ItemEventFeatured';
import { listStyles } from './styles';

type Props = ScreenComponentProps<typeof Screens.EVENTS>;

/** The upcoming events: the next one featured, the others grouped by week. */
export const Events = withScreenWrapper(
  ({ componentId, tabIndex, tabIconName = 'Schedule' }: Props) => {
    const { contentList, error, fetch, ...paging } = useUpcomingEvents();
    const [events, withBoundary] = useItemBoundaries(contentList, 'Event');
    const listRef = useScrollToTop({ tabIndex, componentName: Screens.EVENTS });

    // The list recycles its rows, so they cannot hold this state themselves.
    const [unfolded, setUnfolded] = useState<ContentId[]>([]);
    const toggleUnfolded = useStableCallback(({ id }: ContentItem) =>
      setUnfolded(ids => toggle(ids, id)),
    );
    const open = useStableCallback(({ id, type }: ContentItem) =>
      navigateToVideoIfHasAccess(componentId, { id, type }),
    );

    const renderEvent = ({ item, index }: { item: ContentItem; index: number }) =>
      withBoundary(
        item,
        index === 0 ? (
          <ItemEventFeatured event={item} onPress={open} />
        ) : (
          <ItemEvent
            componentId={componentId}
            event={item}
            heading={getHeading(events, index)}
            isUnfolded={unfolded.includes(item.id)}
            onPress={open}
            onToggle={toggleUnfolded}
          />
        ),
      );

    return (
      <EnhancedFlatList
        ref={listRef}
        data={events}
        keyExtractor={({ id }) => String(id)}
        getItemType={(_, index) => (index === 0 ? 'featured' : 'row')}
        renderItem={renderEvent}
        {...paging}
        onRefresh={fetch}
        noResults={{ icon: tabIconName, hasFailed: error }}
        contentContainerStyle={listStyles.content}
        testID={TestIDs.SCROLLABLE_LIST}
      />
    );
  },
);

function useUpcomingEvents() {
  const dispatch = useAppDispatch();
  const { bucketId, contentList, error, isFetching, isFetchingNext, hasNextPageFailed, paging } =
    useAppSelector(UpcomingSelectors.makeGetEventsState());

  const fetch = () => dispatch(UpcomingActions.fetchRequest({ displayGeoblockedLive: true }));
  useOnMount(fetch);
  // With all pages loaded so far, so that the user keeps the place in the list.
  const rpp = Math.max(PAGE_SIZES.upcoming, contentList.length);
  const fetchAgain = () =>
    dispatch(UpcomingActions.fetchRequest({ displayGeoblockedLive: true, rpp }));
  useOnReturn(fetchAgain, CATALOGUE_ABSENCE);

  function fetchNext() {
    const p = (paging.page ?? 0) + 1;
    dispatch(UpcomingActions.fetchNextPageRequest({ bucketId, p, displayGeoblockedLive: true }));
  }

  return {
    contentList,
    error,
    fetch,
    // The slice sets this flag for a next page too.
    isFetching: isFetching && !isFetchingNext,
    isFetchingNext,
    hasNextPageFailed,
    canFetchMore: paging.moreDataAvailable,
    onEndReached: fetchNext,
  };
}

function getGroup({ startDate }: ContentItem) {
  const isThisWeek = startDate && dates.startOfWeek(startDate) === dates.startOfWeek(Date.now());
  return isThisWeek ? 'liveThisWeek' : 'later';
}

/** The label above a row that starts a group. The first event is featured and is in no group. */
export function getHeading(events: readonly ContentItem[], index: number) {
  const [previous, event] = [events[index - 1], events[index]];
  if (!previous || !event) return undefined;
  const group = getGroup(event);
  return index === 1 || group !== getGroup(previous) ? group : undefined;
}
