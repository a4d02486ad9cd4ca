/*
 * Lists the live events of the store as a single bucket. The list asks for the first page or the
 * next one through its callbacks, these dispatch actions, and the selectors bring the new state
 * back as props.
 */
import { useDispatch, useSelector } from 'react-redux';
import { withScreenWrapper } from '../../components/ScreenWrapper';
import { SectionListPure } from '../../components/SectionList';
import { StyleMetrics } from '../../components/StyleMetrics';
import { Screens } from '../../config/screens';
import { LiveEventActions } from '../../store/liveEvent/actions';
import { LiveEventSelectors } from '../../store/liveEvent/selectors';

/**
 * Created once, so the list gets the same object on every render.
 */
const adConfig = { iuLevelFour: Screens.LIVE };
/**
 * The first request and the later ones share this size, so that page numbers keep counting in
 * equal steps.
 */
const rpp = StyleMetrics.RESULTS_PER_BUCKET;

/** The events that are on now. */
function LiveEvents({ componentId }: { componentId: string }) {
  const dispatch = useDispatch();
  const { error, isFetching, isFetchingNext, paging } = useSelector(LiveEventSelectors.getState);
  const bucket = useSelector(LiveEventSelectors.getBucket);

  // Without a known page the count starts from 0, so `fetchNext` asks for page 1; after page 1 it
  // asks for page 2.
  return (
    <SectionListPure
      componentId={componentId}
      buckets={[bucket]}
      fetch={() => dispatch(LiveEventActions.fetchRequest({ rpp }))}
      fetchNext={() =>
        dispatch(LiveEventActions.fetchNextPageRequest({ p: (paging.page ?? 0) + 1, rpp }))
      }
      isFetching={isFetching}
      isFetchingNext={isFetchingNext}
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
