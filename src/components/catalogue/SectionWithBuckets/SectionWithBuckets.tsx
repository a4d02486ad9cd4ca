import { useCallback, useMemo } from 'react';
import type { PagingInfo } from '@/api/contentModel';
import { SECTION_DEFAULTS } from '@/api/sectionDefaults';
import { useRealm } from '@/components/contexts/RealmContext';
import { trackCarouselPagination } from '@/navigation';
import { ContentActions } from '@/store/content/actions';
import { getFirstPageRequest } from '@/store/content/sectionRequest';
import { ContentSelectors } from '@/store/content/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import {
  type NextPage,
  SectionWithBucketsPure,
  type SectionWithBucketsPureProps,
} from './SectionWithBucketsPure';

type FromTheCaller =
  | 'section'
  | 'componentId'
  | 'componentName'
  | 'tabIndex'
  | 'isSchedule'
  | 'showHero'
  | 'enableRefresh'
  | 'contentContainerStyle'
  | 'noResults';

interface Props extends Pick<SectionWithBucketsPureProps, FromTheCaller> {
  endpoint?: string;
}

const ANCHORS_PER_PAGE = 20;

/** The page of a section of the catalogue. */
export function SectionWithBuckets({ endpoint, ...page }: Props) {
  const { section } = page;
  const store = useAppStore();
  const getBuckets = useMemo(ContentSelectors.makeGetSectionBucketsDenormalized, []);
  const buckets = useAppSelector(state => getBuckets(state, section, true));
  const { bucketShortcuts, error, heroes, isFetching, isFetchingNext, sectionHasBackgroundVideo } =
    useAppSelector(state => ContentSelectors.getSection(state, section));
  const canSectionFetchMore = useAppSelector(state =>
    ContentSelectors.getSectionCanPaginate(state, section),
  );

  return (
    <SectionWithBucketsPure
      {...page}
      {...useRequests(section, endpoint)}
      buckets={buckets}
      bucketShortcuts={bucketShortcuts}
      heroes={heroes}
      hasBackgroundVideo={sectionHasBackgroundVideo}
      canSectionFetchMore={canSectionFetchMore}
      canBucketFetchMore={useCallback(
        bucketId => ContentSelectors.getBucketCanPaginate(store.getState(), bucketId),
        [store],
      )}
      isFetching={isFetching}
      isFetchingNext={isFetchingNext}
      noResults={{ ...page.noResults, hasFailed: error }}
    />
  );
}

function useRequests(section: string, endpoint?: string) {
  const dispatch = useAppDispatch();
  const { geoBlockedContentDisplayMode } = useRealm();
  return useMemo(() => {
    const firstPage = getFirstPageRequest(
      { section, endpoint, layout: 'rows' },
      { geoBlockedContentDisplayMode },
    );
    const { sectionProps } = firstPage;
    return {
      fetch: () => dispatch(ContentActions.fetchContentRequest(firstPage)),

      fetchNext({ bucketId, lastSeen, rpp }: NextPage) {
        const { bucketPerPage, resultPerPage } = SECTION_DEFAULTS.rows;
        trackCarouselPagination({ section, bucketId, resultPerPage, bucketPerPage });
        dispatch(
          ContentActions.fetchContentNextPageRequest({
            ...firstPage,
            bucketId,
            sectionProps: { ...sectionProps, resultPerPage: rpp ?? resultPerPage, lastSeen },
          }),
        );
      },

      fetchMoreAnchors: (lastSeen: PagingInfo['lastSeen']) =>
        dispatch(
          ContentActions.fetchContentBucketShortcutsRequest({
            section,
            sectionProps: { lastSeen, resultPerPage: ANCHORS_PER_PAGE },
          }),
        ),
    };
  }, [dispatch, section, endpoint, geoBlockedContentDisplayMode]);
}
