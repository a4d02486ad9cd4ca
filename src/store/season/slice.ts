import { type ContentId, type ContentItem, isDownloadAllowed } from '@/api/contentModel';
import type { SeasonData } from '@/api/season';
import { ContentActionTypes } from '@/store/content/actions';
import { type WatchProgressAction, withWatchProgress } from '@/store/content/watchProgress';
import { type ActionOf, createAction } from '@/store/createAction';
import {
  type CollectionState,
  collectionInitialState,
  createCollectionReducer,
} from '@/store/createCollectionReducer';
import { createListSelector } from '@/store/createListSelector';
import { union, uniqueBy } from '@/store/lists';
import type { RootState } from '@/store/slices';

export type SeasonState = CollectionState<SeasonData>;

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
  fetchFailure: (request: SeasonRequest) => createAction(SeasonActionTypes.FETCH_FAILURE, request),
};

const withIsDownloadable = (episode: ContentItem): ContentItem => ({
  ...episode,
  isDownloadable: episode.isDownloadable || isDownloadAllowed(episode),
});

export const SeasonTransformers = {
  /** A first page replaces the stored list; a next page is appended. */
  normalize(season: SeasonData, { ids, data }: SeasonState, isNextPage: boolean) {
    const stored = isNextPage ? data[season.id] : undefined;
    const episodes = stored
      ? uniqueBy([...stored.episodes, ...season.episodes], ({ id }) => id)
      : season.episodes;
    return {
      ids: union(ids, [season.id]),
      data: {
        ...data,
        [season.id]: { ...stored, ...season, episodes: episodes.map(withIsDownloadable) },
      },
    };
  },
};

const pageReducer = createCollectionReducer(
  SeasonActionTypes,
  ({ seasonId }: SeasonRequest) => seasonId,
  SeasonTransformers.normalize,
);

export function seasonReducer(
  state: SeasonState = collectionInitialState,
  action: ActionOf<typeof SeasonActions> | WatchProgressAction,
): SeasonState {
  if (action.type !== ContentActionTypes.UPDATE_WATCH_PROGRESS) return pageReducer(state, action);
  const seasons = Object.values(state.data).map(season => ({
    ...season,
    episodes: season.episodes.map(episode => withWatchProgress(episode, action.payload)),
  }));
  return { ...state, data: Object.fromEntries(seasons.map(season => [season.id, season])) };
}

const getState = (state: RootState) => state.season;
const getSeasonById = (state: RootState, seasonId: ContentId) => getState(state).data[seasonId];
const getData = createListSelector(getState);

export const SeasonSelectors = {
  getState,
  getData,
  getSeasonById,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSeasonById: () => getSeasonById,
};
