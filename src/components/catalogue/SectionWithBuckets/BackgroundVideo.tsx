import { type RefObject, useMemo } from 'react';
import { type ContentBucket, type ContentId, EContentType, isContentEPG } from '@/api/contentModel';
import { getCategoryInfo } from '@/components/epg/layout';
import { type EmbeddedPlayer, VideoEmbed } from '@/components/player/VideoEmbed';
import { getLabel } from '@/services/translations';
import { Anchors } from '../Anchors';

interface Props {
  guide: ContentBucket;
  componentId: string;
  playerRef: RefObject<EmbeddedPlayer | null>;
  scrollToCategory: (categoryId: ContentId, place: number) => void;
}

/** The first channel of a section's guide at play, and shortcuts to the guide's categories. */
export function BackgroundVideo({ guide, componentId, playerRef, scrollToCategory }: Props) {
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
  // What was put in before the first programme has no picture.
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
