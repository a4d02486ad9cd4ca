/*
 * Requests content from the server: sections and their buckets, single items, item pages,
 * programme guides and favourites. The reads go through `get`, which drops undefined parameters,
 * sends the request and parses the body against a schema. `getSection` derives its URL, query and
 * schema from one `SectionRequest`, so the fields of that request must agree with one another. The
 * calls that change favourites skip `get` and hand the reply to `getBody` without a schema.
 */
import { convertUnixToISO } from '@/services/dates';
import { http } from '@/services/dependencyManager';
import type { HttpRequestOptions } from '@/services/http';
import * as s from '@/utils/schema';
import {
  type ContentId,
  ContentSection,
  type DisplayMode,
  Endpoints,
  type HeroData,
  type IncludePlaybackDetailsType,
  type PagingInfo,
  type RawBucket,
  type RawItem,
  type RawProgramme,
} from './contentModel';
import {
  bucketPageSchema,
  bucketSchema,
  contentId,
  contentItemSchema,
  heroSchema,
  list,
  optionalArray,
  optionalPaging,
  pagingSchema,
  playlistHeaderFields,
  programmeSchema,
  programmeWindowFields,
  rawItemSchema,
} from './contentModel/schemas';
import { getContentEndpoint, getEndpointUrl } from './contentPaths';
import { getApiUrl, path } from './endPoints';
import { getBody, parseBody } from './responseBody';
import { SECTION_DEFAULTS } from './sectionDefaults';

type Cursor = PagingInfo['lastSeen'];

interface DisplayProps {
  resultPerPage?: number;
  lastSeen?: Cursor;
  /**
   * Sent only for the schedule section; for other sections it has no effect.
   */
  zoneOffset?: string;
  displayContentAvailableOnSignIn?: boolean;
  /**
   * An empty string is left out of a section's query but kept in a bucket's.
   */
  displayGeoblocked?: DisplayMode | '';
}

export interface SectionProps extends DisplayProps {
  bucketPerPage?: number;
  bucketShortcutsPerPage?: number;
  /**
   * When this or one of the next two is absent, `SECTION_DEFAULTS.query` supplies the value.
   */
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
  /**
   * This or `bucketExid` makes the response be read as a page of one bucket, whereas the query
   * depends on `bucketId` and `bucketProps`. A request for a bucket therefore needs a field from
   * the first pair and both of the second.
   */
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

export interface PlaylistResponse {
  id: ContentId;
  title?: string;
  description?: string;
  coverUrl?: string;
  smallCoverUrl?: string;
  tags?: string[];
  metaFields?: Record<string, unknown>;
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

/**
 * The request decides which member comes back. The fields alone are a weak guide, since both a
 * playlist and the history hold `vods`.
 */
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

const items = list(rawItemSchema);

/**
 * The `exid` is converted to text, as `BucketShortcuts` requires, whatever form the id arrives in.
 */
const shortcutsSchema: s.Schema<BucketShortcuts> = s.object({
  items: list(
    s.object({ exid: s.map(contentId, String), name: s.stringOrEmpty, iconUrl: s.optionalString }),
  ),
  paging: pagingSchema,
});

const sectionSchema: s.Schema<SectionResponse> = s.object({
  buckets: list(bucketSchema),
  bucketShortcuts: s.optional(shortcutsSchema),
  heroes: optionalArray(heroSchema),
  paging: optionalPaging,
  seo: s.optional(s.anyObject),
});

const historyFields = { vods: items, paging: pagingSchema };

/** These endpoints return a plain list, which the store presents as a section. */
const listSchemas: Record<string, s.Schema<AnySectionResponse> | undefined> = {
  [Endpoints.PLAYLIST]: s.object({ ...playlistHeaderFields, ...historyFields, id: contentId }),
  [Endpoints.HISTORY]: s.object(historyFields),
  [Endpoints.FAVOURITE]: s.object({ content: items, paging: pagingSchema }),
};

/**
 * The list endpoints take precedence, so a playlist request that also names a bucket is still read
 * as a playlist. Otherwise either bucket field selects a bucket page: `{ section, bucketExid: '12'
 * }` gives `bucketPageSchema`, and `{ section }` alone gives `sectionSchema`.
 */
const getSectionSchema = ({
  endpoint = '',
  bucket,
  bucketExid,
}: SectionRequest): s.Schema<AnySectionResponse> =>
  listSchemas[endpoint] ?? (bucket || bucketExid ? bucketPageSchema : sectionSchema);

const itemPageSchema: s.Schema<ItemPage> = s.object({ contentItems: items, paging: pagingSchema });

const programmesSchema: s.Schema<ProgrammesResponse> = s.object({
  ...programmeWindowFields,
  channels: s.record(s.array(programmeSchema)),
});

type QueryParams = NonNullable<HttpRequestOptions['queryParams']>;

/** The HTTP client would send an undefined value as an empty string. */
function omitUndefined(params: QueryParams): QueryParams | undefined {
  // Only undefined is dropped; null, false, 0 and empty strings stay. For example, `{ rpp: 5,
  // lastSeen: undefined }` becomes `{ rpp: 5 }`. Callers that want another falsy value left out
  // must turn it into undefined first, as the `|| undefined` expressions below do.
  const pairs = Object.entries(params).filter(([, value]) => value !== undefined);
  return pairs.length > 0 ? Object.fromEntries(pairs) : undefined;
}

/**
 * The subject is passed to `parseBody` as a label for what is being parsed; it does not affect the
 * request.
 */
const get = <T>(subject: string, schema: s.Schema<T>, url: string, params: QueryParams = {}) =>
  parseBody(schema, http().get(url, { queryParams: omitUndefined(params) }), subject);

/**
 * Builds the parameters for either one bucket or a whole section, and leaves the removal of
 * undefined ones to `get`.
 */
function getSectionQuery({ section, bucketId, sectionProps, bucketProps }: SectionRequest) {
  // Bucket props count only together with a `bucketId`; if either is missing, the section props
  // apply.
  const props = bucketId && bucketProps ? bucketProps : sectionProps;
  // The `||` turns both the false of another section and an empty offset into undefined, so that
  // neither is sent.
  const zo = (section === ContentSection.SCHEDULE && props?.zoneOffset) || undefined;
  if (bucketId && bucketProps) {
    // No display defaults are added for a bucket. `displayContentAvailableOnSignIn` is sent only
    // when true, because false becomes undefined and is dropped.
    return {
      rpp: bucketProps.resultPerPage,
      displayContentAvailableOnSignIn: bucketProps.displayContentAvailableOnSignIn || undefined,
      displayGeoblocked: bucketProps.displayGeoblocked,
      lastSeen: bucketProps.lastSeen || undefined,
      zo,
    };
  }
  // Without section props the query is empty: even the defaults are not sent.
  if (!sectionProps) return {};
  const defaults = SECTION_DEFAULTS.query;
  // The defaults use `??`, so they replace only null or undefined and any other value of the
  // caller is kept. The fields with `||` are instead omitted for every falsy value.
  return {
    bpp: sectionProps.bucketPerPage,
    rpp: sectionProps.resultPerPage,
    bspp: sectionProps.bucketShortcutsPerPage,
    displaySectionLinkBuckets:
      sectionProps.displaySectionLinkBuckets ?? defaults.displaySectionLinkBuckets,
    displayEpgBuckets: sectionProps.displayEpgBuckets ?? defaults.displayEpgBuckets,
    displayEmptyBucketShortcuts:
      sectionProps.displayEmptyBucketShortcuts ?? defaults.displayEmptyBucketShortcuts,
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

/**
 * The cursor defaults to an empty string, which `omitUndefined` keeps, so `lastSeen` is sent even
 * for the first page. The other reads here omit an empty cursor.
 */
export const getBucketShortcuts = ({
  sectionName,
  lastSeen = '',
  resultPerPage,
}: BucketShortcutsRequest) =>
  get(
    'shortcuts',
    shortcutsSchema,
    getApiUrl('v4', Endpoints.CONTENT, sectionName, 'bucket-shortcuts'),
    {
      rpp: resultPerPage,
      lastSeen,
    },
  );

export const ContentApi = {
  getSection: (request: SectionRequest) =>
    get(
      'section',
      getSectionSchema(request),
      getApiUrl('v4', getEndpointUrl(request)),
      getSectionQuery(request),
    ),

  getBucketShortcuts,

  // The type chooses the endpoint and the id completes its path. Unlike the other reads, this one
  // adds no API version through `getApiUrl`.
  getById: ({ id, type, includePlaybackDetails }: ContentByIdRequest) =>
    get('item', contentItemSchema, path(getContentEndpoint(type, 'getData'), id), {
      includePlaybackDetails,
    }),

  // Asks for 5 items unless `rpp` is given. A null or empty cursor is left out.
  getContentsByEventId: ({ eventId, rpp = 5, lastSeen }: ContentsByEventIdRequest) =>
    get('item page', itemPageSchema, getApiUrl('v4', Endpoints.CONTENT_BY_EVENT_ID, eventId), {
      rpp,
      lastSeen: lastSeen || undefined,
    }),

  // The tag travels as a query parameter on a v3 URL, while the event id above is part of a v4
  // path.
  getContentsByTag: ({ id, rpp = 5, lastSeen }: ContentsByTagRequest) =>
    get('item page', itemPageSchema, getApiUrl('v3', Endpoints.CONTENT_BY_TAG), {
      tag: id,
      rpp,
      lastSeen: lastSeen || undefined,
    }),

  getEPGChannelsByCategoryId: ({ categoryId }: { categoryId: ContentId }) =>
    get(
      'programmes',
      programmesSchema,
      getApiUrl('v4', Endpoints.EPG_CATEGORY, categoryId, 'channels'),
    ),

  // `bucketProps` is taken out of the request first, so the URL is built from the remaining fields
  // and the props reach only the query. An `includeLastSeen` of false is still sent, since only
  // undefined is dropped.
  getEPGChannelsByChannelId: ({ bucketProps, ...request }: SectionRequest) =>
    get('channels', bucketPageSchema, getApiUrl('v4', getEndpointUrl(request)), {
      rpp: bucketProps?.resultPerPage,
      pd: bucketProps?.pd,
      lastSeen: bucketProps?.lastSeen || undefined,
      includeLastSeen: bucketProps?.includeLastSeen,
    }),

  // The same ids are sent under both channel parameters. The default empty list is not undefined,
  // so `omitUndefined` keeps it. `from` and `to` are Unix times and go out as ISO text.
  getEPGNextProgrammes: ({
    channels = [],
    from,
    to,
  }: {
    channels?: ContentId[];
    from: number;
    to: number;
  }) =>
    get('programmes', programmesSchema, getApiUrl('v4', Endpoints.EPG_PROGRAMMES), {
      categorisedChannelId: channels,
      channelId: channels,
      from: convertUnixToISO(from),
      to: convertUnixToISO(to),
    }),

  // Adding and removing use the same path and differ only in the HTTP method.
  createVodFavourite: (id: ContentId) => getBody(http().put(path(Endpoints.FAVOURITE, id), {})),
  deleteVodFavourite: (id: ContentId) => getBody(http().delete(path(Endpoints.FAVOURITE, id), {})),

  // Takes several channels in one call. Adding and removing are separate POST endpoints here, with
  // the ids in the body instead of the path.
  favouriteEPGChannels: (channels: ContentId[]) =>
    getBody(http().post(Endpoints.EPG_FAVOURITE_CHANNEL, { channels })),
  unfavouriteEPGChannels: (channels: ContentId[]) =>
    getBody(http().post(Endpoints.EPG_UNFAVOURITE_CHANNEL, { channels })),
};
