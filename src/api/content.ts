import { convertUnixToISO } from '@/services/dates';
import { http } from '@/services/dependencyManager';
import type { HttpRequestOptions } from '@/services/http';
import { bodyOf } from './bodyOf';
import {
  type ContentId,
  type ContentItem,
  ContentSection,
  type DisplayMode,
  Endpoints,
  type HeroData,
  type IncludePlaybackDetailsType,
  type PagingInfo,
  type SentBucket,
  type SentItem,
  type SentProgramme,
} from './contentModel';
import { getContentEndpoint, getEndpointUrl } from './contentPaths';
import { addressIn, path } from './endPoints';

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
  /** For the channels of a programme guide, as `includeLastSeen`. */
  pd?: string | number;
  includeLastSeen?: boolean;
}

export interface SectionRequest {
  section: string;
  endpoint?: string;
  /** Of a playlist. */
  id?: ContentId;
  /** Under which the store holds the bucket that is asked for. */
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

export interface SectionAnswer {
  buckets?: SentBucket[];
  bucketShortcuts?: BucketShortcuts;
  heroes?: HeroData[];
  paging?: PagingInfo;
  seo?: Record<string, unknown>;
}

export interface PlaylistAnswer {
  id: ContentId;
  title?: string;
  description?: string;
  coverUrl?: string;
  smallCoverUrl?: string;
  tags?: string[];
  metaFields?: Record<string, unknown>;
  vods?: SentItem[];
  paging?: PagingInfo;
}

export interface HistoryAnswer {
  vods?: SentItem[];
  paging?: PagingInfo;
}

export interface FavouritesAnswer {
  content?: SentItem[];
  paging?: PagingInfo;
}

export type AnySectionAnswer =
  SectionAnswer | SentBucket | PlaylistAnswer | HistoryAnswer | FavouritesAnswer;

export interface ItemPage {
  contentItems: SentItem[];
  paging: PagingInfo;
}

export interface ProgrammesAnswer {
  /** The programmes of each channel, by its id. */
  channels: Record<string, SentProgramme[]>;
  maxProgrammeWindow?: number;
  maxProgrammeWindowSecs?: number;
}

export interface ContentByIdRequest {
  id: ContentId;
  type: string;
  includePlaybackDetails?: IncludePlaybackDetailsType;
}

export interface ContentsPageRequest {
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

type QueryParams = NonNullable<HttpRequestOptions['queryParams']>;

/** The client sends an absent value as an empty text, so those that are not given are left out. */
function given(params: QueryParams): QueryParams | undefined {
  const pairs = Object.entries(params).filter(([, value]) => value !== undefined);
  return pairs.length > 0 ? Object.fromEntries(pairs) : undefined;
}

const get = <Answer>(url: string, queryParams: QueryParams = {}) =>
  bodyOf(http().get<Answer>(url, { queryParams: given(queryParams) }));

function sectionQuery({ section, bucketId, sectionProps, bucketProps }: SectionRequest) {
  const props = bucketId && bucketProps ? bucketProps : sectionProps;
  const zo = (section === ContentSection.SCHEDULE && props?.zoneOffset) || undefined;
  if (bucketId && bucketProps) {
    return {
      rpp: bucketProps.resultPerPage,
      displayContentAvailableOnSignIn: bucketProps.displayContentAvailableOnSignIn || undefined,
      displayGeoblocked: bucketProps.displayGeoblocked,
      lastSeen: bucketProps.lastSeen || undefined,
      zo,
    };
  }
  if (!sectionProps) return {};
  return {
    bpp: sectionProps.bucketPerPage,
    rpp: sectionProps.resultPerPage,
    bspp: sectionProps.bucketShortcutsPerPage,
    displaySectionLinkBuckets: sectionProps.displaySectionLinkBuckets ?? 'HIDE',
    displayEpgBuckets: sectionProps.displayEpgBuckets ?? 'HIDE',
    displayEmptyBucketShortcuts: sectionProps.displayEmptyBucketShortcuts ?? 'SHOW',
    displayContentAvailableOnSignIn: sectionProps.displayContentAvailableOnSignIn || undefined,
    lastSeen: sectionProps.lastSeen || undefined,
    displayGeoblocked: sectionProps.displayGeoblocked || undefined,
    zo,
  };
}

interface BucketShortcutsRequest {
  sectionName: string;
  lastSeen?: Cursor;
  resultPerPage?: number;
}

export const getBucketShortcuts = ({
  sectionName,
  lastSeen = '',
  resultPerPage,
}: BucketShortcutsRequest) =>
  get<BucketShortcuts>(addressIn('v4', Endpoints.CONTENT, sectionName, 'bucket-shortcuts'), {
    rpp: resultPerPage,
    lastSeen,
  });

export const ContentApi = {
  getSection: (request: SectionRequest) =>
    get<AnySectionAnswer>(addressIn('v4', getEndpointUrl(request)), sectionQuery(request)),

  getBucketShortcuts,

  getById: ({ id, type, includePlaybackDetails }: ContentByIdRequest) =>
    get<ContentItem>(path(getContentEndpoint(type, 'getData'), id), {
      includePlaybackDetails,
    }),

  getContentsByEventId: ({ eventId, rpp = 5, lastSeen }: ContentsByEventIdRequest) =>
    get<ItemPage>(addressIn('v4', Endpoints.CONTENT_BY_EVENT_ID, eventId), {
      rpp,
      lastSeen: lastSeen || undefined,
    }),

  getContentsByTag: ({ id, rpp = 5, lastSeen }: ContentsByTagRequest) =>
    get<ItemPage>(addressIn('v3', Endpoints.CONTENT_BY_TAG), {
      tag: id,
      rpp,
      lastSeen: lastSeen || undefined,
    }),

  getEPGChannelsByCategoryId: ({ categoryId }: { categoryId: ContentId }) =>
    get<ProgrammesAnswer>(addressIn('v4', Endpoints.EPG_CATEGORY, categoryId, 'channels')),

  getEPGChannelsByChannelId: ({ bucketProps, ...request }: SectionRequest) =>
    get<SentBucket>(addressIn('v4', getEndpointUrl(request)), {
      rpp: bucketProps?.resultPerPage,
      pd: bucketProps?.pd,
      lastSeen: bucketProps?.lastSeen || undefined,
      includeLastSeen: bucketProps?.includeLastSeen,
    }),

  getEPGNextProgrammes: ({
    channels = [],
    from,
    to,
  }: {
    channels?: ContentId[];
    from: number;
    to: number;
  }) =>
    get<ProgrammesAnswer>(addressIn('v4', Endpoints.EPG_PROGRAMMES), {
      categorisedChannelId: channels,
      channelId: channels,
      from: convertUnixToISO(from),
      to: convertUnixToISO(to),
    }),

  createVodFavourite: (id: ContentId) => bodyOf(http().put(path(Endpoints.FAVOURITE, id), {})),
  deleteVodFavourite: (id: ContentId) => bodyOf(http().delete(path(Endpoints.FAVOURITE, id), {})),

  favouriteEPGChannels: (channels: ContentId[]) =>
    bodyOf(http().post(Endpoints.EPG_FAVOURITE_CHANNEL, { channels })),
  unfavouriteEPGChannels: (channels: ContentId[]) =>
    bodyOf(http().post(Endpoints.EPG_UNFAVOURITE_CHANNEL, { channels })),
};
