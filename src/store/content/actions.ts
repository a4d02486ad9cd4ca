/*
 * Defines the messages of the content store: type strings, payload shapes and one typed creator
 * per action. Nothing is fetched here; a creator just pairs its type with its payload. Most data
 * follows a request and success pattern, some of it with a failure action, and results repeat the
 * key they were requested with where the payload alone would not show where it belongs. The union
 * at the end is derived from the creators, so creators and action types cannot drift apart.
 */
import type {
  BucketProps,
  BucketShortcuts,
  ContentByIdRequest,
  ContentsByEventIdRequest,
  ContentsByTagRequest,
  FavouritesResponse,
  HistoryResponse,
  PlaylistResponse,
  ProgrammesResponse,
  SectionProps,
  SectionRequest,
  SectionResponse,
} from '@/api/content';
import type {
  ContentId,
  LocalisedProgrammingInfo,
  PagingInfo,
  ProgrammingInfo,
  RawBucket,
  RawItem,
} from '@/api/contentModel';
import { type ActionOf, createAction } from '@/store/createAction';

/**
 * Some strings differ from their keys: FETCH_CONTENTS_BY_TAG_REQUEST has the value "[Content]
 * FETCH_CONTENTS_BY_REQUEST", so search a log for the value. The values must stay distinct, or two
 * actions would land in the same reducer case. `as const` keeps them as literal types, which lets
 * a switch narrow the payload.
 */
export const ContentActionTypes = {
  EMPTY: '[Content] EMPTY',
  EMPTY_SECTION: '[Content] EMPTY_SECTION',
  FETCH_CONTENT_REQUEST: '[Content] FETCH_REQUEST',
  FETCH_CONTENT_SUCCESS: '[Content] FETCH_SUCCESS',
  FETCH_CONTENT_FAILURE: '[Content] FETCH_FAILURE',
  FETCH_CONTENT_NEXT_PAGE_REQUEST: '[Content] FETCH_NEXT_PAGE_REQUEST',
  FETCH_CONTENT_NEXT_FAILURE: '[Content] FETCH_NEXT_CONTENT_FAILURE',
  FETCH_CONTENT_BY_ID_REQUEST: '[Content] FETCH_CONTENT_BY_ID_REQUEST',
  FETCH_CONTENT_BY_ID_SUCCESS: '[Content] FETCH_CONTENT_BY_ID_SUCCESS',
  FETCH_CONTENTS_BY_EVENT_ID_REQUEST: '[Content] FETCH_CONTENTS_BY_EVENT_ID_REQUEST',
  FETCH_CONTENTS_BY_EVENT_ID_SUCCESS: '[Content] FETCH_CONTENTS_BY_EVENT_ID_SUCCESS',
  FETCH_CONTENTS_BY_TAG_REQUEST: '[Content] FETCH_CONTENTS_BY_REQUEST',
  FETCH_CONTENTS_BY_TAG_SUCCESS: '[Content] FETCH_CONTENTS_BY_SUCCESS',
  FETCH_NEXT_CONTENTS_BY_TAG_REQUEST: '[Content] FETCH_NEXT_CONTENTS_BY_TAG_REQUEST',
  FETCH_NEXT_CONTENTS_BY_TAG_SUCCESS: '[Content] FETCH_NEXT_CONTENTS_BY_TAG_SUCCESS',
  FETCH_EPG_NEXT_PROGRAMME_REQUEST: '[Content] FETCH_EPG_NEXT_PROGRAMME_REQUEST',
  FETCH_EPG_NEXT_PROGRAMME_SUCCESS: '[Content] FETCH_EPG_NEXT_PROGRAMME_SUCCESS',
  FETCH_EPG_BY_CHANNEL_ID_REQUEST: '[Content] FETCH_EPG_BY_CHANNEL_ID_REQUEST',
  FETCH_EPG_BY_CHANNEL_ID_SUCCESS: '[Content] FETCH_EPG_BY_CHANNEL_ID_SUCCESS',
  FETCH_EPG_CATEGORY_CHANNEL_REQUEST: '[Content] FETCH_EPG_CATEGORY_CHANNEL_REQUEST',
  FETCH_EPG_CATEGORY_CHANNEL_SUCCESS: '[Content] FETCH_EPG_CATEGORY_CHANNEL_SUCCESS',
  FAVOURITE_CONTENT_REQUEST: '[Content] FAVOURITE_REQUEST',
  FAVOURITE_CONTENT_SUCCESS: '[Content] FAVOURITE_SUCCESS',
  FAVOURITE_CONTENT_FAILURE: '[Content] FAVOURITE_FAILURE',
  FAVOURITE_EPG_CHANNEL_REQUEST: '[Content] FAVOURITE_EPG_CHANNEL_REQUEST',
  FAVOURITE_EPG_CHANNEL_SUCCESS: '[Content] FAVOURITE_EPG_CHANNEL_SUCCESS',
  FAVOURITE_EPG_CHANNEL_FAILURE: '[Content] FAVOURITE_EPG_CHANNEL_FAILURE',
  UPDATE_LOCALIZED_LIVE_PROGRAMME: '[Content] UPDATE_LOCALIZED_LIVE_PROGRAMME',
  UPDATE_LIVE_PROGRAMME: '[Content] UPDATE_LIVE_PROGRAMME',
  UPDATE_WATCH_PROGRESS: '[Content] UPDATE_WATCH_PROGRESS',
  FETCH_SHORTCUTS_REQUEST: '[Content] FETCH_BUCKET_SHORTCUTS_REQUEST',
  FETCH_SHORTCUTS_SUCCESS: '[Content] FETCH_BUCKET_SHORTCUTS_SUCCESS',
  FETCH_SHORTCUTS_FAILURE: '[Content] FETCH_BUCKET_SHORTCUTS_FAILURE',
} as const;

export interface FirstPageRequest extends SectionRequest {
  /** Rows whose first page has not changed keep their further pages, and so the user's place in them. */
  keepsPages?: boolean;
}

/** The result of a section request; which fields are present depends on the section. */
export interface FetchedSection
  extends Partial<SectionResponse & HistoryResponse & FavouritesResponse>,
    Pick<FirstPageRequest, 'keepsPages'> {
  /**
   * The one required field of this type: it tells which section the optional response parts belong
   * to.
   */
  section: string;
  /** The cursor that a section's page was requested with; null for the first page. */
  cursor?: PagingInfo['lastSeen'];
  /** Set when the response is the next page of this bucket. */
  paginatedBucketId?: string;
  /**
   * Held under its own key, while the other responses are spread into the type field by field.
   */
  playlist?: PlaylistResponse;
}

/** Identifies what a failed request was for. */
export interface FailedFetch {
  /**
   * The fields are optional because a failure concerns a section, a bucket, an event or a tag, and
   * just the matching ones are filled in.
   */
  section?: string;
  bucketId?: string;
  eventId?: ContentId;
  /** A tag. */
  id?: ContentId;
  /**
   * Tells a failed further page from a failed first page, which the ids cannot do.
   */
  isNextPage?: boolean;
  /** The failed response, or what was thrown when there was none. */
  response?: unknown;
}

/**
 * The page shape shared by the event and tag results. Their success creators add the event or tag
 * id, without which a page could not be matched to its list.
 */
export interface FetchedItems {
  contentList: RawItem[];
  paging: PagingInfo;
}

/**
 * Used for the request and for its result. `favourite` is the state to reach, true to add and
 * false to remove, so it is not a toggle and repeating a request asks for the same outcome.
 */
interface Favourite {
  id: ContentId;
  type: string;
  favourite: boolean;
}

interface FavouriteChannels {
  channelIds: ContentId[];
  /**
   * One flag for the whole batch: a request cannot add some channels and remove others.
   */
  shouldFavourite: boolean;
}

interface BucketShortcutsRequest {
  section: string;
  /**
   * Limited to the paging fields, so other section properties cannot be passed along with a
   * shortcuts request.
   */
  sectionProps: Pick<SectionProps, 'lastSeen' | 'resultPerPage'>;
}

/**
 * Adding a creator here also adds its action to `ContentAction`, after which reducers can handle
 * it with a typed payload.
 */
export const ContentActions = {
  empty: () => createAction(ContentActionTypes.EMPTY),
  // Names a single section, whereas `empty` carries no payload.
  emptySection: (section: { section: string }) =>
    createAction(ContentActionTypes.EMPTY_SECTION, section),

  fetchContentRequest: (request: FirstPageRequest) =>
    createAction(ContentActionTypes.FETCH_CONTENT_REQUEST, request),
  // Takes the plain section request: `keepsPages` is a matter for first pages.
  fetchContentNextPageRequest: (request: SectionRequest) =>
    createAction(ContentActionTypes.FETCH_CONTENT_NEXT_PAGE_REQUEST, request),
  // Serves first and further pages alike, as there is no success type for a section's next page.
  // `cursor` and `paginatedBucketId` tell the two apart.
  fetchContentSuccess: (response: FetchedSection) =>
    createAction(ContentActionTypes.FETCH_CONTENT_SUCCESS, response),
  fetchContentFailure: (failure: FailedFetch) =>
    createAction(ContentActionTypes.FETCH_CONTENT_FAILURE, failure),
  // Carries the bare error, without the section or bucket that `fetchContentFailure` can name.
  fetchContentNextFailure: (error: unknown) =>
    createAction(ContentActionTypes.FETCH_CONTENT_NEXT_FAILURE, error),

  fetchContentBucketShortcutsRequest: (request: BucketShortcutsRequest) =>
    createAction(ContentActionTypes.FETCH_SHORTCUTS_REQUEST, request),
  // Brings new paging information with the shortcuts, so that a following request can continue
  // from there.
  fetchContentBucketShortcutsSuccess: (response: {
    section: string;
    paging: PagingInfo;
    bucketShortcuts: BucketShortcuts;
  }) => createAction(ContentActionTypes.FETCH_SHORTCUTS_SUCCESS, response),
  fetchContentBucketShortcutsFailure: (request: { section: string }) =>
    createAction(ContentActionTypes.FETCH_SHORTCUTS_FAILURE, request),

  /** Fetches an item unless it is already stored and `force` is off. */
  fetchContentByIdRequest: (request: ContentByIdRequest & { force?: boolean }) =>
    createAction(ContentActionTypes.FETCH_CONTENT_BY_ID_REQUEST, request),
  // The payload is the item itself, with no wrapper and no copy of the request.
  fetchContentByIdSuccess: (item: RawItem) =>
    createAction(ContentActionTypes.FETCH_CONTENT_BY_ID_SUCCESS, item),

  // Sends a REQUEST type although the creator's name lacks that suffix; the tag creators below do
  // the same.
  fetchContentsByEventId: (request: ContentsByEventIdRequest) =>
    createAction(ContentActionTypes.FETCH_CONTENTS_BY_EVENT_ID_REQUEST, request),
  fetchContentsByEventIdSuccess: (page: FetchedItems & { eventId: ContentId }) =>
    createAction(ContentActionTypes.FETCH_CONTENTS_BY_EVENT_ID_SUCCESS, page),

  fetchContentsByTag: (request: ContentsByTagRequest) =>
    createAction(ContentActionTypes.FETCH_CONTENTS_BY_TAG_REQUEST, request),
  fetchContentsByTagSuccess: (page: FetchedItems & { id: ContentId }) =>
    createAction(ContentActionTypes.FETCH_CONTENTS_BY_TAG_SUCCESS, page),
  fetchNextContentsByTag: (request: ContentsByTagRequest) =>
    createAction(ContentActionTypes.FETCH_NEXT_CONTENTS_BY_TAG_REQUEST, request),
  // Further pages of a tag have a success type of their own, unlike those of a section, so a
  // handler knows from the type which kind of page it holds.
  fetchNextContentsByTagSuccess: (page: FetchedItems & { id: ContentId }) =>
    createAction(ContentActionTypes.FETCH_NEXT_CONTENTS_BY_TAG_SUCCESS, page),

  fetchEPGNextProgrammesRequest: (request: { bucketId: string; from: number; to: number }) =>
    createAction(ContentActionTypes.FETCH_EPG_NEXT_PROGRAMME_REQUEST, request),
  // The bucket id is added to the response so that the programmes can be matched to their row.
  fetchEPGNextProgrammesSuccess: (response: ProgrammesResponse & { bucketId: string }) =>
    createAction(ContentActionTypes.FETCH_EPG_NEXT_PROGRAMME_SUCCESS, response),
  fetchEPGByChannelIdRequest: (request: {
    bucketId: string;
    section: string;
    bucketProps?: BucketProps;
  }) => createAction(ContentActionTypes.FETCH_EPG_BY_CHANNEL_ID_REQUEST, request),
  // The payload is the bare bucket; the section from the request is not repeated.
  fetchEPGByChannelIdSuccess: (bucket: RawBucket) =>
    createAction(ContentActionTypes.FETCH_EPG_BY_CHANNEL_ID_SUCCESS, bucket),
  fetchEPGCategoryChannelRequest: (request: { bucketId: string; categoryId: ContentId }) =>
    createAction(ContentActionTypes.FETCH_EPG_CATEGORY_CHANNEL_REQUEST, request),
  // Passes the response on by itself, with no bucket or category id added by this creator.
  fetchEPGCategoryChannelSuccess: (response: ProgrammesResponse) =>
    createAction(ContentActionTypes.FETCH_EPG_CATEGORY_CHANNEL_SUCCESS, response),

  /** Adds a video to the user's favourites, or removes it. */
  favouriteContentRequest: (request: Favourite) =>
    createAction(ContentActionTypes.FAVOURITE_CONTENT_REQUEST, request),
  favouriteContentSuccess: (result: Favourite) =>
    createAction(ContentActionTypes.FAVOURITE_CONTENT_SUCCESS, result),
  // Carries the id without the state that was asked for, so a handler that wants to undo a change
  // must know the earlier state itself.
  favouriteContentFailure: (failure: { id: ContentId }) =>
    createAction(ContentActionTypes.FAVOURITE_CONTENT_FAILURE, failure),

  favouriteEPGChannelRequest: (request: FavouriteChannels) =>
    createAction(ContentActionTypes.FAVOURITE_EPG_CHANNEL_REQUEST, request),
  // Repeats the ids and the flag of the request, so the whole batch can be updated from this one
  // action.
  favouriteEPGChannelSuccess: (result: FavouriteChannels) =>
    createAction(ContentActionTypes.FAVOURITE_EPG_CHANNEL_SUCCESS, result),
  // The payload is the error alone and does not say which channels were concerned.
  favouriteEPGChannelFailure: (error: unknown) =>
    createAction(ContentActionTypes.FAVOURITE_EPG_CHANNEL_FAILURE, error),

  // Takes a list of localised entries, with an optional locale to prefer among them.
  updateLocalisedLiveProgramme: (update: {
    programmingInfo: LocalisedProgrammingInfo[];
    /** A language key, such as "en_US". */
    preferredLocale?: string;
  }) => createAction(ContentActionTypes.UPDATE_LOCALIZED_LIVE_PROGRAMME, update),
  // Concerns one programme under one id, in contrast to the localised list above.
  updateLiveProgramme: (update: { id: ContentId; programme: ProgrammingInfo }) =>
    createAction(ContentActionTypes.UPDATE_LIVE_PROGRAMME, update),
  /** Shows on a video's cards how much of it the user has just watched, as a fraction. */
  updateWatchProgress: (update: { id: ContentId; type: string; fraction: number }) =>
    createAction(ContentActionTypes.UPDATE_WATCH_PROGRESS, update),
};
/**
 * The union of what the creators return, told apart by the literal `type` strings.
 */
export type ContentAction = ActionOf<typeof ContentActions>;
