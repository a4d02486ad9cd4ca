import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import {
  AccessTypes,
  BucketType,
  type ContentItem,
  CtaLinkTypes,
  EContentType,
  RowTypes,
} from '@/api/contentModel';
import { Bucket } from '@/components/catalogue/Bucket';
import { pictureOf } from './pictures';

const item = (id: number, scene: string, data?: Partial<ContentItem>): ContentItem => ({
  id,
  type: EContentType.VOD,
  title: `${id}. A story of ${scene}`,
  accessLevel: AccessTypes.GRANTED,
  duration: 600 + id * 77,
  thumbnailUrl: pictureOf(scene, id),
  ...data,
});
const scenes = ['mountains', 'sea', 'forest', 'city', 'desert', 'stadium', 'arena', 'golf'];
const stories = Array.from({ length: 40 }, (_, at) => item(at, scenes[at % scenes.length] ?? ''));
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
  imageUrl: pictureOf('forest', 'First weekend'),
  gradientBottom: true,
  gradientTop: true,
};

type Props = ComponentProps<typeof Bucket>;

/** Its pages come late, as over a slow network. */
function Row({ contentList = stories, ...props }: Partial<Props>) {
  const [count, setCount] = useState(12);
  return (
    <Bucket
      bucketId="row"
      componentId="gallery"
      type={BucketType.VOD}
      banner={{ title: 'Stories' }}
      contentList={contentList.slice(0, count)}
      canFetchMore={count < contentList.length}
      fetchNext={() => setTimeout(() => setCount(count + 12), 500)}
      {...props}
    />
  );
}

export const Rows = () => (
  <View style={{ marginHorizontal: -16 }}>
    <Row />
    <Row rowCount={2} banner={{ title: long }} />
    <Row isPoster />
    <Row type={BucketType.SECTION_LINK} />
  </View>
);

export const BannerRows = () => (
  <View style={{ marginHorizontal: -16 }}>
    <Row
      type={BucketType.VOD_PLAYLIST}
      contentList={playlists}
      rowType={RowTypes.FEATURED}
      banner={banner}
      background={background}
    />
    <Row
      rowType={RowTypes.INLINE}
      banner={{ ...banner, textAlignment: 'CENTER' }}
      background={background}
    />
  </View>
);
