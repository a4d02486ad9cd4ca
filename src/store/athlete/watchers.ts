/*
 * Loads the fighter directory, page by page through getFighters, and single athletes with their
 * videos. The two athlete workers are registered together in onPages, so that a newer request for
 * either replaces the one still running. An error in them becomes a failure with an id, which the
 * reducer books on the profile.
 */
import { all, call, put } from 'typed-redux-saga';
import { AthleteApi, type FighterPage, type FighterQuery } from '@/api/athlete';
import { ContentApi } from '@/api/content';
import { type ContentId, type ContentItem, isContentVod } from '@/api/contentModel';
import { onPageRequests, onPages } from '@/store/effects';
import { AthleteActions, AthleteActionTypes } from './actions';
import type { AthleteVideoPage } from './types';

export function* athleteSagas() {
  yield onPageRequests(AthleteActionTypes, AthleteActions, getFighters);
  yield onPages(
    [AthleteActionTypes.FETCH_BY_ID_REQUEST, handleFetchAthleteByIdRequest],
    [AthleteActionTypes.FETCH_NEXT_VIDEOS_REQUEST, handleFetchAthleteNextVideosRequest],
  );
}

/** A page without fighters leads on to the next one, because an empty list has no end to reach. */
async function getFighters(query: FighterQuery): Promise<FighterPage> {
  const page = await AthleteApi.get(query);
  const { moreDataAvailable, lastSeen } = page.pagingResponse ?? {};
  // A missing or unchanged cursor also ends the search, since asking again with the same one could
  // recurse without end.
  const isLast = !moreDataAvailable || !lastSeen || lastSeen === query.lastSeen;
  return page.fighters?.length || isLast ? page : getFighters({ ...query, lastSeen });
}

async function getVideos(id: ContentId, lastSeen?: number | string): Promise<AthleteVideoPage> {
  const page = await ContentApi.getContentsByTag({ id: `fm${id}`, lastSeen });
  // Filtering leaves the paging as it is, so a page can be empty and still have more to follow.
  const contentItems = page.contentItems.filter((item): item is ContentItem => isContentVod(item));
  return { ...page, contentItems };
}

function* handleFetchAthleteByIdRequest({
  payload: { id, externalId },
}: ReturnType<typeof AthleteActions.fetchByIdRequest>) {
  try {
    // The calls run in parallel, and if one fails neither result is stored.
    const { profile, videos } = yield* all({
      profile: call(AthleteApi.getById, id),
      videos: call(getVideos, externalId || id),
    });
    // The requested id overrides any fighterID in the profile.
    yield* put(AthleteActions.fetchByIdSuccess({ ...profile, fighterID: id }));
    yield* put(AthleteActions.fetchVideosSuccess(videos));
  } catch {
    yield* put(AthleteActions.fetchFailure({ id }));
  }
}

function* handleFetchAthleteNextVideosRequest({
  payload: { id, lastSeen },
}: ReturnType<typeof AthleteActions.fetchNextVideosRequest>) {
  try {
    // Id 1 becomes the tag fm1, so the caller must pass the id that the first page of videos was
    // loaded with.
    yield* put(AthleteActions.fetchNextVideosSuccess(yield* call(getVideos, id, lastSeen)));
  } catch {
    yield* put(AthleteActions.fetchFailure({ id }));
  }
}
