import { useMemo } from 'react';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentActions } from '@/store/content/actions';
import { ContentSelectors } from '@/store/content/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SectionListPure, type SectionListPureProps } from './SectionListPure';

type FromTheStore = 'buckets' | 'fetch' | 'fetchNext' | 'isFetching' | 'isFetchingNext';

interface Props extends Omit<SectionListPureProps, FromTheStore> {
  section: string;
  endpoint?: string;
  resultPerPage: number;
}

/** A section of the catalogue that has one bucket. */
export function SectionList({ section, endpoint, resultPerPage, ...list }: Props) {
  const dispatch = useAppDispatch();
  const { geoBlockedContentDisplayMode } = useRealm();
  const getBuckets = useMemo(ContentSelectors.makeGetSectionBucketsDenormalized, []);
  const buckets = useAppSelector(state => getBuckets(state, section));
  const { error, isFetching, isFetchingNext } = useAppSelector(state =>
    ContentSelectors.getSection(state, section),
  );
  const request = {
    section,
    endpoint,
    sectionProps: { displayGeoblocked: geoBlockedContentDisplayMode, resultPerPage },
  };

  return (
    <SectionListPure
      {...list}
      buckets={buckets}
      isFetching={isFetching}
      isFetchingNext={isFetchingNext}
      noResults={{ ...list.noResults, hasFailed: error }}
      fetch={() => dispatch(ContentActions.fetchContentRequest(request))}
      fetchNext={bucketId =>
        dispatch(ContentActions.fetchContentNextPageRequest({ ...request, bucketId }))
      }
    />
  );
}
