import { memo, useMemo } from 'react';
import type { ContentId, HeroData } from '@/api/contentModel';
import type { SectionData } from '@/components/hooks/useSection';
import { Anchors } from '../Anchors';
import { HeroSlider } from '../HeroSlider';
import { TopBoundary } from './TopBoundary';

interface Props extends Pick<SectionData, 'fetchMoreAnchors'> {
  shortcuts?: SectionData['bucketShortcuts'];
  heroes?: HeroData[];
  scrollToBucket: (exid: ContentId, index: number) => void;
}

/** The anchor bar and the heroes above the rows of a section. */
export const SectionHeader = memo(function SectionHeader({
  shortcuts,
  heroes,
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
        isFetchingNext={shortcuts?.isFetchingNext}
        hasNextPageFailed={shortcuts?.hasNextPageFailed}
        onEndReached={fetchMoreAnchors}
        scrollTo={scrollToBucket}
      />
      {heroes && (
        <TopBoundary name="HeroSlider" resetKey={heroes}>
          <HeroSlider
            heroes={heroes}
            withSpacing={!shortcuts}
            isBelowAnchors={Boolean(anchors?.length)}
          />
        </TopBoundary>
      )}
    </>
  );
});
