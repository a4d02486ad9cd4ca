import { createSharingSelector } from '@/store/createSharingSelector';
import type { RootState } from '@/store/slices';
import { getMatchStandingPrefix } from './listedTables';
import type { PopulatedStanding } from './types';

const getState = (state: RootState) => state.footballStanding;

function getStandingById(state: RootState, id: string): PopulatedStanding | undefined {
  const { standings, teamStandings } = getState(state);
  if (!standings[id]) return undefined;
  const { teamStandingIds, ...standing } = standings[id];
  return {
    ...standing,
    // A live update can move a club, but changes only its row.
    teamStandings: teamStandingIds
      .flatMap(rowId => teamStandings[rowId] ?? [])
      .sort((one, other) => one.position - other.position),
  };
}

const getStandings = (state: RootState, ids: string[]) =>
  ids.flatMap(id => getStandingById(state, id) ?? []);

const getData = (state: RootState) => getStandings(state, getState(state).ids);

/**
 * The tables of the match that was fetched last, if it is of this competition. Otherwise all that
 * earlier matches had of it, because such a match can still be open behind the last one.
 */
function getStandingsByMatchId(state: RootState, competitionId: string | undefined) {
  const { matchCompetitionId, matchStandingIds, standings } = getState(state);
  const prefix = getMatchStandingPrefix(competitionId);
  return getStandings(
    state,
    competitionId === matchCompetitionId
      ? matchStandingIds
      : Object.keys(standings).filter(id => id.startsWith(prefix)),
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
