/*
 * Describes what callers pass to the content endpoints and what they get back. Request shapes are
 * written by hand, while most response types are inferred from the validators in `schemas.ts`, so
 * the two cannot drift apart. That module imports types from here in turn, but both imports are
 * type-only and leave no cycle at run time. Paged requests send back the `lastSeen` cursor of the
 * previous response.
 */
import type {
  ContentId,
  DisplayMode,
  IncludePlaybackDetailsType,
  PagingInfo,
  RawBucket,
} from '@/api/contentModel';
import type { Infer } from '@/utils/schema';
import type * as schemas from './schemas';

/**
 * Taken from the paging record so that a cursor can be passed on unchanged, including null.
 */
type Cursor = PagingInfo['lastSeen'];

interface DisplayProps {
  resultPerPage?: number;
  lastSeen?: Cursor;
  zoneOffset?: string;
  displayContentAvailableOnSignIn?: boolean;
  displayGeoblocked?: DisplayMode | '';
}

export interface SectionProps extends DisplayProps {
  bucketPerPage?: number;
  bucketShortcutsPerPage?: number;
  displaySectionLinkBuckets?: DisplayMode;
  displayEpgBuckets?: DisplayMode;
  displayEmptyBucketShortcuts?: DisplayMode;
}

export interface BucketProps extends DisplayProps {
  /** `pd` and `includeLastSeen` apply only to the channels of a programme guide. */
  pd?: string | number;
  includeLastSeen?: boolean;
}

/**
 * `endpoint`, `bucket` and `bucketExid` also decide how the response is validated, so setting one
 * of them changes the expected shape as well as the request.
 */
export interface SectionRequest {
  section: string;
  endpoint?: string;
  /** The playlist id. */
  id?: ContentId;
  /** The store key of the requested bucket. */
  bucketId?: string;
  bucket?: string;
  bucketExid?: string;
  sectionProps?: SectionProps;
  bucketProps?: BucketProps;
}

export type BucketShortcuts = Infer<typeof schemas.shortcutsSchema>;
export type SectionResponse = Infer<typeof schemas.sectionSchema>;
export type PlaylistResponse = Infer<typeof schemas.playlistSchema>;
export type HistoryResponse = Infer<typeof schemas.historySchema>;
export type FavouritesResponse = Infer<typeof schemas.favouritesSchema>;

/**
 * The members share no tag field. Use `isBucketResponse` to single out a bucket before reading
 * bucket fields.
 */
export type AnySectionResponse =
  SectionResponse | RawBucket | PlaylistResponse | HistoryResponse | FavouritesResponse;

export type ItemPage = Infer<typeof schemas.itemPageSchema>;
export type ProgrammesResponse = Infer<typeof schemas.programmesSchema>;

export interface ContentByIdRequest {
  id: ContentId;
  type: string;
  includePlaybackDetails?: IncludePlaybackDetailsType;
}

/**
 * Without a cursor the list starts from its first page.
 */
interface ContentsPageRequest {
  lastSeen?: Cursor;
  rpp?: number;
}

export interface ContentsByEventIdRequest extends ContentsPageRequest {
  eventId: ContentId;
}

export interface ContentsByTagRequest extends ContentsPageRequest {
  /** The tag. */
  id: ContentId;
}

export interface BucketShortcutsRequest {
  sectionName: string;
  lastSeen?: Cursor;
  resultPerPage?: number;
}
