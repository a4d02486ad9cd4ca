import type { ContentId } from '@/api/contentModel';
import type { SeasonData } from '@/api/season';
import { createAction } from '@/store/createAction';

export const SeasonActionTypes = {
  FETCH_REQUEST: '[Season] FETCH_REQUEST',
  FETCH_NEXT_REQUEST: '[Season] FETCH_NEXT_REQUEST',
  FETCH_SUCCESS: '[Season] FETCH_SUCCESS',
  FETCH_NEXT_SUCCESS: '[Season] FETCH_NEXT_SUCCESS',
  FETCH_FAILURE: '[Season] FETCH_FAILURE',
} as const;

interface SeasonRequest {
  seasonId: ContentId;
  rpp?: number;
}

export const SeasonActions = {
  fetchRequest: (request: SeasonRequest) => createAction(SeasonActionTypes.FETCH_REQUEST, request),
  fetchNextRequest: (request: SeasonRequest) =>
    createAction(SeasonActionTypes.FETCH_NEXT_REQUEST, request),
  fetchSuccess: (season: SeasonData) => createAction(SeasonActionTypes.FETCH_SUCCESS, season),
  fetchNextSuccess: (season: SeasonData) =>
    createAction(SeasonActionTypes.FETCH_NEXT_SUCCESS, season),
  fetchFailure: () => createAction(SeasonActionTypes.FETCH_FAILURE),
};
