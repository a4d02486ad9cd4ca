/*
 * Joins the stored competitions with their matches, which the state keeps in separate tables
 * linked by match id.
 */
import { createSharingSelector } from '@/store/createSharingSelector';
import type { RootState } from '@/store/slices';
import type { PopulatedLiveScoreCompetition } from './types';

const getState = (state: RootState) => state.footballLiveScore;

function getCompetitionById(
  state: RootState,
  id: string,
): PopulatedLiveScoreCompetition | undefined {
  const { competitions, matches } = getState(state);
  const competition = competitions[id];
  // An unknown competition gives undefined, which getData leaves out. Match ids without a stored
  // match are dropped in the same way.
  return (
    competition && {
      ...competition,
      matches: competition.matches.flatMap(matchId => matches[matchId] ?? []),
    }
  );
}

const getData = (state: RootState) =>
  getState(state).ids.flatMap(id => getCompetitionById(state, id) ?? []);

export const FootballLiveScoreSelectors = {
  makeGetState: () => getState,
  // Unlike makeGetState, this creates a new selector on each call.
  makeGetData: () => createSharingSelector(getState, getData),
  makeGetCompetitionById: () => createSharingSelector(getState, getCompetitionById),
};
