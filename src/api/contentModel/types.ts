import type {
  AccessTypes,
  BucketType,
  ContentDownloadPermissions,
  CtaLinkTypes,
  DisplayMode,
  EContentType,
  HorizontalAlignment,
  OriginalBucketType,
  PlaylistImageTypes,
  PlaylistTypes,
  PreselectionOption,
  RowTypes,
  SubEventDetailsType,
  WatermarkDimension,
  WatermarkPosition,
} from './enumerations';

export type ContentId = number | string;

export interface SubEventParticipant {
  /** The id at the statistics feed, which may have the prefix "fm". */
  fighterId?: ContentId;
  name: string;
  description?: string;
  thumbnailUrl?: string;
}

/** One bout of a fight event. */
export interface SubEvent {
  id: ContentId;
  title: string;
  details?: { type: SubEventDetailsType; participants?: SubEventParticipant[] };
}

/** The cursor of a list's next page; lists that are paged by number use `page` instead. */
export interface PagingInfo {
  lastSeen: string | number | null;
  moreDataAvailable: boolean;
  page?: number;
}

/** Paging of the lists that the backend pages by number, starting at 1. */
export interface NumberedPage {
  page?: number;
  totalPages?: number;
}

export interface LiveProgramme {
  programme?: string;
  episode?: string;
  genre?: string;
  description?: string;
  startDate?: string;
  endDate?: string;
  /** Ad targeting keys. */
  daiKeyValues?: Record<string, string[]>;
}

/** The current and next programme of the channel that a live event streams. */
export interface ProgrammingInfo {
  channelId?: ContentId;
  currentProgramme?: LiveProgramme;
  nextProgramme?: LiveProgramme;
}

/** A string by language key, such as "en_US". */
export interface LocalisedText {
  localisedValues?: Record<string, string>;
}

export interface LocalisedProgramme extends Omit<LiveProgramme, LocalisedField> {
  programme?: LocalisedText;
  episode?: LocalisedText;
  genre?: LocalisedText;
  description?: LocalisedText;
}
type LocalisedField = 'programme' | 'episode' | 'genre' | 'description';

/** A channel's current and next programme in all languages, from a realtime message. */
export interface LocalisedProgrammingInfo {
  liveEventId?: ContentId;
  channelId?: ContentId;
  defaultLocale?: { language: string; region: string };
  currentProgramme?: LocalisedProgramme;
  nextProgramme?: LocalisedProgramme;
}

/** A catalogue item: the backend's fields plus those added by normalisation. */
export interface ContentItem {
  id: ContentId;
  type: EContentType;
  title?: string;
  description?: string;
  thumbnailUrl?: string;
  posterUrl?: string;
  accessLevel?: AccessTypes;
  /** The broadcasters that show the item where it is geo-blocked. */
  localBroadcasters?: { name: string; logo?: string; website?: string }[];
  maxHeight?: number;
  audioOnly?: boolean;
  audioTracks?: { name: string; preselection?: PreselectionOption }[];
  watermark?: {
    imageUrl: string;
    position: WatermarkPosition;
    display: { dimension: WatermarkDimension; percentage: number };
  };
  ssai?: { neighbourhood?: string; daiKeyValues?: Record<string, string[]> };
  /** The URL of the stream information, present when playback details were requested. */
  playerUrlCallback?: string;

  /** Seconds. */
  duration?: number;
  /** Seconds already watched. */
  watchProgress?: number;
  favourite?: boolean;
  contentDownload?: { permission: ContentDownloadPermissions };
  isDownloadable?: boolean;
  watchedAt?: string | number;

  live?: boolean;
  /** `startDate` and `endDate` are milliseconds since the epoch. */
  startDate?: number;
  endDate?: number;
  /** The venue. */
  location?: string;
  programmingInfo?: ProgrammingInfo;
  favouriteChannel?: boolean;
  externalDataProvider?: { provider: string; id: string };
  stats?: { id: ContentId };
  subEvents?: SubEvent[];
  eventSchedule?: Record<string, unknown>;
  /** The initial position in the event's schedule. */
  initialRoundAndSection?: { round?: number; section?: number };
  epgId?: ContentId;

  playlistType?: PlaylistTypes;
  smallCoverUrl?: string;
  coverUrl?: string;
  titleUrl?: string;
  vodCount?: number;
  videosCount?: number;

  feedName?: string;
  /** Milliseconds since the epoch, or ISO 8601. */
  pubDate?: number | string;

  sectionName?: string;
}

export interface EPGProgrammeItem {
  /** Always set in a bucket, but the guide endpoint may omit it. */
  id?: ContentId;
  /** `startDate` and `endDate` are milliseconds since the epoch. */
  startDate: number;
  endDate: number;
  programme?: string;
  episode?: string;
  description?: string;
  genre?: string;
  thumbnailUrl?: string;
  /** Milliseconds in a bucket, but seconds from the guide endpoint. */
  duration?: number;
  vodId?: ContentId;
  contentRating?: { rating: string };
  /** True for a filler that the app inserts into a gap between programmes. */
  placeholder?: boolean;
}

export interface EPGChannel {
  channelId: number;
  name: string;
  logoUrl?: string;
  /** The live event that streams the channel. */
  eventId?: ContentId;
  accessLevel?: AccessTypes;
  programmes: EPGProgrammeItem[];
}

/** A channel inside a bucket of a section. */
export interface EPGChannelItem extends ContentItem, EPGChannel {
  /** "<categoryId>.<channelId>". */
  id: string;
  type: typeof EContentType.EPG;
  categoryId: ContentId;
  secondaryLogoUrl?: string;
  brandColour?: string;
  accessLevel?: AccessTypes;
}

export interface CtaData {
  ctaText?: string;
  link: {
    type: CtaLinkTypes;
    name?: string;
    url?: string;
    event?: {
      type: string;
      id: ContentId;
      live?: boolean;
      playlistId?: ContentId;
      seasonId?: ContentId;
    };
  };
}

/** A bucket's display settings. */
export interface RowTypeData {
  rowType?: RowTypes;
  rowCount?: number;
  playlistImageType?: PlaylistImageTypes;
  displayPosters?: boolean;
  hideMetadata?: boolean;
  videoDurationDisplayMode?: DisplayMode;
  title?: string;
  description?: string;
  primaryCta?: CtaData;
  secondaryCta?: CtaData;
  textAlignment?: HorizontalAlignment;
  background?: {
    imageUrl?: string;
    gradientTop?: boolean;
    gradientRight?: boolean;
    gradientLeft?: boolean;
    gradientBottom?: boolean;
  };
}

export interface PlaylistHeader {
  title?: string;
  description?: string;
  coverUrl?: string;
  smallCoverUrl?: string;
  tags?: string[];
  metaFields?: Record<string, unknown>;
}

/**
 * One row of a section; `Content` is an item, or an item key in the store. Only playlists have an
 * `id` and a header.
 */
export interface ContentBucket<Content = ContentItem> extends PlaylistHeader {
  id?: ContentId;
  bucketId: string;
  /** Null for buckets that are built on the device. */
  exid: string | null;
  name?: string;
  /** A backend type without a mapping is kept unchanged. */
  type: BucketType | OriginalBucketType;
  section?: string;
  contentList: Content[];
  paging?: PagingInfo;
  rowTypeData?: RowTypeData;
  isFetching?: boolean;
  isFetchingNext?: boolean;
  error?: boolean;
  hasNextPageFailed?: boolean;

  /** This group is for programme guides only; the favourites category has no title. */
  categories?: { categoryId: ContentId; title: string | null; iconUrl?: string }[];
  backgroundVideoState?: string;
  maxProgrammeWindow?: number;
  maxProgrammeWindowSecs?: number;
  isFetchingNextProgrammes?: boolean;
  /** Rises with each response that has channels, which come with the programmes of one time range only. */
  fetchCount?: number;
}

export interface RawProgramme
  extends Omit<EPGProgrammeItem, 'id' | 'startDate' | 'endDate' | 'placeholder'> {
  id?: ContentId | null;
  /** `startDate` and `endDate` are ISO 8601 strings. */
  startDate: string;
  endDate: string;
}

export interface RawChannel extends Omit<EPGChannelItem, 'id' | 'eventId' | 'programmes'> {
  id?: ContentId;
  liveEventId?: ContentId;
  programmes?: RawProgramme[];
}

export type RawItem = ContentItem | RawChannel;

export interface RawBucket extends Omit<ContentBucket<RawItem>, 'bucketId' | 'exid' | 'type'> {
  bucketId?: ContentId | null;
  exid?: ContentId | null;
  type: OriginalBucketType;
}
