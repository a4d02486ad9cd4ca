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

/** Where the next page of a list begins. Lists that are paged by number keep `page`. */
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
  /** What ads are chosen by. */
  daiKeyValues?: Record<string, string[]>;
}

/** What the channel that a live event streams is showing. */
export interface ProgrammingInfo {
  channelId?: ContentId;
  currentProgramme?: LiveProgramme;
  nextProgramme?: LiveProgramme;
}

/** A text by language key, such as "en_US". */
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

/** What a channel shows now and next, as realtime messages tell it. */
export interface LocalisedProgrammingInfo {
  liveEventId?: ContentId;
  channelId?: ContentId;
  defaultLocale?: { language: string; region: string };
  currentProgramme?: LocalisedProgramme;
  nextProgramme?: LocalisedProgramme;
}

/** Anything that the catalogue lists: the backend's record, with what the device adds. */
export interface ContentItem {
  id: ContentId;
  type: EContentType;
  title?: string;
  description?: string;
  thumbnailUrl?: string;
  posterUrl?: string;
  accessLevel?: AccessTypes;
  /** Who shows the item where it is geo-blocked. */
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
  /** Where the stream information is, when the item was fetched with playback details. */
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
  /** Milliseconds since the epoch, as `endDate`. */
  startDate?: number;
  endDate?: number;
  programmingInfo?: ProgrammingInfo;
  favouriteChannel?: boolean;
  externalDataProvider?: { provider: string; id: string };
  stats?: { id: ContentId };
  subEvents?: {
    id: ContentId;
    title: string;
    details?: { type: SubEventDetailsType; participants?: unknown[] };
  }[];
  eventSchedule?: Record<string, unknown>;
  /** Where the event's schedule opens. */
  initialRoundAndSection?: { round?: number; section?: number };
  epgId?: ContentId;

  playlistType?: PlaylistTypes;
  smallCoverUrl?: string;
  coverUrl?: string;
  titleUrl?: string;
  vodCount?: number;
  videosCount?: number;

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
  /** The live event that streams the channel. */
  eventId?: ContentId;
  accessLevel?: AccessTypes;
  programmes: EPGProgrammeItem[];
}

/** A channel inside a bucket of a section. */
export interface EPGChannelItem extends ContentItem, EPGChannel {
  /** The category and the channel, joined by a full stop. */
  id: string;
  type: typeof EContentType.EPG;
  categoryId: ContentId;
  secondaryLogoUrl?: string;
  brandColour?: string;
  accessLevel?: AccessTypes;
}

export interface CallToAction {
  ctaText?: string;
  link: {
    type: CtaLinkTypes;
    name?: string;
    url?: string;
    event?: { type: string; id: ContentId; playlistId?: ContentId; seasonId?: ContentId };
  };
}

/** How a bucket is drawn. */
export interface RowTypeData {
  rowType?: RowTypes;
  rowCount?: number;
  playlistImageType?: PlaylistImageTypes;
  displayPosters?: boolean;
  hideMetadata?: boolean;
  videoDurationDisplayMode?: DisplayMode;
  title?: string;
  description?: string;
  primaryCta?: CallToAction;
  secondaryCta?: CallToAction;
  textAlignment?: HorizontalAlignment;
  background?: {
    imageUrl?: string;
    gradientTop?: boolean;
    gradientRight?: boolean;
    gradientLeft?: boolean;
    gradientBottom?: boolean;
  };
}

/** One row of a section. `Content` is how its items are held: as records, or in the store as keys. */
export interface ContentBucket<Content = ContentItem> {
  bucketId: string;
  /** Empty for buckets that are built on the device. */
  exid: string | null;
  name?: string;
  /** What the store has no type of its own for keeps that of the backend. */
  type: BucketType | OriginalBucketType;
  section?: string;
  contentList: Content[];
  paging?: PagingInfo;
  rowTypeData?: RowTypeData;
  isFetching?: boolean;
  isFetchingNext?: boolean;
  error?: boolean;

  /** Of a programme guide, as what follows. The category of favourites has no title. */
  categories?: { categoryId: ContentId; title: string | null; iconUrl?: string }[];
  backgroundVideoState?: string;
  maxProgrammeWindow?: number;
  maxProgrammeWindowSecs?: number;
  isFetchingNextProgrammes?: boolean;

  /** Of a playlist, as what follows. */
  id?: ContentId;
  title?: string;
  description?: string;
  coverUrl?: string;
  smallCoverUrl?: string;
  tags?: string[];
  metaFields?: Record<string, unknown>;
}

export interface RawProgramme
  extends Omit<EPGProgrammeItem, 'id' | 'startDate' | 'endDate' | 'placeholder'> {
  id?: ContentId | null;
  /** ISO 8601, as `endDate`. */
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
