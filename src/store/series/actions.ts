import type { ContentId } from '@/api/contentModel';
import type { SeriesData } from '@/api/season';
import { createAction } from '@/store/createAction';

export const SeriesActionTypes = {
  FETCH_REQUEST: '[Series] FETCH_REQUEST',
  FETCH_SUCCESS: '[Series] FETCH_SUCCESS',
  FETCH_FAILURE: '[Series] FETCH_FAILURE',
  FETCH_NEXT_REQUEST: '[Series] FETCH_NEXT_REQUEST',
  FETCH_NEXT_SUCCESS: '[Series] FETCH_NEXT_SUCCESS',
} as const;

interface SeriesRequest {
  seriesId: ContentId;
  rpp?: number;
}

export const SeriesActions = {
  fetchRequest: (request: SeriesRequest & { shouldFetchFirstSeason?: boolean }) =>
    createAction(SeriesActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (series: SeriesData) => createAction(SeriesActionTypes.FETCH_SUCCESS, series),
  fetchFailure: () => createAction(SeriesActionTypes.FETCH_FAILURE),
  fetchNextRequest: (request: SeriesRequest) =>
    createAction(SeriesActionTypes.FETCH_NEXT_REQUEST, request),
  fetchNextSuccess: (series: SeriesData) =>
    createAction(SeriesActionTypes.FETCH_NEXT_SUCCESS, series),
};
