import { createSharingSelector } from '@/store/createSharingSelector';
import type { RootState } from '@/store/slices';
import { getMatchStandingPrefix } from './transformers';
import type { PopulatedStanding } from './types';

const getState = (state: RootState) => state.footballStanding;

function getStandingById(state: RootState, id: string): PopulatedStanding | undefined {
  const { standings, teamStandings } = getState(state);
  if (!standings[id]) return undefined;
  const { teamStandingIds, ...standing } = standings[id];
  return {
    ...standing,
    teamStandings: teamStandingIds.flatMap(rowId => teamStandings[rowId] ?? []),
  };
}

const getStandings = (state: RootState, ids: string[]) =>
  ids.flatMap(id => getStandingById(state, id) ?? []);

const getData = (state: RootState) => getStandings(state, getState(state).ids);

/**
 * The tables of the match that was fetched last, if they are of this competition. Otherwise all that
 * earlier matches had of it, because such a match can still be open behind the last one.
 */
function getStandingsByMatchId(state: RootState, competitionId: string | undefined) {
  const { matchStandingIds, standings } = getState(state);
  const prefix = getMatchStandingPrefix(competitionId);
  const isOfCompetition = (id: string) => id.startsWith(prefix);
  const latest = matchStandingIds.filter(isOfCompetition);
  return getStandings(
    state,
    latest.length > 0 ? latest : Object.keys(standings).filter(isOfCompetition),
  );
}

export const FootballStandingSelectors = {
  getState,
  getData,
  getStandingById,
  getStandingsByMatchId,

  makeGetState: () => getState,
  makeGetData: () => createSharingSelector(getState, getData),
  makeGetStandingById: () => createSharingSelector(getState, getStandingById),
  makeGetStandingsByMatchId: () => createSharingSelector(getState, getStandingsByMatchId),
};
