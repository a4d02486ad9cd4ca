/*
 * Turns the shortcuts of a section into the entries of the `Anchors` bar; pressing one hands the
 * `exid` and place of its bucket to `scrollToBucket`.
 */
import { memo, useMemo } from 'react';
import type { BucketShortcuts } from '../../api/content';
import type { ContentId, HeroData, PagingInfo } from '../../api/contentModel';
import type { AdConfig } from '../../store/video/types';
import { Anchors } from '../Anchors';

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
  shortcuts,
  fetchMoreAnchors,
  scrollToBucket,
}: Props) {
  // Keeps the array the same between renders, or the memoised `Anchors` would render each time.
  // Without shortcuts it is undefined, and the bar draws nothing.
  const anchors = useMemo(
    () => shortcuts?.items.map(({ exid, name, iconUrl }) => ({ id: exid, title: name, iconUrl })),
    [shortcuts],
  );
  return (
    <Anchors
      anchors={anchors}
      paging={shortcuts?.paging}
      onEndReached={fetchMoreAnchors}
      scrollTo={scrollToBucket}
    />
  );
});
