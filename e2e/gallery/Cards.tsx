import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AccessTypes, BucketType, EContentType } from '@/api/contentModel';
import {
  getCardDimension,
  getCardPlaceholder,
  NewsCard,
  PlaylistCard,
  VideoCardLive,
  VideoCardVod,
} from '@/components/catalogue/Card';
import { useLayout } from '@/components/contexts/LayoutContext';
import { RealmContext, useRealm } from '@/components/contexts/RealmContext';
import { pictureOf } from './pictures';

const long = 'The long road home: how a team that nobody had on their list won everything at last';
const now = Date.now();

function sized(request: Parameters<typeof getCardDimension>[0]) {
  const { width, height } = getCardDimension({ isHorizontal: true, ...request });
  return { cardWidth: width, cardHeight: height, placeholder: getCardPlaceholder(request) };
}

const shown = { componentId: 'gallery', accessLevel: AccessTypes.GRANTED };
const vod = { ...shown, id: 1, type: EContentType.VOD, title: 'Over the ridge', duration: 5025 };
const live = { ...shown, id: 2, type: EContentType.LIVE, title: 'Harbour City against Northfield' };

const Row = ({ children }: { children: ReactNode }) => {
  const { isRTL } = useLayout();
  const direction = isRTL ? 'rtl' : 'ltr';
  return <View style={{ flexDirection: 'row', flexWrap: 'wrap', direction }}>{children}</View>;
};

export const Cards = () => (
  <Row>
    <VideoCardVod
      {...vod}
      {...sized({})}
      thumbnailUrl={pictureOf('mountains', 1)}
      watchProgress={2000}
    />
    <VideoCardVod {...vod} {...sized({})} title={long} thumbnailUrl={pictureOf('desert', 3)} />
    <VideoCardLive {...live} {...sized({})} live thumbnailUrl={pictureOf('stadium', 1)} />
    <VideoCardLive
      {...live}
      {...sized({})}
      accessLevel={undefined}
      startDate={now + 90_000_000}
      thumbnailUrl={pictureOf('arena', 2)}
    />
    <VideoCardVod {...vod} {...sized({})} title="No picture" />
    <VideoCardVod {...vod} {...sized({})} title="Broken picture" thumbnailUrl="/missing.jpg" />
  </Row>
);

export const SmallCards = () => {
  const half = { half: true, ...sized({ isDouble: true, type: BucketType.VOD }) };
  return (
    <Row>
      <VideoCardVod
        {...vod}
        {...half}
        thumbnailUrl={pictureOf('sea', 1)}
        watchProgress={5000}
        maxHeight={2160}
      />
      <VideoCardVod
        {...vod}
        {...half}
        title={long}
        isAudioOnly
        thumbnailUrl={pictureOf('city', 1)}
      />
      <VideoCardVod
        {...vod}
        {...half}
        accessLevel={AccessTypes.GRANTED_ON_SIGN_IN}
        thumbnailUrl={pictureOf('forest', 1)}
      />
      <VideoCardLive {...live} {...half} live thumbnailUrl={pictureOf('golf', 1)} />
      <VideoCardVod
        {...vod}
        {...sized({ isPoster: true })}
        isPoster
        posterUrl={pictureOf('drama', 4)}
      />
      <VideoCardVod {...vod} {...sized({ isPoster: true })} isPoster />
    </Row>
  );
};

/** As in realms that say where else a blocked event can be seen. */
function BlockedCards() {
  const realm = useRealm();
  const blocked = { ...live, ...sized({}), accessLevel: AccessTypes.GEOBLOCKED, startDate: now };
  const name = 'Kanal Nord and the whole coast';
  return (
    <RealmContext.Context value={{ ...realm, geoBlockedContentDisplayMode: 'SHOW' }}>
      <VideoCardLive
        {...blocked}
        thumbnailUrl={pictureOf('stadium', 5)}
        localBroadcasters={[{ name, logo: pictureOf('logo', name) }]}
      />
      <VideoCardLive
        {...blocked}
        thumbnailUrl={pictureOf('stadium', 6)}
        localBroadcasters={[{ name }]}
      />
      <VideoCardLive {...blocked} thumbnailUrl={pictureOf('stadium', 7)} />
    </RealmContext.Context>
  );
}

export const OtherCards = () => (
  <Row>
    <BlockedCards />
    <VideoCardVod
      {...vod}
      {...sized({})}
      maxHeight={2160}
      isAudioOnly={false}
      thumbnailUrl={pictureOf('stage', 1)}
    />
    <VideoCardLive
      {...live}
      {...sized({})}
      accessLevel={AccessTypes.GEOBLOCKED}
      thumbnailUrl={pictureOf('ring', 2)}
      localBroadcasters={[{ name: 'Kanal Nord', logo: pictureOf('logo', 'Kanal Nord') }]}
      startDate={now}
    />
    <PlaylistCard
      {...shown}
      {...sized({ isPlaylist: true })}
      playlist={{
        id: 4,
        type: EContentType.PLAYLIST,
        title: long,
        description: 'All the finals of the last ten years, in full and without a break.',
        vodCount: 12,
        smallCoverUrl: pictureOf('stadium', 9),
      }}
    />
    <NewsCard
      {...shown}
      {...sized({})}
      itemId={5}
      title={long}
      pubDate={new Date(now).toISOString()}
      thumbnailUrl={pictureOf('news', 1)}
    />
  </Row>
);
