import type { SectionRequest } from '@/api/content';
import { DisplayMode } from '@/api/contentModel';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmData } from '@/services/realm';

/**
 * What the page of a section asks for when it opens. It stands apart from the page, which is fetched
 * later than its content.
 */
export const firstPageOf = (
  section: string,
  { geoBlockedContentDisplayMode }: Pick<RealmData, 'geoBlockedContentDisplayMode'>,
  endpoint?: string,
) =>
  ({
    section,
    endpoint,
    sectionProps: {
      bucketPerPage: 10,
      resultPerPage: StyleMetrics.RESULTS_PER_BUCKET,
      displaySectionLinkBuckets: DisplayMode.SHOW,
      displayEpgBuckets: DisplayMode.SHOW,
      displayGeoblocked: geoBlockedContentDisplayMode,
    },
  }) satisfies SectionRequest;
