import type { Infer, ObjectOf } from '@/utils/schema';
import type { AccessTypes, BucketType, EContentType, OriginalBucketType } from './enumerations';
import type * as schemas from './schemas';

export type ContentId = number | string;

export type SubEvent = Infer<typeof schemas.subEvent>;
export type SubEventParticipant = NonNullable<
  NonNullable<SubEvent['details']>['participants']
>[number];

/** The cursor of a list's next page; lists that are paged by number use `page` instead. */
export interface PagingInfo {
  lastSeen: string | number | null;
  moreDataAvailable: boolean;
  page?: number;
}

/** Paging of the lists that the backend pages by number, starting at 1. */
export type NumberedPage = ObjectOf<typeof schemas.numberedPageFields>;

/** The current and next programme of the channel that a live event streams. */
export type ProgrammingInfo = Infer<typeof schemas.programmingInfo>;
export type LiveProgramme = NonNullable<ProgrammingInfo['currentProgramme']>;

export type LocalisedProgrammingInfo = Infer<typeof schemas.localisedProgrammingInfoSchema>;
export type LocalisedProgramme = NonNullable<LocalisedProgrammingInfo['currentProgramme']>;
export type LocalisedText = NonNullable<LocalisedProgramme['programme']>;

/** A catalogue item: the backend's fields plus those added by normalisation. */
export interface ContentItem extends ObjectOf<typeof schemas.contentItemFields> {}

export interface EPGProgrammeItem extends Omit<RawProgramme, 'startDate' | 'endDate'> {
  /** `startDate` and `endDate` are milliseconds since the epoch. */
  startDate: number;
  endDate: number;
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

export type CtaData = Infer<typeof schemas.callToAction>;
export type HeroData = Infer<typeof schemas.heroSchema>;
export type RowTypeData = Infer<typeof schemas.rowTypeData>;
export type PlaylistHeader = ObjectOf<typeof schemas.playlistHeaderFields>;

/**
 * One row of a section; `Content` is an item, or an item key in the store. Only playlists have an
 * `id` and a header.
 */
export interface ContentBucket<Content = ContentItem>
  extends Omit<RawBucket, 'bucketId' | 'exid' | 'type' | 'contentList'> {
  bucketId: string;
  /** Null for buckets that are built on the device. */
  exid: string | null;
  /** A backend type without a mapping is kept unchanged. */
  type: BucketType | OriginalBucketType;
  contentList: Content[];
  isFetching?: boolean;
  isFetchingNext?: boolean;
  error?: boolean;
  hasNextPageFailed?: boolean;

  /** `isFetchingNextProgrammes` and `fetchCount` are for programme guides only. */
  isFetchingNextProgrammes?: boolean;
  /** Rises with each response that has channels, which come with the programmes of one time range only. */
  fetchCount?: number;
}

export type RawProgramme = Infer<typeof schemas.programmeSchema>;
export type RawChannel = Infer<typeof schemas.channelSchema>;
export type RawItem = ContentItem | RawChannel;
export type RawBucket = Infer<typeof schemas.bucketSchema>;
