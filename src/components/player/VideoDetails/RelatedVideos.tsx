/*
 * Lists the related videos as a single bucket of the catalogue's section list, with fetching of
 * further content turned off.
 */
import { useMemo } from 'react';
import type { ContentItem } from '@/api/contentModel';
import type { VideoContext } from '@/components/catalogue/Card';
import { SectionListPure } from '@/components/catalogue/SectionList';
import { isIos } from '@/services/utilities';
import { styles } from './styles';

export function RelatedVideos({ videos, ...context }: VideoContext & { videos: ContentItem[] }) {
  // Memoised so that the list gets the same buckets array until the videos themselves change.
  const buckets = useMemo(() => [{ contentList: videos }], [videos]);
  return (
    <SectionListPure
      {...context}
      buckets={buckets}
      drawBehindTopBar={false}
      shouldFetchMore={false}
      removeClippedSubviews={isIos()}
      contentContainerStyle={styles.videos}
    />
  );
}
