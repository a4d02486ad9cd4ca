import type {
  ContentId,
  DisplayMode,
  HeroData,
  IncludePlaybackDetailsType,
  PagingInfo,
  PlaylistHeader,
  RawBucket,
  RawItem,
  RawProgramme,
} from '@/api/contentModel';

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

export interface BucketShortcuts {
  items: { exid: string; name: string; iconUrl?: string }[];
  paging: PagingInfo;
}

export interface SectionResponse {
  buckets?: RawBucket[];
  bucketShortcuts?: BucketShortcuts;
  heroes?: HeroData[];
  paging?: PagingInfo;
  seo?: Record<string, unknown>;
}

export interface PlaylistResponse extends PlaylistHeader {
  id: ContentId;
  vods?: RawItem[];
  paging?: PagingInfo;
}

export interface HistoryResponse {
  vods?: RawItem[];
  paging?: PagingInfo;
}

export interface FavouritesResponse {
  content?: RawItem[];
  paging?: PagingInfo;
}

export type AnySectionResponse =
  SectionResponse | RawBucket | PlaylistResponse | HistoryResponse | FavouritesResponse;

export interface ItemPage {
  contentItems: RawItem[];
  paging: PagingInfo;
}

export interface ProgrammesResponse {
  /** The programmes of each channel, by its id. */
  channels: Record<string, RawProgramme[]>;
  maxProgrammeWindow?: number;
  maxProgrammeWindowSecs?: number;
}

export interface ContentByIdRequest {
  id: ContentId;
  type: string;
  includePlaybackDetails?: IncludePlaybackDetailsType;
}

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
