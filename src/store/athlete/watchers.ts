import { all, call, put, race, take } from 'typed-redux-saga';
import { AthleteApi } from '@/api/athlete';
import { ContentApi } from '@/api/content';
import { type ContentId, type ContentItem, isContentVod } from '@/api/contentModel';
import { onEvery, onLatest } from '@/store/effects';
import { AthleteActions, AthleteActionTypes } from './actions';
import type { AthleteVideoPage } from './types';

export function* athleteSagas() {
  yield onEvery(AthleteActionTypes.FETCH_REQUEST, handleFetchAthletesRequest);
  yield onEvery(AthleteActionTypes.FETCH_NEXT_PAGE_REQUEST, handleFetchAthletesNextPageRequest);
  // A late profile would replace the one that the user has opened since.
  yield onLatest(AthleteActionTypes.FETCH_BY_ID_REQUEST, handleFetchAthleteByIdRequest);
  yield onEvery(AthleteActionTypes.FETCH_NEXT_VIDEOS_REQUEST, handleFetchAthleteNextVideosRequest);
}

async function getVideos(id: ContentId, lastSeen?: number | string): Promise<AthleteVideoPage> {
  const page = await ContentApi.getContentsByTag({ id: `fm${id}`, lastSeen });
  const contentItems = page.contentItems.filter((item): item is ContentItem => isContentVod(item));
  return { ...page, contentItems };
}

function* handleFetchAthletesRequest({ payload }: ReturnType<typeof AthleteActions.fetchRequest>) {
  try {
    yield* put(AthleteActions.fetchSuccess(yield* call(AthleteApi.get, payload)));
  } catch {
    yield* put(AthleteActions.fetchFailure());
  }
}

function* handleFetchAthletesNextPageRequest({
  payload,
}: ReturnType<typeof AthleteActions.fetchNextPageRequest>) {
  try {
    yield* put(AthleteActions.fetchNextPageSuccess(yield* call(AthleteApi.get, payload)));
  } catch {
    yield* put(AthleteActions.fetchFailure());
  }
}

function* handleFetchAthleteByIdRequest({
  payload: { id, externalId },
}: ReturnType<typeof AthleteActions.fetchByIdRequest>) {
  try {
    const { profile, videos } = yield* all({
      profile: call(AthleteApi.getById, id),
      videos: call(getVideos, externalId || id),
    });
    yield* put(AthleteActions.fetchByIdSuccess(profile));
    yield* put(AthleteActions.fetchVideosSuccess(videos));
  } catch {
    yield* put(AthleteActions.fetchFailure());
  }
}

function* handleFetchAthleteNextVideosRequest({
  payload: { id, lastSeen },
}: ReturnType<typeof AthleteActions.fetchNextVideosRequest>) {
  try {
    // A late page must not be appended to the videos of the next athlete.
    const { page } = yield* race({
      page: call(getVideos, id, lastSeen),
      nextAthlete: take(AthleteActionTypes.FETCH_BY_ID_REQUEST),
    });
    if (page) yield* put(AthleteActions.fetchNextVideosSuccess(page));
  } catch {
    yield* put(AthleteActions.fetchFailure());
  }
}
