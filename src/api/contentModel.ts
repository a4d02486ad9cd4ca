/** The catalogue's records, as the backend sends them and the store keeps them. */
export const EContentType = {
  LIVE: 'LIVE',
  LIVE_EVENT: 'LIVE_EVENT',
  VOD: 'VOD',
  VOD_VIDEO: 'VOD_VIDEO',
  VOD_PLAYLIST: 'VOD_PLAYLIST',
  PLAYLIST: 'PLAYLIST',
  WATCHLIST: 'WATCHLIST',
  UPCOMING: 'UPCOMING',
  DATA_FEED: 'DATA_FEED',
  SECTION_LINK: 'SECTION_LINK',
  EPG: 'EPG',
} as const;
/**
 * The object and the type share a name on purpose: `EContentType.LIVE` is a value at run time,
 * while `EContentType` in a type position is the union of the strings.
 */
export type EContentType = (typeof EContentType)[keyof typeof EContentType];

/**
 * Several strings also occur in `EContentType`, such as "EPG" and "LIVE", so a bare string does
 * not tell whether it describes a row or an item. "SEASONS", "DYNAMIC", "EPG_NOW_NEXT" and
 * "LIST_OF_WATCHLISTS" belong to rows only.
 */
export const BucketType = {
  DATA_FEED: 'DATA_FEED',
  DYNAMIC: 'DYNAMIC',
  EPG: 'EPG',
  EPG_NOW_NEXT: 'EPG_NOW_NEXT',
  LIST_OF_WATCHLISTS: 'LIST_OF_WATCHLISTS',
  LIVE: 'LIVE',
  SEASONS: 'SEASONS',
  SECTION_LINK: 'SECTION_LINK',
  VOD: 'VOD',
  VOD_PLAYLIST: 'VOD_PLAYLIST',
  WATCHLIST: 'WATCHLIST',
} as const;
export type BucketType = (typeof BucketType)[keyof typeof BucketType];

export const AccessTypes = {
  GRANTED: 'GRANTED',
  GEOBLOCKED: 'GEOBLOCKED',
  GRANTED_ON_SIGN_IN: 'GRANTED_ON_SIGN_IN',
} as const;
export type AccessTypes = (typeof AccessTypes)[keyof typeof AccessTypes];

/**
 * The number 12 and the string "12" differ under `===`, but give the same store key because
 * `getContentKey` puts the id into a string. Compare ids in one form.
 */
export type ContentId = number | string;

/** Where the next page of a list begins. Lists that are paged by number keep `page`. */
export interface PagingInfo {
  lastSeen: string | number | null;
  /**
   * The paging schema forces this to false when there is no cursor: `{ lastSeen: null,
   * moreDataAvailable: true }` comes out with false, which stops a list from loading its first
   * page over and over.
   */
  moreDataAvailable: boolean;
  page?: number;
}

/**
 * A live item counts as a guide channel once `channelId` is truthy, so the mere presence of this
 * record is not enough.
 */
export interface ProgrammingInfo {
  channelId: ContentId;
  currentProgramme?: Programme;
  nextProgramme?: Programme;
}

interface Programme {
  programme: string;
  episode?: string;
  genre?: string;
  description?: string;
  /**
   * A date string, unlike the numeric `startDate` of `ContentItem` and `EPGProgrammeItem`. Convert
   * before comparing them.
   */
  startDate: string;
  endDate: string;
  daiKeyValues?: Record<string, string[]>;
}

/**
 * One flat shape covers videos, live events, playlists, feed entries and links to sections. Only
 * `id` and `type` are certain, so test `type` before relying on another field.
 */
export interface ContentItem {
  id: ContentId;
  type: EContentType;
  title?: string;
  description?: string;
  thumbnailUrl?: string;
  posterUrl?: string;
  /**
   * A missing level locks the item, because `isWatchable` accepts GRANTED alone.
   */
  accessLevel?: AccessTypes;
  localBroadcasters?: { name: string; logo?: string; website?: string }[];
  maxHeight?: number;
  audioOnly?: boolean;
  /** Seconds. */
  duration?: number;
  /** Seconds already watched. */
  watchProgress?: number;
  favourite?: boolean;
  /**
   * Downloading needs an explicit ALLOWED; without this record `isDownloadAllowed` returns false.
   */
  contentDownload?: { permission: 'ALLOWED' | 'DISALLOWED' };
  isDownloadable?: boolean;
  watchedAt?: string | number;
  /**
   * Missing and false are not the same everywhere: `isOffAir` treats both as off air, but
   * `getIsUpcomingEvent` requires an explicit false.
   */
  live?: boolean;
  /** Milliseconds since the epoch. */
  startDate?: number;
  endDate?: number;
  programmingInfo?: ProgrammingInfo;
  favouriteChannel?: boolean;
  playerUrlCallback?: string;
  externalDataProvider?: { provider: string; id: string };
  subEvents?: { id: ContentId; title: string; details?: { type: 'PARTICIPANTS' | 'MMA' } }[];
  epgId?: ContentId;
  playlistType?: 'BASIC' | 'SEASON';
  smallCoverUrl?: string;
  coverUrl?: string;
  titleUrl?: string;
  /**
   * The backend may send a string of digits, which the schema turns into a number, so "12" is kept
   * as 12.
   */
  vodCount?: number;
  feedName?: string;
  pubDate?: string;
  sectionName?: string;
}

export interface EPGProgrammeItem {
  id: ContentId;
  /** Milliseconds since the epoch, as `endDate`. */
  startDate: number;
  endDate: number;
  programme?: string;
  episode?: string;
  description?: string;
  genre?: string;
  thumbnailUrl?: string;
  /** Milliseconds. */
  duration?: number;
  vodId?: ContentId;
  contentRating?: { rating: string };
  /** True for what the device puts into a gap between two programmes. */
  placeholder?: boolean;
}

export interface EPGChannel {
  channelId: number;
  name: string;
  logoUrl?: string;
  eventId?: ContentId;
  accessLevel?: AccessTypes;
  programmes: EPGProgrammeItem[];
}

/** A channel inside a bucket of a section. */
export interface EPGChannelItem extends EPGChannel {
  /** The category and the channel, joined by a full stop. */
  id: string;
  /**
   * The literal narrows the item's type, which lets `isContentEPG` act as a type guard.
   */
  type: typeof EContentType.EPG;
  categoryId: ContentId;
  secondaryLogoUrl?: string;
  brandColour?: string;
  favourite?: boolean;
}

export interface CallToAction {
  ctaText?: string;
  /**
   * `url` marks an external target and `event` an internal one. The link helpers test these fields
   * and ignore `type`.
   */
  link: {
    type:
      | 'ExternalLink'
      | 'ContentLink'
      | 'AddToWatchlistLink'
      | 'AddToFavouritesLink'
      | 'SectionNameLink';
    name?: string;
    url?: string;
    event?: { type: string; id: ContentId; playlistId?: ContentId; seasonId?: ContentId };
  };
}

export interface RowTypeData {
  rowType?: 'BASIC' | 'FEATURED' | 'INLINE' | 'GENERAL' | 'SOCIAL';
  rowCount?: number;
  playlistImageType?: 'POSTER' | 'TITLE' | 'NONE';
  displayPosters?: boolean;
  hideMetadata?: boolean;
  videoDurationDisplayMode?: 'SHOW' | 'HIDE';
  title?: string;
  description?: string;
  primaryCta?: CallToAction;
  secondaryCta?: CallToAction;
  textAlignment?: 'LEFT' | 'CENTER' | 'RIGHT';
  background?: {
    imageUrl?: string;
    gradientTop?: boolean;
    gradientRight?: boolean;
    gradientLeft?: boolean;
    gradientBottom?: boolean;
  };
}

/** One row of a section. `contentList` holds item keys. */
export interface ContentBucket {
  bucketId: string;
  exid: string | null;
  name: string;
  type: BucketType;
  section?: string;
  /**
   * Keys have the form made by `getContentKey`, such as "VOD.12". The items themselves are stored
   * elsewhere, so look each key up before use.
   */
  contentList: string[];
  paging: PagingInfo;
  rowTypeData?: RowTypeData;
  isFetchingNext?: boolean;
  error?: boolean;
  categories?: { categoryId: ContentId; title: string | null; iconUrl?: string }[];
  backgroundVideoState?: string;
  maxProgrammeWindow?: number;
  maxProgrammeWindowSecs?: number;
  isFetchingNextProgrammes?: boolean;
  /** The header of a playlist page. */
  id?: ContentId;
  title?: string;
  description?: string;
  coverUrl?: string;
  smallCoverUrl?: string;
  tags?: string[];
  metaFields?: Record<string, unknown>;
}
