/*
 * Lays out catalogue cards for videos, live events, playlists and news in the variants that their
 * props select. A card starts from a shared base object, then takes its size props, then whatever
 * makes the variant differ; later props win, so this order matters. Sizes and placeholders come
 * from the card module through getSizeProps, and the rows wrap in the direction of the current
 * layout.
 */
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
import { getImageUrl } from './getImageUrl';

const long = 'The long road home: how a team that nobody had on their list won everything at last';
/**
 * Read once as the module loads, so the dates on all cards count from the same moment and do not
 * move between renders.
 */
const now = Date.now();

/**
 * Asks for horizontal dimensions unless the options say otherwise, because they are spread after
 * that default. The placeholder gets the options as they came: an empty object leads to
 * isHorizontal true for the dimensions, but to no option at all for the placeholder.
 */
function getSizeProps(options: Parameters<typeof getCardDimension>[0]) {
  const { width, height } = getCardDimension({ isHorizontal: true, ...options });
  return { cardWidth: width, cardHeight: height, placeholder: getCardPlaceholder(options) };
}

const shown = { componentId: 'gallery', accessLevel: AccessTypes.GRANTED };
/**
 * Against this duration, the watch progress of 2000 in Cards is about 40 percent and the 5000 in
 * SmallCards more than 99 percent, which gives one video in the middle and one close to its end.
 */
const vod = { ...shown, id: 1, type: EContentType.VOD, title: 'Over the ridge', duration: 5025 };
const live = { ...shown, id: 2, type: EContentType.LIVE, title: 'Harbour City against Northfield' };

/**
 * The direction is set on the view itself, so in a right-to-left layout the cards start at the
 * right edge, on wrapped lines too.
 */
const Row = ({ children }: { children: ReactNode }) => {
  const { isRTL } = useLayout();
  const direction = isRTL ? 'rtl' : 'ltr';
  return <View style={{ flexDirection: 'row', flexWrap: 'wrap', direction }}>{children}</View>;
};

/**
 * The second live card clears the access level that its base object brings along and starts
 * 90,000,000 ms, or 25 hours, after the module loaded. The last two cards cover an image that is
 * not given and one that is given by a path of its own.
 */
export const Cards = () => (
  <Row>
    <VideoCardVod
      {...vod}
      {...getSizeProps({})}
      thumbnailUrl={getImageUrl('mountains', 1)}
      watchProgress={2000}
    />
    <VideoCardVod
      {...vod}
      {...getSizeProps({})}
      title={long}
      thumbnailUrl={getImageUrl('desert', 3)}
    />
    <VideoCardLive {...live} {...getSizeProps({})} live thumbnailUrl={getImageUrl('stadium', 1)} />
    <VideoCardLive
      {...live}
      {...getSizeProps({})}
      accessLevel={undefined}
      startDate={now + 90_000_000}
      thumbnailUrl={getImageUrl('arena', 2)}
    />
    <VideoCardVod {...vod} {...getSizeProps({})} title="No image" />
    <VideoCardVod {...vod} {...getSizeProps({})} title="Broken image" thumbnailUrl="/missing.jpg" />
  </Row>
);

export const SmallCards = () => {
  // Pairs the half flag, which goes to the card, with dimensions computed for isDouble. The two
  // poster cards leave this object out and ask for their own size with isPoster.
  const half = { half: true, ...getSizeProps({ isDouble: true, type: BucketType.VOD }) };
  return (
    <Row>
      <VideoCardVod
        {...vod}
        {...half}
        thumbnailUrl={getImageUrl('sea', 1)}
        watchProgress={5000}
        maxHeight={2160}
      />
      <VideoCardVod
        {...vod}
        {...half}
        title={long}
        isAudioOnly
        thumbnailUrl={getImageUrl('city', 1)}
      />
      <VideoCardVod
        {...vod}
        {...half}
        accessLevel={AccessTypes.GRANTED_ON_SIGN_IN}
        thumbnailUrl={getImageUrl('forest', 1)}
      />
      <VideoCardLive {...live} {...half} live thumbnailUrl={getImageUrl('golf', 1)} />
      <VideoCardVod
        {...vod}
        {...getSizeProps({ isPoster: true })}
        isPoster
        posterUrl={getImageUrl('drama', 4)}
      />
      <VideoCardVod {...vod} {...getSizeProps({ isPoster: true })} isPoster />
    </Row>
  );
};

/** Imitates a realm that shows the local broadcaster of a geo-blocked event. */
function BlockedCards() {
  // Read outside the provider below, so the override copies the surrounding realm and changes
  // nothing but the display mode.
  const realm = useRealm();
  // Common to the three cards, which then differ only in their image and their broadcaster: one
  // with name and logo, one with a name alone, one with none.
  const blocked = {
    ...live,
    ...getSizeProps({}),
    accessLevel: AccessTypes.GEOBLOCKED,
    startDate: now,
  };
  const name = 'Kanal Nord and the whole coast';
  return (
    <RealmContext.Context value={{ ...realm, geoBlockedContentDisplayMode: 'SHOW' }}>
      <VideoCardLive
        {...blocked}
        thumbnailUrl={getImageUrl('stadium', 5)}
        localBroadcasters={[{ name, logo: getImageUrl('logo', name) }]}
      />
      <VideoCardLive
        {...blocked}
        thumbnailUrl={getImageUrl('stadium', 6)}
        localBroadcasters={[{ name }]}
      />
      <VideoCardLive {...blocked} thumbnailUrl={getImageUrl('stadium', 7)} />
    </RealmContext.Context>
  );
}

/**
 * The geo-blocked card that stands directly in this row is outside the provider of BlockedCards,
 * so it follows the display mode of the surrounding realm.
 */
export const OtherCards = () => (
  <Row>
    <BlockedCards />
    <VideoCardVod
      {...vod}
      {...getSizeProps({})}
      maxHeight={2160}
      isAudioOnly={false}
      thumbnailUrl={getImageUrl('stage', 1)}
    />
    <VideoCardLive
      {...live}
      {...getSizeProps({})}
      accessLevel={AccessTypes.GEOBLOCKED}
      thumbnailUrl={getImageUrl('ring', 2)}
      localBroadcasters={[{ name: 'Kanal Nord', logo: getImageUrl('logo', 'Kanal Nord') }]}
      startDate={now}
    />
    <PlaylistCard
      {...shown}
      {...getSizeProps({ isPlaylist: true })}
      playlist={{
        id: 4,
        type: EContentType.PLAYLIST,
        title: long,
        description: 'All the finals of the last ten years, in full and without a break.',
        vodCount: 12,
        smallCoverUrl: getImageUrl('stadium', 9),
      }}
    />
    <NewsCard
      {...shown}
      {...getSizeProps({})}
      itemId={5}
      title={long}
      pubDate={new Date(now).toISOString()}
      thumbnailUrl={getImageUrl('news', 1)}
    />
  </Row>
);
