import type { Fighter, FighterPage, FighterProfile } from '@/api/athlete';
import { formatMeasures } from '@/api/fight/fighterMeasures';
import { type AthleteAction, AthleteActionTypes } from './actions';
import type { AthleteState, AthleteVideoPage, SelectedAthlete } from './types';

function normalizeData(state: AthleteState, fighters: Fighter[] | undefined, isNextPage: boolean) {
  if (!fighters) return state;
  const ids = fighters.map(({ fighterID }) => fighterID);
  const data = Object.fromEntries(fighters.map(fighter => [fighter.fighterID, fighter]));
  return isNextPage
    ? { ...state, ids: [...new Set([...state.ids, ...ids])], data: { ...state.data, ...data } }
    : { ...state, ids, data };
}

const normalizeSingleData = (profile: FighterProfile): SelectedAthlete => ({
  ...profile,
  ...formatMeasures(profile),
});

export const AthleteTransformers = { normalizeData, normalizeSingleData };

const initialState: AthleteState = {
  ids: [],
  data: {},
  canFetchMore: false,
  lastSeen: 0,
  isFetching: false,
  isFetchingNext: false,
  isFetchingNextVideos: false,
  error: false,
  selectedAthlete: {},
};

const withPage = (state: AthleteState, page: FighterPage, isNextPage: boolean) => ({
  ...AthleteTransformers.normalizeData(state, page.fighters, isNextPage),
  canFetchMore: page.pagingResponse?.moreDataAvailable ?? false,
  lastSeen: page.pagingResponse?.lastSeen ?? null,
  error: false,
});

const withVideos = (state: AthleteState, videos: AthleteVideoPage) => ({
  ...state,
  selectedAthlete: { ...state.selectedAthlete, videos },
  error: false,
});

export function athleteReducer(state = initialState, action: AthleteAction): AthleteState {
  switch (action.type) {
    case AthleteActionTypes.EMPTY:
      return initialState;
    case AthleteActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case AthleteActionTypes.FETCH_SUCCESS:
      return { ...withPage(state, action.payload, false), isFetching: false };
    case AthleteActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return { ...state, isFetchingNext: true, error: false };
    case AthleteActionTypes.FETCH_NEXT_PAGE_SUCCESS:
      return { ...withPage(state, action.payload, true), isFetchingNext: false };
    case AthleteActionTypes.FETCH_BY_ID_REQUEST:
      // This request cancels a pending one for the previous athlete's videos.
      return { ...state, isFetching: true, isFetchingNextVideos: false, error: false };
    case AthleteActionTypes.FETCH_BY_ID_SUCCESS: {
      const selectedAthlete = AthleteTransformers.normalizeSingleData(action.payload);
      return { ...state, selectedAthlete, isFetching: false, error: false };
    }
    case AthleteActionTypes.FETCH_VIDEOS_SUCCESS:
      return { ...withVideos(state, action.payload), isFetching: false };
    case AthleteActionTypes.FETCH_NEXT_VIDEOS_REQUEST:
      return { ...state, isFetchingNextVideos: true, error: false };
    case AthleteActionTypes.FETCH_NEXT_VIDEOS_SUCCESS: {
      const loaded = state.selectedAthlete.videos?.contentItems ?? [];
      const contentItems = [...loaded, ...action.payload.contentItems];
      const videos = { ...action.payload, contentItems };
      return { ...withVideos(state, videos), isFetchingNextVideos: false };
    }
    case AthleteActionTypes.FETCH_FAILURE:
      return {
        ...state,
        isFetching: false,
        isFetchingNext: false,
        isFetchingNextVideos: false,
        error: true,
      };
    default:
      return state;
  }
}
