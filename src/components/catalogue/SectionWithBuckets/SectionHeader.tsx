import { memo, useMemo } from 'react';
import type { BucketShortcuts } from '@/api/content';
import type { ContentId, HeroData, PagingInfo } from '@/api/contentModel';
import type { AdConfig } from '@/store/video/types';
import { Anchors } from '../Anchors';
import { HeroSlider } from '../HeroSlider';

interface Props {
  adConfig: AdConfig;
  componentId: string;
  shortcuts?: BucketShortcuts;
  heroes?: HeroData[];
  isHeroFirst: boolean;
  fetchMoreAnchors?: (lastSeen: PagingInfo['lastSeen']) => void;
  scrollToBucket: (exid: ContentId, place: number) => void;
}

/** What opens a section: shortcuts to its buckets, then its heroes. */
export const SectionHeader = memo(function SectionHeader({
  adConfig,
  componentId,
  shortcuts,
  heroes,
  isHeroFirst,
  fetchMoreAnchors,
  scrollToBucket,
}: Props) {
  const anchors = useMemo(
    () => shortcuts?.items.map(({ exid, name, iconUrl }) => ({ id: exid, title: name, iconUrl })),
    [shortcuts],
  );
  return (
    <>
      <Anchors
        anchors={anchors}
        paging={shortcuts?.paging}
        onEndReached={fetchMoreAnchors}
        scrollTo={scrollToBucket}
      />
      {heroes && (
        <HeroSlider
          adConfig={adConfig}
          componentId={componentId}
          heroes={heroes}
          withSpacing={isHeroFirst}
        />
      )}
    </>
  );
});
