import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { SectionListPure } from '@/components/catalogue/SectionList';
import { CATALOGUE_ABSENCE, useOnReturn } from '@/components/hooks/useOnReturn';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LiveEventActions } from '@/store/liveEvent/actions';
import { LiveEventSelectors } from '@/store/liveEvent/selectors';

const adConfig = { iuLevelFour: Screens.LIVE };
const rpp = SECTION_DEFAULTS.grid.resultPerPage;

/** The events that are live now. */
function LiveEvents({ componentId }: ScreenComponentProps<typeof Screens.LIVE>) {
  const dispatch = useAppDispatch();
  const bucket = useAppSelector(LiveEventSelectors.getBucket);
  const { contentList, error, isFetching, paging } = bucket;
  const fetch = () => dispatch(LiveEventActions.fetchRequest({ rpp }));
  // With all pages loaded so far, so that the user keeps the place in the list.
  const fetchAgain = () =>
    dispatch(LiveEventActions.fetchRequest({ rpp: Math.max(rpp, contentList.length) }));
  useOnReturn(fetchAgain, CATALOGUE_ABSENCE);

  return (
    <SectionListPure
      componentId={componentId}
      buckets={[bucket]}
      fetch={fetch}
      fetchNext={() =>
        dispatch(LiveEventActions.fetchNextPageRequest({ p: (paging.page ?? 0) + 1, rpp }))
      }
      isFetching={isFetching}
      enableRefresh
      adConfig={adConfig}
      noResults={{
        title: 'noResultsLive',
        description: 'noResultsLiveDescription',
        icon: 'TV',
        hasFailed: error,
      }}
    />
  );
}

export const Live = withScreenWrapper(LiveEvents);
