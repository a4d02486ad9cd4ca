/*
 * Runs the requests of the content slice. `contentSagas` connects each request action to a worker,
 * which reads what it needs from the store, calls the API and puts a success or failure action;
 * workers share data only through the store. Section pages pass from `handleFetchContent` through
 * `fetchRows`, which may go on to further pages, to `fetchSection`, which loads a single one. API
 * errors are caught in the workers, so they become actions instead of ending the saga above.
 */
import type { Action } from 'redux';
import { call, put, race, select, take } from 'typed-redux-saga';
import { ContentApi } from '@/api/content';
import { getContentKey } from '@/api/contentModel';
import { queueTask } from '@/platform/tasks';
import { callNotSavedAlert } from '@/services/alerts';
import { isTemporary } from '@/services/http/HttpError';
import { onEvery, onLatest, onPages, until } from '@/store/effects';
import { ContentActions, ContentActionTypes, type FirstPageRequest } from './actions';
import { getBucketKey } from './normalize';
import { getSection } from './prefetch';
import { buildSectionRequest, getBucketParams, toFetchedSection } from './sectionRequest';
import { countRows, getRawBuckets } from './sections';
import { ContentSelectors } from './selectors';

/** The programmes of all channels of a long guide, arriving at once, would block a frame. */
const CHANNELS_PER_REQUEST = 25;

/**
 * Looks up the action type by the name of its creator; a union of names gives a union of actions.
 */
type Request<Name extends keyof typeof ContentActions> = ReturnType<(typeof ContentActions)[Name]>;

export function* contentSagas() {
  // A language change empties the catalogue, which makes a pending page stale.
  const fetchContent = until(ContentActionTypes.EMPTY, handleFetchContent);
  // The key tells the lists apart: 'home/' is the section itself and 'home/5' its row 5, so each
  // has its own paging.
  yield onPages(
    [ContentActionTypes.FETCH_CONTENT_REQUEST, fetchContent],
    [ContentActionTypes.FETCH_CONTENT_NEXT_PAGE_REQUEST, fetchContent],
    ({ payload: { section, bucketId } }) => `${section}/${bucketId ?? ''}`,
  );
  yield onEvery(ContentActionTypes.FETCH_SHORTCUTS_REQUEST, handleFetchShortcuts);
  yield onEvery(ContentActionTypes.FAVOURITE_CONTENT_REQUEST, handleFavouriteContent);
  yield onLatest(ContentActionTypes.FETCH_CONTENT_BY_ID_REQUEST, handleFetchContentById);
  yield onEvery(
    ContentActionTypes.FETCH_CONTENTS_BY_EVENT_ID_REQUEST,
    handleFetchContentsByEventId,
  );
  // As strings, the ids 7 and '7' share one key.
  yield onPages(
    [ContentActionTypes.FETCH_CONTENTS_BY_TAG_REQUEST, handleFetchContentsByTag],
    [ContentActionTypes.FETCH_NEXT_CONTENTS_BY_TAG_REQUEST, handleFetchContentsByTag],
    ({ payload }) => String(payload.id),
  );
  // The guide requests each day only once, so a newer request must not cancel an older one.
  yield onEvery(
    ContentActionTypes.FETCH_EPG_NEXT_PROGRAMME_REQUEST,
    until(ContentActionTypes.EMPTY, handleFetchNextProgrammes),
  );
  yield onLatest(ContentActionTypes.FETCH_EPG_CATEGORY_CHANNEL_REQUEST, handleFetchCategory);
  yield onEvery(ContentActionTypes.FAVOURITE_EPG_CHANNEL_REQUEST, handleFavouriteChannels);
  yield onLatest(ContentActionTypes.FETCH_EPG_BY_CHANNEL_ID_REQUEST, handleFetchChannels);
}

/** Copies an object's own fields, such as the response and body of an `HttpError`. */
const getOwnFields = (error: unknown): object => ({ ...Object(error) });

/** Parsing a page and rendering its rows in one turn would delay the scroll that requested it. */
const waitForNextTurn = () => new Promise<void>(resolve => queueTask(resolve, 'soon'));

function* fetchSection(requested: FirstPageRequest, isNextPage: boolean) {
  const { section, bucketId, keepsPages } = requested;
  try {
    // A snapshot from before the request. The paging read from it below is the one the request was
    // built from, even if the store changes meanwhile.
    const content = yield* select(ContentSelectors.getState);
    const request = buildSectionRequest(content, requested, isNextPage);
    const response = yield* call(getSection, request);
    // A first page skips this wait, as no scroll is in progress for it.
    if (isNextPage) yield* call(waitForNextTurn);
    const { paging } = content.sections[section] ?? {};
    const fetched = toFetchedSection(response, request, paging);
    yield* put(ContentActions.fetchContentSuccess({ ...fetched, keepsPages }));
  } catch (error) {
    // The error's fields come first, so they cannot overwrite the three that say which list
    // failed.
    const failure = { ...getOwnFields(error), section, bucketId, isNextPage };
    yield* put(ContentActions.fetchContentFailure(failure));
  }
}

const isSectionPage = (action: Action): action is Request<'fetchContentSuccess'> =>
  action.type === ContentActionTypes.FETCH_CONTENT_SUCCESS;

/** Matches a new first page of a row, after which a pending next page would leave a gap. */
const restartsRow = (bucketId: string) => (action: Action) =>
  isSectionPage(action) &&
  !action.payload.paginatedBucketId &&
  getRawBuckets(action.payload)?.some(bucket => getBucketKey(bucket) === bucketId) === true;

/**
 * Matches a first page that brings its own shortcuts, which makes a separate request for them
 * redundant. A page without shortcuts must not match, or the section would be left with none.
 */
const restartsShortcuts = (section: string) => (action: Action) =>
  isSectionPage(action) &&
  action.payload.section === section &&
  action.payload.cursor === null &&
  action.payload.bucketShortcuts !== undefined;

/**
 * A list requests its next page only once it has grown. So a page of empty rows, or of rows that are
 * already shown because a refresh has restarted the paging, leads straight on to the next page.
 */
function* fetchRows(request: FirstPageRequest, isNextPage: boolean): Generator {
  const { section, sectionProps } = request;
  // Kept to compare the cursor and the number of rows with those after the fetch.
  const before = yield* select(ContentSelectors.getState);
  yield* fetchSection(request, isNextPage);
  const after = yield* select(ContentSelectors.getState);

  const { paging, error } = after.sections[section] ?? {};
  // A first page starts over, so its cursor may be the one that a failed next page has left.
  const lastSeen = isNextPage ? before.sections[section]?.paging.lastSeen : null;
  // An unchanged cursor would load the same page again without end, so it counts as the end of the
  // list.
  const hasNext = !error && paging?.moreDataAvailable && paging.lastSeen !== lastSeen;
  // After a first page a single row is enough to stop. After a next page there must be more than
  // before: with 6 rows shown, 6 leads on to another page and 7 stops.
  const shownCount = isNextPage ? countRows(before, section) : 0;
  if (!hasNext || countRows(after, section) > shownCount) return;
  // Clears the cursor that the caller may have passed, because it belongs to the page just
  // fetched.
  const next = { ...request, sectionProps: { ...sectionProps, lastSeen: undefined } };
  // The watcher ignores this action while this worker runs; it only sets the loading flag.
  yield* put(ContentActions.fetchContentNextPageRequest(next));
  // The nested call takes its own snapshot, so each page is compared with the state just before
  // it.
  yield* fetchRows(next, true);
}

function* handleFetchContent({
  type,
  payload,
}: Request<'fetchContentRequest' | 'fetchContentNextPageRequest'>) {
  const { bucketId } = payload;
  const isNextPage = type === ContentActionTypes.FETCH_CONTENT_NEXT_PAGE_REQUEST;
  // Only whole sections lead on to further pages; a row loads one page per request. If its first
  // page arrives again meanwhile, the race cancels the fetch, and the cancelled worker puts
  // neither success nor failure.
  if (!bucketId) yield* fetchRows(payload, isNextPage);
  else yield* race([call(fetchSection, payload, isNextPage), take(restartsRow(bucketId))]);
}

function* handleFetchShortcuts({ payload }: Request<'fetchContentBucketShortcutsRequest'>) {
  // Whichever comes first cancels the other, so older shortcuts cannot overwrite those that came
  // with the page.
  yield* race([call(fetchShortcuts, payload), take(restartsShortcuts(payload.section))]);
}

function* fetchShortcuts({
  section,
  sectionProps,
}: Request<'fetchContentBucketShortcutsRequest'>['payload']) {
  try {
    // Read before the request and returned with the result, so the success action carries the
    // paging as it was at the start.
    const { paging } = yield* select(ContentSelectors.getSection, section);
    // `sectionProps` is spread last, so a `sectionName` in it would win.
    const request = { sectionName: section, ...sectionProps };
    const bucketShortcuts = yield* call(ContentApi.getBucketShortcuts, request);
    yield* put(
      ContentActions.fetchContentBucketShortcutsSuccess({ section, paging, bucketShortcuts }),
    );
  } catch {
    yield* put(ContentActions.fetchContentBucketShortcutsFailure({ section }));
  }
}

function* handleFavouriteContent({ payload }: Request<'favouriteContentRequest'>) {
  const { id, type, favourite } = payload;
  try {
    // `favourite` is the wanted state, not the current one: true creates the favourite and false
    // deletes it.
    const change = favourite ? ContentApi.createVodFavourite : ContentApi.deleteVodFavourite;
    const response = yield* call(change, id);
    // The requested values come last and win over fields of the same name in the response. A
    // response without a body adds nothing.
    yield* put(
      ContentActions.favouriteContentSuccess({ ...getOwnFields(response), id, type, favourite }),
    );
  } catch (error) {
    yield* put(ContentActions.favouriteContentFailure({ ...getOwnFields(error), id }));
    callNotSavedAlert(error);
  }
}

/** Returns the error of a failed request. */
export function* handleFetchContentById({ payload }: Request<'fetchContentByIdRequest'>) {
  const stored = yield* select(ContentSelectors.getContent, getContentKey(payload));
  // Ends without any action, and returns undefined just as a successful request does. `force`
  // loads the item again.
  if (stored && !payload.force) return;
  try {
    yield* put(ContentActions.fetchContentByIdSuccess(yield* call(ContentApi.getById, payload)));
  } catch (error) {
    // Only a missing item is replaced by the videos of the event with its id.
    if (!isTemporary(error)) {
      // Handled by `handleFetchContentsByEventId`. The failure action below is put in either case.
      yield* put(ContentActions.fetchContentsByEventId({ eventId: payload.id }));
    }
    yield* put(ContentActions.fetchContentFailure(getOwnFields(error)));
    // Returned rather than thrown, so a saga that calls this worker can check the result without a
    // `try`.
    return error;
  }
}

function* handleFetchContentsByEventId({ payload }: Request<'fetchContentsByEventId'>) {
  const { eventId } = payload;
  try {
    const { contentItems, paging } = yield* call(ContentApi.getContentsByEventId, payload);
    yield* put(
      ContentActions.fetchContentsByEventIdSuccess({ contentList: contentItems, eventId, paging }),
    );
  } catch (error) {
    // `eventId` identifies the list that failed.
    yield* put(ContentActions.fetchContentFailure({ ...getOwnFields(error), eventId }));
  }
}

function* handleFetchContentsByTag({
  payload,
}: Request<'fetchContentsByTag' | 'fetchNextContentsByTag'>) {
  const { id, lastSeen } = payload;
  try {
    const { contentItems, paging } = yield* call(ContentApi.getContentsByTag, payload);
    // The cursor alone decides: without `lastSeen` this is a first page. The failure below derives
    // `isNextPage` in the same way.
    const succeed = lastSeen
      ? ContentActions.fetchNextContentsByTagSuccess
      : ContentActions.fetchContentsByTagSuccess;
    yield* put(succeed({ contentList: contentItems, id, paging }));
  } catch (error) {
    const failure = { ...getOwnFields(error), id, isNextPage: Boolean(lastSeen) };
    yield* put(ContentActions.fetchContentFailure(failure));
  }
}

function* handleFetchNextProgrammes({ payload }: Request<'fetchEPGNextProgrammesRequest'>) {
  const { bucketId } = payload;
  try {
    // Read once, so channels that are added during the loop are not requested.
    const ids = yield* select(ContentSelectors.getEPGChannelIdsByBucketId, bucketId);
    let start = 0;
    // 60 channels go out as 25, 25 and 10. The body runs at least once, so a bucket without
    // channels still sends one request, with an empty list.
    do {
      const channels = ids.slice(start, start + CHANNELS_PER_REQUEST);
      const response = yield* call(ContentApi.getEPGNextProgrammes, { ...payload, channels });
      // Each batch is passed on as it arrives; if a later one fails, the earlier ones have already
      // been delivered.
      yield* put(ContentActions.fetchEPGNextProgrammesSuccess({ ...response, bucketId }));
      start += CHANNELS_PER_REQUEST;
    } while (start < ids.length);
  } catch (error) {
    yield* put(ContentActions.fetchContentFailure({ ...getOwnFields(error), bucketId }));
  }
}

function* handleFetchCategory({ payload }: Request<'fetchEPGCategoryChannelRequest'>) {
  const { bucketId } = payload;
  try {
    const response = yield* call(ContentApi.getEPGChannelsByCategoryId, payload);
    // Shares the success action of the next programmes, so a change to how that is reduced affects
    // both.
    yield* put(ContentActions.fetchEPGNextProgrammesSuccess({ ...response, bucketId }));
  } catch (error) {
    yield* put(ContentActions.fetchContentFailure({ ...getOwnFields(error), bucketId }));
  }
}

function* handleFavouriteChannels({ payload }: Request<'favouriteEPGChannelRequest'>) {
  try {
    const change = payload.shouldFavourite
      ? ContentApi.favouriteEPGChannels
      : ContentApi.unfavouriteEPGChannels;
    // The response is not used; the success action repeats the requested channels.
    yield* call(change, payload.channelIds);
    yield* put(ContentActions.favouriteEPGChannelSuccess(payload));
  } catch (error) {
    // Passes on the error itself, unlike the other workers, which copy its fields.
    yield* put(ContentActions.favouriteEPGChannelFailure(error));
    callNotSavedAlert(error);
  }
}

function* handleFetchChannels({ payload }: Request<'fetchEPGByChannelIdRequest'>) {
  const { bucketId, section, bucketProps } = payload;
  // Ends silently: without a bucket id there is no list that a failure could refer to.
  if (!bucketId) return;
  try {
    const bucket = yield* select(ContentSelectors.getBucketById, bucketId);
    // Thrown inside the `try`, so it becomes a failure action like any failed request. The message
    // is not enumerable and is therefore not copied into it.
    if (!bucket?.paging) throw new Error(`The bucket ${bucketId} has no first page`);
    const request = { section, ...getBucketParams(bucket), bucketProps };
    const channels = yield* call(ContentApi.getEPGChannelsByChannelId, request);
    // `exid` comes last, so the channels are filed under the requested bucket whatever the
    // response contains.
    yield* put(ContentActions.fetchEPGByChannelIdSuccess({ ...channels, exid: bucketId }));
  } catch (error) {
    // Always a next page, because the check above demands a first one.
    const failure = { ...getOwnFields(error), bucketId, isNextPage: true };
    yield* put(ContentActions.fetchContentFailure(failure));
  }
}
