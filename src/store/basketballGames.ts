/*
 * Provides the building blocks of slices that store games by id, so that a slice supplies just its
 * prefix, its empty game and its way of applying live messages. Actions from `createGamesActions`
 * reach the reducer made with the same types, which stores responses, tracks the request status
 * and hands live messages to the given function. `createLiveUpdate` makes such a function, and
 * `createGamesSelectors` reads the result.
 */
import type { BasketballGameParams, BasketballLiveStatistics } from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import type { RootState } from '@/store/slices';
import { getOwn, keepUnchanged } from '@/utils/merge';
import { type ActionOf, createAction } from './createAction';
import { failed, loaded, type RecordStatus, requested } from './recordStatus';

/** The shape of the match-up and box-score slices. */
export interface BasketballGamesState<Game> extends RecordStatus {
  /** By game id. */
  data: Record<string, Game>;
}

/** Unchanged teams and players keep their references. */
const setGame = <Game>(state: BasketballGamesState<Game>, id: ContentId, game: Game) =>
  keepUnchanged(state, { ...state, data: { ...state.data, [id]: game } });

type Teams<Team> = { homeTeam: Team; awayTeam: Team };

/** Returns a function that applies a live message to both teams of a game, if it has been fetched. */
export const createLiveUpdate =
  <Team, Live>(updateTeam: (team: Team, live: Live) => Team) =>
  <Game extends Teams<Team>>(
    state: BasketballGamesState<Game>,
    { id, data }: { id: ContentId; data: Partial<Teams<Live>> },
  ) => {
    // A live message carries too little to create a game, so one about a game that has not been
    // fetched returns the same state.
    const game = getOwn(state.data, id);
    if (!game) return state;
    // A team that the message leaves out passes through with its reference intact.
    const update = (team: Team, live?: Live) => (live ? updateTeam(team, live) : team);
    return setGame(state, id, {
      ...game,
      homeTeam: update(game.homeTeam, data.homeTeam),
      awayTeam: update(game.awayTeam, data.awayTeam),
    });
  };

/**
 * The generic prefix with `as const` yields exact types: `'[BasketballBoxScore]'` gives the type
 * `'[BasketballBoxScore] FETCH_BY_ID_REQUEST'`.
 */
export const createGamesActionTypes = <Prefix extends string>(prefix: Prefix) =>
  ({
    FETCH_BY_ID_REQUEST: `${prefix} FETCH_BY_ID_REQUEST`,
    FETCH_BY_ID_SUCCESS: `${prefix} FETCH_BY_ID_SUCCESS`,
    FETCH_BY_ID_FAILURE: `${prefix} FETCH_BY_ID_FAILURE`,
    UPDATE_LIVE_STAT: `${prefix} UPDATE_LIVE_STAT`,
  }) as const;
type ActionTypes = ReturnType<typeof createGamesActionTypes<string>>;

/**
 * `Game` and `Live` cannot be inferred from `types`, so callers must name them.
 */
export const createGamesActions = <Game, Live>(types: ActionTypes) => ({
  fetchById: (payload: BasketballGameParams) => createAction(types.FETCH_BY_ID_REQUEST, payload),
  fetchByIdSuccess: (payload: { id: ContentId; data: Partial<Game> }) =>
    createAction(types.FETCH_BY_ID_SUCCESS, payload),
  fetchByIdFailure: (payload: { id: ContentId; isNotFound?: boolean }) =>
    createAction(types.FETCH_BY_ID_FAILURE, payload),
  updateLiveStat: (payload: { id: ContentId; data: Live }) =>
    createAction(types.UPDATE_LIVE_STAT, payload),
});
type GamesAction<Game, Live> = ActionOf<ReturnType<typeof createGamesActions<Game, Live>>>;

/**
 * `isFetching` starts as true, so nothing looks finished before the first request. `never` lets
 * this one object serve as the initial state for any `Game`.
 */
const initialState: BasketballGamesState<never> = { data: {}, isFetching: true, error: false };

/** `emptyGame` has the fields that a first response may lack. */
export const createGamesReducer =
  <Game, Live>(
    types: ActionTypes,
    emptyGame: Game,
    normalizeLiveResponse: (
      state: BasketballGamesState<Game>,
      update: { id: ContentId; data: Live },
    ) => BasketballGamesState<Game>,
  ) =>
  (
    state: BasketballGamesState<Game> = initialState,
    action: GamesAction<Game, Live>,
  ): BasketballGamesState<Game> => {
    switch (action.type) {
      case types.FETCH_BY_ID_REQUEST:
        // Stored games are left alone, so an earlier version stays readable during a new request.
        return { ...state, ...requested(action.payload.id, state) };
      case types.FETCH_BY_ID_SUCCESS: {
        const { id, data } = action.payload;
        // Later spreads win: the response, then the stored game, then the empty fields. If a
        // response has just `homeTeam`, the stored `awayTeam` stays, or the empty one on a first
        // fetch. The merge is shallow, so a team that is sent replaces the stored team entirely.
        const game = { ...emptyGame, ...getOwn(state.data, id), ...data };
        // The status is spread last, because `setGame` copies the old status along with the rest
        // of the state.
        return { ...setGame(state, id, game), ...loaded(id, state) };
      }
      case types.FETCH_BY_ID_FAILURE: {
        const { id, isNotFound } = action.payload;
        // The data stays, so a failed refresh does not remove a game that was fetched before.
        return { ...state, ...failed(id, state, isNotFound) };
      }
      case types.UPDATE_LIVE_STAT:
        return normalizeLiveResponse(state, action.payload);
      default:
        return state;
    }
  };

export const createGamesSelectors = <Game>(
  getState: (state: RootState) => BasketballGamesState<Game>,
) => ({
  getState,
  // Gives undefined for a game that has not been stored.
  getById: (state: RootState, gameId: ContentId) => getOwn(getState(state).data, gameId),
});

/** The statistics that teams and players share. One that the message lacks empties its field. */
export const fromLiveStatistics = (live: BasketballLiveStatistics) => ({
  assists: live.assists,
  blocks: live.blocks,
  defensiveRebounds: live.reboundsDefensive,
  fieldGoalsAttempted: live.fieldGoalsAttempted,
  fieldGoalsMade: live.fieldGoalsMade,
  fieldGoalsPercentage: live.fieldGoalPercentage,
  freeThrowsAttempted: live.freeThrowsAttempted,
  freeThrowsMade: live.freeThrowsMade,
  freeThrowsPercentage: live.freeThrowsPercentage,
  offensiveRebounds: live.reboundsOffensive,
  personalFouls: live.foulsPersonal,
  points: live.points,
  steals: live.steals,
  totalRebounds: live.reboundsTotal,
  turnovers: live.turnovers,
});
