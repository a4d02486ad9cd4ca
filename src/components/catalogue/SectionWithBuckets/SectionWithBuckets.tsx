/*
 * Reads the section's data with useSection and renders SectionWithBucketsPure with it. A request
 * for a further page goes through a wrapper that tracks the pagination first, then passes the
 * request on unchanged.
 */
import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { type NextPage, useSection } from '@/components/hooks/useSection';
import { trackCarouselPagination } from '@/navigation';
import { type SectionPageProps, SectionWithBucketsPure } from './SectionWithBucketsPure';

interface Props extends SectionPageProps {
  endpoint?: string;
}

/** The section page, connected to the store. */
export function SectionWithBuckets({ endpoint, ...page }: Props) {
  const { section } = page;
  const data = useSection({ section, endpoint, layout: 'rows' });

  function fetchNext(next: NextPage) {
    const { bucketPerPage, resultPerPage } = SECTION_DEFAULTS.rows;
    trackCarouselPagination({ section, bucketId: next.bucketId, resultPerPage, bucketPerPage });
    data.fetchNext(next);
  }

  // fetchNext has to follow the spread, or the untracked one from the hook would win.
  return <SectionWithBucketsPure {...page} data={{ ...data, fetchNext }} />;
}
