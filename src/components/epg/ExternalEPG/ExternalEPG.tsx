import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { PAGE_SIZES } from '@/api/pageSizes';
import { convertToDay } from '@/services/dates';
import { ExternalEPGActions } from '@/store/externalEPG/actions';
import { ExternalEPGSelectors } from '@/store/externalEPG/selectors';
import {
  ExternalEPGTabs,
  filterAndSort,
  getTabOfRange,
  getTabRange,
} from '@/store/externalEPG/tabs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { listStyles } from '../listStyles';
import { useNow } from '../useNow';
import { ExternalEPGHeader } from './ExternalEPGHeader';
import { ExternalEPGList } from './ExternalEPGList';

const rpp = PAGE_SIZES.externalEPG;

/** The schedule that is attached to a video, in three tabs. */
export function ExternalEPG({ epgId }: { epgId: ContentId }) {
  const dispatch = useAppDispatch();
  const guide = useAppSelector(ExternalEPGSelectors.getState);
  const items = useAppSelector(ExternalEPGSelectors.getData);
  const { fromTs, toTs, lastSeen } = guide;
  const now = useNow();
  // At midnight, each tab stands for another day.
  const today = convertToDay(now);
  // The details pane and the side panel share the slice, so both show the tab that it holds.
  const activeTab = getTabOfRange(fromTs, toTs, now);

  const showTab = (tab: ExternalEPGTabs) =>
    dispatch(ExternalEPGActions.fetchRequest({ ...getTabRange(tab), epgId, rpp }));

  const fetchNextPage = () =>
    dispatch(ExternalEPGActions.fetchNextPageRequest({ fromTs, toTs, lastSeen, epgId, rpp }));

  const hasRequested = useRef(false);
  // As a layout effect, it replaces what the slice held before that is painted.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a tab press sends its own request
  useLayoutEffect(() => {
    showTab(hasRequested.current ? activeTab : ExternalEPGTabs.TODAY);
    hasRequested.current = true;
  }, [epgId, today]);

  return (
    <View style={listStyles.fill}>
      <ExternalEPGHeader
        activeTab={activeTab}
        handleTabPress={tab => tab !== activeTab && showTab(tab)}
      />
      <ExternalEPGList
        activeTab={activeTab}
        now={now}
        data={filterAndSort(items, activeTab === ExternalEPGTabs.TODAY, fromTs, toTs)}
        isFetching={guide.isFetching}
        isFetchingNext={guide.isFetchingNext}
        canFetchMore={guide.canFetchMore}
        hasNextPageFailed={guide.hasNextPageFailed}
        onEndReached={fetchNextPage}
        retry={guide.error ? () => showTab(activeTab) : undefined}
      />
    </View>
  );
}
