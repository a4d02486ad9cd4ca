import { useMemo } from 'react';
import { ContentSection } from '@/api/contentModel';
import { PAGE_SIZES } from '@/api/pageSizes';
import { SectionWithBucketsPure } from '@/components/catalogue/SectionWithBuckets';
import { CATALOGUE_ABSENCE, useOnReturn } from '@/components/hooks/useOnReturn';
import type { NextPage } from '@/components/hooks/useSection';
import { Screens } from '@/config/screens';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PopularActions } from '@/store/popular/actions';
import { PopularSelectors } from '@/store/popular/selectors';
import { styles } from './styles';

interface Props {
  componentId: string;
  tabIndex?: number;
}

/** The rows of popular events and videos that stand in for results until there is a query. */
export function PopularController({ componentId, tabIndex }: Props) {
  const dispatch = useAppDispatch();
  const buckets = [
    usePopularBucket(PopularSelectors.getEventsState),
    usePopularBucket(PopularSelectors.getVodsState),
  ];

  const isEmpty = buckets.every(({ contentList }) => contentList.length === 0);
  const isFetching = buckets.some(bucket => bucket.isFetching);
  const hasFailed = buckets.some(({ error }) => error);

  const fetch = () => dispatch(PopularActions.fetchPopularRequest());
  useOnReturn(fetch, CATALOGUE_ABSENCE);

  function fetchNext(page: NextPage) {
    const bucket = buckets.find(({ bucketId }) => bucketId === page.bucketId);
    if (!bucket) return;
    dispatch(
      PopularActions.fetchPopularNextPageRequest({
        bucketId: bucket.bucketId,
        p: (bucket.paging.page ?? 0) + 1,
        resultsPerPage: PAGE_SIZES.popular,
      }),
    );
  }

  return (
    <SectionWithBucketsPure
      componentId={componentId}
      componentName={Screens.SEARCH}
      section={ContentSection.SEARCH}
      tabIndex={tabIndex}
      data={{
        // Only a list without rows shows that it loads or has failed.
        buckets: isEmpty && (isFetching || hasFailed) ? [] : buckets,
        isFetching,
        hasFailed,
        fetch,
        fetchNext,
      }}
      enableRefresh={isEmpty}
      contentContainerStyle={styles.popular}
    />
  );
}

function usePopularBucket(selector: typeof PopularSelectors.getEventsState) {
  const bucket = useAppSelector(selector);
  const title = getLabel(bucket.rowTypeData.title);
  return useMemo(() => ({ ...bucket, rowTypeData: { title } }), [bucket, title]);
}
