/*
 * Shows an athlete's videos as a row of cards in a recycling list. The card size is worked out
 * once for the row and used for both the list's cells and the cards in them, so the two must
 * change together.
 */
import { useMemo } from 'react';
import type { ContentId, ContentItem } from '@/api/contentModel';
import { getCardDimension, getCardPlaceholder, VideoCardVod } from '@/components/catalogue/Card';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { RecyclingList } from '@/components/ui/RecyclingList';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isScrollOffsetFromLeft } from '@/components/ui/scroll/isScrollOffsetFromLeft';
import { buildStyles } from './styles';

interface Props {
  componentId: string;
  videos: ContentItem[];
  fighterID: ContentId;
}

export function Videos({ componentId, videos, fighterID }: Props) {
  const styles = buildStyles(useRealm().theme);
  const { isRTL } = useLayout();
  const { width, height } = getCardDimension({ isHorizontal: true });
  // Memoised so that the cards get the same object until the fighter changes; a fresh one per
  // render would look like a changed prop to them. The id is turned into a string here.
  const relatedVideoPayload = useMemo(
    () => ({ type: 'ATHLETE', id: String(fighterID) }) as const,
    [fighterID],
  );
  // A cell is larger than its card by a gap on either side: a card of 200 by 150 with a gap of 8
  // needs a cell of 216 by 166.
  return (
    <RecyclingList
      data={videos}
      width={width + 2 * StyleMetrics.CARD_GAP}
      height={height + 2 * StyleMetrics.CARD_GAP}
      isRTL={isRTL && isScrollOffsetFromLeft}
      style={styles.videos}
      contentContainerStyle={styles.videoRow}
      renderItem={video => (
        <VideoCardVod
          accessLevel={video.accessLevel}
          duration={video.duration}
          id={video.id}
          isDownloadable={video.isDownloadable}
          thumbnailUrl={video.thumbnailUrl}
          title={video.title}
          type={video.type}
          watchProgress={video.watchProgress}
          cardWidth={width}
          cardHeight={height}
          placeholder={getCardPlaceholder()}
          componentId={componentId}
          relatedVideoPayload={relatedVideoPayload}
        />
      )}
    />
  );
}
