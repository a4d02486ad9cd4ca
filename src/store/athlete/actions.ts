/*
 * Defines the actions for two things that load separately: the paged directory of fighters, and
 * one selected athlete with its videos. A request by id is answered by two successes in turn, the
 * profile and then the videos. Both areas share one failure action, told apart by its optional
 * payload.
 */
import type { FighterPage, FighterProfile, FighterQuery } from '@/api/athlete';
import type { ContentId } from '@/api/contentModel';
import { type ActionOf, createAction } from '@/store/createAction';
import type { AthleteVideoPage } from './types';

export const AthleteActionTypes = {
  EMPTY: '[Athlete] EMPTY',
  FETCH_REQUEST: '[Athlete] FETCH_REQUEST',
  FETCH_SUCCESS: '[Athlete] FETCH_SUCCESS',
  FETCH_FAILURE: '[Athlete] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[Athlete] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[Athlete] FETCH_NEXT_PAGE_SUCCESS',
  FETCH_BY_ID_REQUEST: '[Athlete] FETCH_BY_ID_REQUEST',
  FETCH_BY_ID_SUCCESS: '[Athlete] FETCH_BY_ID_SUCCESS',
  FETCH_VIDEOS_SUCCESS: '[Athlete] FETCH_VIDEOS_SUCCESS',
  FETCH_NEXT_VIDEOS_REQUEST: '[Athlete] FETCH_NEXT_VIDEOS_REQUEST',
  FETCH_NEXT_VIDEOS_SUCCESS: '[Athlete] FETCH_NEXT_VIDEOS_SUCCESS',
} as const;

export const AthleteActions = {
  // Clears the selected athlete and its videos along with the directory.
  empty: () => createAction(AthleteActionTypes.EMPTY),
  fetchRequest: (query: FighterQuery) => createAction(AthleteActionTypes.FETCH_REQUEST, query),
  fetchSuccess: (page: FighterPage) => createAction(AthleteActionTypes.FETCH_SUCCESS, page),
  /** `id` is that of the athlete whose profile or videos have failed. */
  fetchFailure: (athlete?: { id: ContentId }) =>
    createAction(AthleteActionTypes.FETCH_FAILURE, athlete),
  fetchNextPageRequest: (query: FighterQuery) =>
    createAction(AthleteActionTypes.FETCH_NEXT_PAGE_REQUEST, query),
  // Adds to the loaded fighters, where fetchSuccess replaces them.
  fetchNextPageSuccess: (page: FighterPage) =>
    createAction(AthleteActionTypes.FETCH_NEXT_PAGE_SUCCESS, page),
  // `id` selects the profile and `externalId` the videos; without the latter, `id` serves for
  // both.
  fetchByIdRequest: (ids: { id: ContentId; externalId?: ContentId }) =>
    createAction(AthleteActionTypes.FETCH_BY_ID_REQUEST, ids),
  fetchByIdSuccess: (profile: FighterProfile) =>
    createAction(AthleteActionTypes.FETCH_BY_ID_SUCCESS, profile),
  // Must follow fetchByIdSuccess, which replaces the whole athlete and would drop videos stored
  // before it.
  fetchVideosSuccess: (page: AthleteVideoPage) =>
    createAction(AthleteActionTypes.FETCH_VIDEOS_SUCCESS, page),
  /** `id` is the fighter's id at the statistics feed. */
  fetchNextVideosRequest: (request: { id: ContentId; lastSeen: number | string }) =>
    createAction(AthleteActionTypes.FETCH_NEXT_VIDEOS_REQUEST, request),
  // The items are appended to the loaded ones, while the paging replaces the previous one.
  fetchNextVideosSuccess: (page: AthleteVideoPage) =>
    createAction(AthleteActionTypes.FETCH_NEXT_VIDEOS_SUCCESS, page),
};
export type AthleteAction = ActionOf<typeof AthleteActions>;
