/*
 * Defines the two ways in which live scores enter the store. Both carry the same competition feed,
 * but the reducer treats fetchSuccess as the full picture and updateMatch as changes to matches
 * already stored.
 */
import type { FootballLiveScoreFeedCompetition } from '@/api/football';
import { type ActionOf, createAction } from '@/store/createAction';

export const FootballLiveScoreActionTypes = {
  FETCH_SUCCESS: '[FootballLiveScore] FETCH_SUCCESS',
  UPDATE_MATCH: '[FootballLiveScore] UPDATE_MATCH',
} as const;

export const FootballLiveScoreActions = {
  fetchSuccess: (liveScores: FootballLiveScoreFeedCompetition[]) =>
    createAction(FootballLiveScoreActionTypes.FETCH_SUCCESS, liveScores),
  updateMatch: (liveScores: FootballLiveScoreFeedCompetition[]) =>
    createAction(FootballLiveScoreActionTypes.UPDATE_MATCH, liveScores),
};
export type FootballLiveScoreAction = ActionOf<typeof FootballLiveScoreActions>;
