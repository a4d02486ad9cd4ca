/*
 * Combines the reducers of the single slices into the reducer for the full state. The store starts
 * with the reducer of `launchSlices` and is extended to all slices later, which is why the launch
 * reducers are spread in here again: their slices have to go on under the same keys. The state
 * type, the action type and the initial state are all derived from the combined reducer.
 */
import { combineReducers } from 'redux';
import { athleteReducer } from './athlete/reducer';
import { basketballBoxScoreReducer } from './basketballBoxScore/slice';
import { basketballGameInformationReducer } from './basketballGameInfo/slice';
import { basketballMatchUpReducer } from './basketballMatchUp/slice';
import { basketballPlayByPlayReducer } from './basketballPlayByPlay/reducer';
import { basketballScheduleReducer } from './basketballSchedule/slice';
import { chromecastReducer } from './chromecast/reducer';
import { contentReducer } from './content/reducer';
import { downloadReducer } from './download/reducer';
import { epgReducer } from './epg/reducer';
import { epgPlayerReducer } from './epgPlayer/slice';
import { externalEPGReducer } from './externalEPG/reducer';
import { fighterProfileReducers } from './fighterProfile/slice';
import { footballFixtureReducer } from './footballFixture/slice';
import { footballLiveScoreReducer } from './footballLiveScore/reducer';
import { footballLiveStatReducer } from './footballLiveStat/reducer';
import { footballResultReducer } from './footballResult/slice';
import { footballStandingReducer } from './footballStanding/reducer';
import { golfLeaderboardReducer } from './golfLeaderboard/reducer';
import { golfScorecardReducer } from './golfScorecard/slice';
import { launchDataReducers, launchReducers } from './launchSlices';
import { formReducer } from './legacyForm/reducer';
import { liveAnnotationReducer } from './liveAnnotation/reducer';
import { liveEventReducer } from './liveEvent/reducer';
import { liveStatReducer } from './liveStat/reducer';
import { menuReducer } from './menu/slice';
import { miscReducer } from './misc/slice';
import { newsItemReducer } from './newsItem/slice';
import { popularReducer } from './popular/reducer';
import { promoReducer } from './promo/slice';
import { searchReducer } from './search/reducer';
import { seasonReducer } from './season/slice';
import { seriesReducer } from './series/slice';
import { tabItemReducer } from './tabItem/slice';
import { textReducer } from './text/slice';
import { upcomingReducer } from './upcoming/slice';
import { upNextReducer } from './upNext/reducer';
import { videoReducer } from './video/reducer';
import { watchlistReducer } from './watchlist/reducer';

/**
 * The slices nested one level down, under `data`. Selectors reach them as `state.data.form`, for
 * example.
 */
const dataReducer = combineReducers({
  ...launchDataReducers,
  chromecast: chromecastReducer,
  form: formReducer,
  promo: promoReducer,
});

/**
 * Each reducer receives only its own slice, but every action, so it has to return its state
 * unchanged for actions it does not know and must never return undefined. The key is the name that
 * selectors use, as in `state.series`. `data` is listed after the spread and therefore decides
 * what is under that key, so `dataReducer` has to include the launch reducers of `data` itself.
 */
export const slicesReducer = combineReducers({
  ...launchReducers,
  athlete: athleteReducer,
  basketballBoxScore: basketballBoxScoreReducer,
  basketballGameInfo: basketballGameInformationReducer,
  basketballMatchUp: basketballMatchUpReducer,
  basketballPlayByPlay: basketballPlayByPlayReducer,
  basketballSchedule: basketballScheduleReducer,
  content: contentReducer,
  data: dataReducer,
  download: downloadReducer,
  epg: epgReducer,
  epgPlayer: epgPlayerReducer,
  externalEPG: externalEPGReducer,
  fighterProfile: fighterProfileReducers,
  footballFixture: footballFixtureReducer,
  footballLiveScore: footballLiveScoreReducer,
  footballLiveStat: footballLiveStatReducer,
  footballResult: footballResultReducer,
  footballStanding: footballStandingReducer,
  golfLeaderboard: golfLeaderboardReducer,
  golfScorecard: golfScorecardReducer,
  liveAnnotation: liveAnnotationReducer,
  liveEvent: liveEventReducer,
  liveStat: liveStatReducer,
  menu: menuReducer,
  misc: miscReducer,
  newsItem: newsItemReducer,
  popular: popularReducer,
  search: searchReducer,
  season: seasonReducer,
  series: seriesReducer,
  tabItem: tabItemReducer,
  text: textReducer,
  upNext: upNextReducer,
  upcoming: upcomingReducer,
  video: videoReducer,
  watchlist: watchlistReducer,
});

/**
 * A slice added above becomes part of this type without further changes.
 */
export type RootState = ReturnType<typeof slicesReducer>;
/**
 * The second parameter of a reducer is its action.
 */
export type RootAction = Parameters<typeof slicesReducer>[1];

/**
 * With an undefined state each reducer falls back to its default. The action type only has to be
 * one that no reducer handles.
 */
export const initialState: RootState = slicesReducer(undefined, { type: 'store/INITIAL_STATE' });
