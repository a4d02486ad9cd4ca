import { type RefObject, useMemo } from 'react';
import { type ContentBucket, EContentType, isContentEPG } from '@/api/contentModel';
import { useSectionContext } from '@/components/contexts/SectionContext';
import { getCategoryInfo } from '@/components/epg/layout/getCategoryInfo';
import { VideoEmbed } from '@/components/player/VideoEmbed';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import { getLabel } from '@/services/translations';
import { Anchors } from '../Anchors';
import { useCategoryJump } from './useCategoryJump';

interface Props {
  guide: ContentBucket;
  listRef: RefObject<ListHandle | null>;
}

/** The inline player with the guide's first channel, and anchors to the guide's categories. */
export function BackgroundVideo({ guide, listRef }: Props) {
  const { componentId, fetchNext, playerRef } = useSectionContext();
  const scrollToCategory = useCategoryJump({ bucket: guide, fetchNext, listRef });
  const { categories } = guide;
  const anchors = useMemo(
    () =>
      categories?.map(({ categoryId, title, iconUrl }) => ({
        id: categoryId,
        title: title || getLabel('favourites'),
        iconUrl,
      })),
    [categories],
  );
  const channels = guide.contentList.filter(isContentEPG);
  const [channel] = channels;
  if (!channel) return null;
  // The placeholder before the first programme has no thumbnail.
  const programme = channel.programmes.find(({ placeholder }) => !placeholder);

  return (
    <>
      <VideoEmbed
        ref={playerRef}
        id={channel.eventId}
        type={EContentType.LIVE}
        thumbnailUrl={programme?.thumbnailUrl}
        adConfig={{ neighbourhood: getCategoryInfo(categories, channels, 0).title ?? undefined }}
        componentId={componentId}
      />
      <Anchors anchors={anchors} scrollTo={scrollToCategory} withSpacing={false} />
    </>
  );
}
