/*
 * Stores the fighter directory and the selected athlete, which have separate statuses: the
 * directory's lies directly in the slice, the athlete's in `profile`. Fighters are kept as a list
 * of ids for the order and a table for the data. Incoming pages and profiles pass through the
 * transformers and are stored together with an idle status. Watch progress from the content slice
 * is applied to the athlete's videos too.
 */
import type { Fighter, FighterPage, FighterProfile } from '@/api/athlete';
import { formatMeasures } from '@/api/fight/fighterMeasures';
import { ContentActionTypes } from '@/store/content/actions';
import { type WatchProgressAction, withWatchProgress } from '@/store/content/watchProgress';
import {
  failPage,
  idleList,
  type ListStatus,
  requestFirstPage,
  requestNextPage,
} from '@/store/paging';
import { type AthleteAction, AthleteActionTypes } from './actions';
import type { AthleteState, SelectedAthlete } from './types';

function normalizeData(state: AthleteState, fighters: Fighter[] | undefined, isNextPage: boolean) {
  // A missing list leaves the loaded fighters alone, even on a first page, whereas an empty first
  // page clears them.
  if (!fighters) return state;
  const ids = fighters.map(({ fighterID }) => fighterID);
  const data = Object.fromEntries(fighters.map(fighter => [fighter.fighterID, fighter]));
  return isNextPage
    ? { ...state, ids: [...new Set([...state.ids, ...ids])], data: { ...state.data, ...data } }
    : { ...state, ids, data };
}

/**
 * The formatted measures are spread last, so they replace the raw values of the same names.
 */
const normalizeSingleData = (profile: FighterProfile): SelectedAthlete => ({
  ...profile,
  ...formatMeasures(profile),
});

export const AthleteTransformers = { normalizeData, normalizeSingleData };

const initialState: AthleteState = {
  ...idleList,
  ids: [],
  data: {},
  canFetchMore: false,
  lastSeen: 0,
  isFetchingNextVideos: false,
  selectedAthlete: {},
  profile: idleList,
};

/**
 * idleList comes last to override the loading flags that normalizeData copies from the state.
 * Without a pagingResponse the list counts as complete.
 */
const withPage = (state: AthleteState, page: FighterPage, isNextPage: boolean) => ({
  ...AthleteTransformers.normalizeData(state, page.fighters, isNextPage),
  canFetchMore: page.pagingResponse?.moreDataAvailable ?? false,
  lastSeen: page.pagingResponse?.lastSeen ?? null,
  ...idleList,
});

/**
 * isFetchingNextVideos repeats profile.isFetchingNext, so changes of the profile's status have to
 * go through here to keep the two equal.
 */
const withProfile = (state: AthleteState, profile: ListStatus): AthleteState => ({
  ...state,
  profile,
  isFetchingNextVideos: profile.isFetchingNext,
});

const withAthlete = (state: AthleteState, selectedAthlete: SelectedAthlete): AthleteState => ({
  ...withProfile(state, idleList),
  selectedAthlete,
});

export function athleteReducer(
  state = initialState,
  action: AthleteAction | WatchProgressAction,
): AthleteState {
  switch (action.type) {
    case AthleteActionTypes.EMPTY:
      return initialState;
    case AthleteActionTypes.FETCH_REQUEST:
      return requestFirstPage(state);
    case AthleteActionTypes.FETCH_SUCCESS:
      return withPage(state, action.payload, false);
    case AthleteActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return requestNextPage(state);
    case AthleteActionTypes.FETCH_NEXT_PAGE_SUCCESS:
      return withPage(state, action.payload, true);

    case AthleteActionTypes.FETCH_BY_ID_REQUEST:
      // The selected athlete is not touched, so the previous one stays until the new profile
      // arrives.
      return withProfile(state, requestFirstPage(state.profile));
    case AthleteActionTypes.FETCH_NEXT_VIDEOS_REQUEST:
      return withProfile(state, requestNextPage(state.profile));
    case AthleteActionTypes.FETCH_BY_ID_SUCCESS:
      // Replaces the whole athlete, so the previous one's videos disappear before the new ones are
      // stored.
      return withAthlete(state, AthleteTransformers.normalizeSingleData(action.payload));
    case AthleteActionTypes.FETCH_VIDEOS_SUCCESS:
      return withAthlete(state, { ...state.selectedAthlete, videos: action.payload });
    case AthleteActionTypes.FETCH_NEXT_VIDEOS_SUCCESS: {
      const loaded = state.selectedAthlete.videos?.contentItems ?? [];
      const contentItems = [...loaded, ...action.payload.contentItems];
      // The payload brings the paging for the next request, and the joined list then overrides its
      // items.
      const videos = { ...action.payload, contentItems };
      return withAthlete(state, { ...state.selectedAthlete, videos });
    }
    case ContentActionTypes.UPDATE_WATCH_PROGRESS: {
      const { videos } = state.selectedAthlete;
      if (!videos) return state;
      const contentItems = videos.contentItems.map(item => withWatchProgress(item, action.payload));
      return {
        ...state,
        selectedAthlete: { ...state.selectedAthlete, videos: { ...videos, contentItems } },
      };
    }
    case AthleteActionTypes.FETCH_FAILURE:
      // With a payload, the failure belongs to the profile's status, otherwise to the directory's.
      // The id is not compared with the selected athlete.
      return action.payload ? withProfile(state, failPage(state.profile)) : failPage(state);
    default:
      return state;
  }
}
