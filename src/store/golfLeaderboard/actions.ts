/*
 * Defines the golf leaderboard actions: first and next pages, each for the current tournament or
 * for one chosen by id, plus emptying and live updates. Successes and failures carry the key of
 * the leaderboard they belong to, also when the request had no id. Live updates carry just
 * golfers, who name their tournament themselves.
 */
import type { GolfLeaderboardPage, GolfLeaderboardPlayer } from '@/api/golf';
import { type ActionOf, createAction } from '@/store/createAction';
import type { GolfLeaderboardRequest } from './types';

export const GolfLeaderboardActionTypes = {
  EMPTY_LEADERBOARD_PLAYERS: '[Golf Leaderboard] EMPTY_LEADERBOARD_PLAYERS',
  FETCH_REQUEST: '[Golf Leaderboard] FETCH_REQUEST',
  FETCH_SUCCESS: '[Golf Leaderboard] FETCH_SUCCESS',
  FETCH_FAILURE: '[Golf Leaderboard] FETCH_FAILURE',
  FETCH_NEXT_REQUEST: '[Golf Leaderboard] FETCH_NEXT_REQUEST',
  FETCH_NEXT_SUCCESS: '[Golf Leaderboard] FETCH_NEXT_SUCCESS',
  FETCH_NEXT_FAILURE: '[Golf Leaderboard] FETCH_NEXT_FAILURE',
  FETCH_BY_ID_REQUEST: '[Golf Leaderboard] FETCH_BY_ID_REQUEST',
  FETCH_BY_ID_SUCCESS: '[Golf Leaderboard] FETCH_BY_ID_SUCCESS',
  FETCH_BY_ID_FAILURE: '[Golf Leaderboard] FETCH_BY_ID_FAILURE',
  FETCH_NEXT_BY_ID_REQUEST: '[Golf Leaderboard] FETCH_NEXT_BY_ID_REQUEST',
  FETCH_NEXT_BY_ID_SUCCESS: '[Golf Leaderboard] FETCH_NEXT_BY_ID_SUCCESS',
  FETCH_NEXT_BY_ID_FAILURE: '[Golf Leaderboard] FETCH_NEXT_BY_ID_FAILURE',
  LIVE_PLAYER_UPDATE: '[Golf Leaderboard] LIVE_PLAYER_UPDATE',
  LIVE_PROBABILITY_UPDATE: '[Golf Leaderboard] LIVE_PROBABILITY_UPDATE',
} as const;

/**
 * The key of a leaderboard in the state: a tournament id, or DEFAULT for the current tournament.
 */
type Key = { id: string };
type Page = GolfLeaderboardPage & Key;
/**
 * In a request, the id also chooses the tournament to load.
 */
type RequestById = GolfLeaderboardRequest & Key;

const Types = GolfLeaderboardActionTypes;

export const GolfLeaderboardActions = {
  emptyLeaderboardPlayers: (request?: GolfLeaderboardRequest) =>
    createAction(Types.EMPTY_LEADERBOARD_PLAYERS, request),
  // The page is merged into the golfers already there, unless the request sets
  // emptyExistingPlayers.
  fetch: (request?: GolfLeaderboardRequest) => createAction(Types.FETCH_REQUEST, request),
  fetchSuccess: (page: Page) => createAction(Types.FETCH_SUCCESS, page),
  fetchFailure: (key: Key) => createAction(Types.FETCH_FAILURE, key),
  // The request is required here because its lastSeen tells where the next page starts.
  fetchNext: (request: GolfLeaderboardRequest) => createAction(Types.FETCH_NEXT_REQUEST, request),
  fetchNextSuccess: (page: Page) => createAction(Types.FETCH_NEXT_SUCCESS, page),
  // Carries no page: the golfers loaded so far stay, and the leaderboard is marked with an error.
  fetchNextFailure: (key: Key) => createAction(Types.FETCH_NEXT_FAILURE, key),
  fetchById: (request: RequestById) => createAction(Types.FETCH_BY_ID_REQUEST, request),
  fetchByIdSuccess: (page: Page) => createAction(Types.FETCH_BY_ID_SUCCESS, page),
  fetchByIdFailure: (key: Key) => createAction(Types.FETCH_BY_ID_FAILURE, key),
  fetchNextById: (request: RequestById) => createAction(Types.FETCH_NEXT_BY_ID_REQUEST, request),
  fetchNextByIdSuccess: (page: Page) => createAction(Types.FETCH_NEXT_BY_ID_SUCCESS, page),
  fetchNextByIdFailure: (key: Key) => createAction(Types.FETCH_NEXT_BY_ID_FAILURE, key),
  // Golfers may be partial: a field left out keeps its value, while null overwrites it.
  livePlayerUpdate: (players: GolfLeaderboardPlayer[]) =>
    createAction(Types.LIVE_PLAYER_UPDATE, players),
  // Kept apart from scores because probabilities are replaced as a set, so one that is left out
  // disappears.
  liveProbabilityUpdate: (players: GolfLeaderboardPlayer[]) =>
    createAction(Types.LIVE_PROBABILITY_UPDATE, players),
};
export type GolfLeaderboardAction = ActionOf<typeof GolfLeaderboardActions>;
