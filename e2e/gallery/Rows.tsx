/*
 * Renders bucket rows from generated items and imitates paging without a server. Row hands Bucket
 * only the first part of its list, together with a note on whether more is available. The section
 * context carries fetchNext, and each call lengthens that part after a delay until the list is
 * used up.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  AccessTypes,
  BucketType,
  type ContentBucket,
  type ContentItem,
  CtaLinkTypes,
  EContentType,
  RowTypes,
} from '@/api/contentModel';
import { Bucket } from '@/components/catalogue/Bucket';
import { SectionProvider } from '@/components/contexts/SectionContext';
import { getImageUrl } from './getImageUrl';

/**
 * The data comes last and can replace any generated field. With id 2 and the scene forest, the
 * title is '2. A story of forest' and the duration 600 + 154 = 754.
 */
const item = (id: number, scene: string, data?: Partial<ContentItem>): ContentItem => ({
  id,
  type: EContentType.VOD,
  title: `${id}. A story of ${scene}`,
  accessLevel: AccessTypes.GRANTED,
  duration: 600 + id * 77,
  thumbnailUrl: getImageUrl(scene, id),
  ...data,
});
const scenes = ['mountains', 'sea', 'forest', 'city', 'desert', 'stadium', 'arena', 'golf'];
const stories = Array.from({ length: 40 }, (_, index) =>
  item(index, scenes[index % scenes.length] ?? ''),
);
/**
 * Keeps the ids and titles of the stories and reuses each thumbnail as the cover.
 */
const playlists = stories.map(story => ({
  ...story,
  type: EContentType.PLAYLIST,
  vodCount: 12,
  smallCoverUrl: story.thumbnailUrl,
}));
const link = { type: CtaLinkTypes.SECTION, name: 'series' };
const long = 'The long road home: how a team that nobody had on their list won everything at last';
const banner = {
  title: 'First weekend with us?',
  description: 'Start with these. You can thank us on Monday.',
  primaryCta: { ctaText: 'Start here', link },
  secondaryCta: { ctaText: 'Browse', link },
};
const background = {
  imageUrl: getImageUrl('forest', 'First weekend'),
  gradientBottom: true,
  gradientTop: true,
};

type Props = Partial<ContentBucket>;

/** Delays each page to imitate a slow network. */
function Row({ contentList = stories, ...overrides }: Props) {
  // Counts the items shown: 12, 24 and 36 of the 40 stories leave more to fetch, and at 48 the
  // slice returns all 40 and the paging reports the end.
  const [count, setCount] = useState(12);
  // Uses the count of the render that created it, so two calls before the next render both lead
  // from 12 to 24 and add one page, not two.
  const fetchNext = () => setTimeout(() => setCount(count + 12), 500);
  // The overrides come last, so a row can change its type or add row data. The content list is
  // taken out of them beforehand, because the full list would otherwise replace the slice.
  const bucket = {
    bucketId: 'row',
    exid: 'row',
    name: 'Stories',
    type: BucketType.VOD,
    contentList: contentList.slice(0, count),
    paging: { lastSeen: String(count), moreDataAvailable: count < contentList.length },
    ...overrides,
  };
  return (
    <SectionProvider section="gallery" componentId="gallery" fetchNext={fetchNext}>
      <Bucket bucket={bucket} />
    </SectionProvider>
  );
}

/**
 * After the default row, each one changes a single prop: two lines with a title, posters, or the
 * section link type. The negative margin lets the rows run to the edges of the window.
 */
export const Rows = () => (
  <View style={{ marginHorizontal: -16 }}>
    <Row />
    <Row rowTypeData={{ rowCount: 2, title: long }} />
    <Row rowTypeData={{ displayPosters: true }} />
    <Row type={BucketType.SECTION_LINK} />
  </View>
);

/**
 * Both rows show the same banner and background; the featured one holds playlists, while the
 * inline one falls back on the stories.
 */
export const BannerRows = () => (
  <View style={{ marginHorizontal: -16 }}>
    <Row
      type={BucketType.VOD_PLAYLIST}
      contentList={playlists}
      rowTypeData={{ ...banner, rowType: RowTypes.FEATURED, background }}
    />
    <Row
      rowTypeData={{ ...banner, rowType: RowTypes.INLINE, textAlignment: 'CENTER', background }}
    />
  </View>
);
