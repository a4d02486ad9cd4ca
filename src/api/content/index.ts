import { type ContentId, ContentSection, Endpoints } from '@/api/contentModel';
import { bucketPageSchema, contentItemSchema } from '@/api/contentModel/schemas';
import { getContentEndpoint, getEndpointUrl } from '@/api/contentPaths';
import { getApiUrl, path } from '@/api/endPoints';
import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { getBody, parseBody } from '@/api/responseBody';
import { convertUnixToISO } from '@/services/dates';
import { http } from '@/services/dependencyManager';
import type { HttpRequestOptions } from '@/services/http';
import type * as s from '@/utils/schema';
import { getSectionSchema, itemPageSchema, programmesSchema, shortcutsSchema } from './schemas';
import type {
  BucketShortcutsRequest,
  ContentByIdRequest,
  ContentsByEventIdRequest,
  ContentsByTagRequest,
  SectionRequest,
} from './types';

export type * from './types';

type QueryParams = NonNullable<HttpRequestOptions['queryParams']>;

/** The HTTP client would send an undefined value as an empty string. */
function omitUndefined(params: QueryParams): QueryParams | undefined {
  const pairs = Object.entries(params).filter(([, value]) => value !== undefined);
  return pairs.length > 0 ? Object.fromEntries(pairs) : undefined;
}

const get = <T>(subject: string, schema: s.Schema<T>, url: string, params: QueryParams = {}) =>
  parseBody(schema, http().get(url, { queryParams: omitUndefined(params) }), subject);

function getSectionQuery({ section, bucketId, sectionProps, bucketProps }: SectionRequest) {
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
  const defaults = SECTION_DEFAULTS.query;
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

  getById: ({ id, type, includePlaybackDetails }: ContentByIdRequest) =>
    get('item', contentItemSchema, path(getContentEndpoint(type, 'getData'), id), {
      includePlaybackDetails,
    }),

  getContentsByEventId: ({ eventId, rpp = 5, lastSeen }: ContentsByEventIdRequest) =>
    get('item page', itemPageSchema, getApiUrl('v4', Endpoints.CONTENT_BY_EVENT_ID, eventId), {
      rpp,
      lastSeen: lastSeen || undefined,
    }),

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

  getEPGChannelsByChannelId: ({ bucketProps, ...request }: SectionRequest) =>
    get('channels', bucketPageSchema, getApiUrl('v4', getEndpointUrl(request)), {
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
    get('programmes', programmesSchema, getApiUrl('v4', Endpoints.EPG_PROGRAMMES), {
      categorisedChannelId: channels,
      channelId: channels,
      from: convertUnixToISO(from),
      to: convertUnixToISO(to),
    }),

  createVodFavourite: (id: ContentId) => getBody(http().put(path(Endpoints.FAVOURITE, id), {})),
  deleteVodFavourite: (id: ContentId) => getBody(http().delete(path(Endpoints.FAVOURITE, id), {})),

  favouriteEPGChannels: (channels: ContentId[]) =>
    getBody(http().post(Endpoints.EPG_FAVOURITE_CHANNEL, { channels })),
  unfavouriteEPGChannels: (channels: ContentId[]) =>
    getBody(http().post(Endpoints.EPG_UNFAVOURITE_CHANNEL, { channels })),
};
