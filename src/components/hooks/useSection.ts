import { useMemo } from 'react';
import type { BucketShortcuts } from '@/api/content';
import type { ContentBucket, HeroData, PagingInfo } from '@/api/contentModel';
import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentActions } from '@/store/content/actions';
import { getFirstPageRequest, type SectionQuery } from '@/store/content/sectionRequest';
import { ContentSelectors } from '@/store/content/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ListStatus } from '@/store/paging';
import { CATALOGUE_ABSENCE, useOnReturn } from './useOnReturn';
import { useStableCallback } from './useStableCallback';

export interface NextPage {
  /** Without a bucket id, the next page of the section is requested. */
  bucketId?: string;
  lastSeen?: PagingInfo['lastSeen'];
  /** Overrides the number of items per bucket. */
  rpp?: number;
}

/** A screen whose buckets are not a section of the content slice builds this itself. */
export interface SectionData {
  buckets: ContentBucket[];
  bucketShortcuts?: BucketShortcuts & Partial<ListStatus>;
  heroes?: HeroData[];
  /** The first channel of the section's guide plays above the list. */
  hasBackgroundVideo?: boolean;
  canSectionFetchMore?: boolean;
  isFetching?: boolean;
  isFetchingNext?: boolean;
  hasFailed?: boolean;
  hasNextPageFailed?: boolean;
  fetch: () => void;
  fetchNext: (page: NextPage) => void;
  fetchMoreAnchors?: (lastSeen: PagingInfo['lastSeen']) => void;
}

/**
 * Returns a section's data and stable functions that request its pages. By itself it only refreshes
 * the section when the user returns after a long time.
 */
export function useSection(query: SectionQuery): SectionData {
  const { section, layout } = query;
  const dispatch = useAppDispatch();
  const firstPage = getFirstPageRequest(query, useRealm());

  // The selector compares with its last result, so each section on screen needs its own instance.
  const getBuckets = useMemo(ContentSelectors.makeGetSectionBucketsDenormalized, []);
  const buckets = useAppSelector(state => getBuckets(state, section, layout === 'rows'));
  const stored = useAppSelector(state => ContentSelectors.getSection(state, section));

  const fetch = useStableCallback(() => dispatch(ContentActions.fetchContentRequest(firstPage)));

  useOnReturn(
    () => dispatch(ContentActions.fetchContentRequest({ ...firstPage, keepsPages: true })),
    CATALOGUE_ABSENCE,
  );

  const fetchNext = useStableCallback(({ bucketId, lastSeen, rpp }: NextPage) => {
    const resultPerPage = rpp ?? firstPage.sectionProps.resultPerPage;
    const sectionProps = { ...firstPage.sectionProps, resultPerPage, lastSeen };
    dispatch(ContentActions.fetchContentNextPageRequest({ ...firstPage, bucketId, sectionProps }));
  });

  const fetchMoreAnchors = useStableCallback((lastSeen: PagingInfo['lastSeen']) => {
    const sectionProps = { ...SECTION_DEFAULTS.shortcuts, lastSeen };
    dispatch(ContentActions.fetchContentBucketShortcutsRequest({ section, sectionProps }));
  });

  return {
    buckets,
    bucketShortcuts: stored.bucketShortcuts,
    heroes: stored.heroes,
    hasBackgroundVideo: stored.sectionHasBackgroundVideo,
    canSectionFetchMore: stored.paging.moreDataAvailable,
    // A first page without rows is followed by the next one.
    isFetching: stored.isFetching || (stored.isFetchingNext && buckets.length === 0),
    isFetchingNext: stored.isFetchingNext,
    hasFailed: stored.error,
    hasNextPageFailed: stored.hasNextPageFailed,
    fetch,
    fetchNext,
    fetchMoreAnchors,
  };
}
