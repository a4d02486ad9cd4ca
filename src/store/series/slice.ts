/*
 * Stores fetched series by id, with seasons that load page by page. A request action names the
 * series, the watchers fetch it and dispatch a success or failure, and the reducer merges a
 * fetched series into the collection through `normalize`. The selectors read from that same
 * collection.
 */
import type { ContentId } from '@/api/contentModel';
import type { SeriesData } from '@/api/season';
import { createAction } from '@/store/createAction';
import { type CollectionState, createCollectionReducer } from '@/store/createCollectionReducer';
import { createListSelector } from '@/store/createListSelector';
import { union, uniqueBy } from '@/store/lists';
import type { RootState } from '@/store/slices';

export type SeriesState = CollectionState<SeriesData>;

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
  // Carries the request, because a failed fetch has no series to take the id from. First and next
  // pages share it.
  fetchFailure: (request: SeriesRequest) => createAction(SeriesActionTypes.FETCH_FAILURE, request),
  fetchNextRequest: (request: SeriesRequest) =>
    createAction(SeriesActionTypes.FETCH_NEXT_REQUEST, request),
  fetchNextSuccess: (series: SeriesData) =>
    createAction(SeriesActionTypes.FETCH_NEXT_SUCCESS, series),
};

export const SeriesTransformers = {
  /** A first page replaces the stored list; a next page is appended. */
  normalize(series: SeriesData, { ids, data }: SeriesState, isNextPage: boolean) {
    // A next page of a series that is not stored is treated as a first page.
    const stored = isNextPage ? data[series.id] : undefined;
    // Pages may overlap, so a season number counts once: stored 1, 2 and fetched 2, 3 give 1, 2
    // and 3.
    const seasons = stored
      ? uniqueBy([...stored.seasons, ...series.seasons], ({ seasonNumber }) => seasonNumber)
      : series.seasons;
    // Fetched fields win, which moves `paging` on to the new page. `seasons` must come last, or
    // `...series` would leave only the fetched page in the list.
    return {
      ids: union(ids, [series.id]),
      data: { ...data, [series.id]: { ...stored, ...series, seasons } },
    };
  },
};

export const seriesReducer = createCollectionReducer(
  SeriesActionTypes,
  ({ seriesId }: SeriesRequest) => seriesId,
  SeriesTransformers.normalize,
);

const getState = (state: RootState) => state.series;
const getSeriesById = (state: RootState, seriesId: ContentId) => getState(state).data[seriesId];
const getData = createListSelector(getState);

export const SeriesSelectors = {
  getState,
  getData,
  getSeriesById,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSeriesById: () => getSeriesById,
};
