/*
 * Reads the scorecard state, building the key with the same function as the reducer so that
 * lookups match.
 */
import type { RootState } from '@/store/slices';
import { getScorecardKey } from './reducer';

const getState = (state: RootState) => state.golfScorecard;
/**
 * The result is undefined until that scorecard has been fetched.
 */
const getScorecard = (state: RootState, tournamentExid: string, playerExid: string) =>
  getState(state).data[getScorecardKey(tournamentExid, playerExid)];
const getScorecardSelectedPlayerExid = (state: RootState) => getState(state).selectedPlayerExid;

export const GolfScorecardSelectors = {
  getState,
  getScorecard,
  getScorecardSelectedPlayerExid,

  makeGetState: () => getState,
  makeGetScorecard: () => getScorecard,
  makeGetScorecardSelectedPlayerExid: () => getScorecardSelectedPlayerExid,
};
