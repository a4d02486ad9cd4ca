/*
 * Reads matches in two forms: as stored, which costs one lookup, and populated, with the events
 * placed inside the players. Missing matches and missing ids give undefined in both.
 */
import type { ContentId } from '@/api/contentModel';
import { createSharingSelector } from '@/store/createSharingSelector';
import { isLoading } from '@/store/recordStatus';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';
import { FootballLiveStatUtils } from './populateTeam';
import type { PopulatedMatch } from './types';

const getState = (state: RootState) => state.footballLiveStat;

/** The normalised match, which is enough for reading a score, a team or the match data. */
const getStoredMatch = (state: RootState, matchId: ContentId | undefined) =>
  matchId === undefined ? undefined : getOwn(getState(state).data, matchId);

/**
 * Without an id nothing can be loading, so the answer is false.
 */
const isMatchLoading = (state: RootState, matchId: ContentId | undefined) =>
  matchId ? isLoading(matchId, getStoredMatch(state, matchId), getState(state)) : false;

/** Builds a new object on each call; components use `makeGetMatchById`. */
function getMatchById(
  state: RootState,
  matchId: ContentId | undefined,
): PopulatedMatch | undefined {
  const match = getStoredMatch(state, matchId);
  return (
    match && {
      ...match,
      homeTeamStats: FootballLiveStatUtils.populateTeam(match.homeTeamStats),
      awayTeamStats: FootballLiveStatUtils.populateTeam(match.awayTeamStats),
    }
  );
}

export const FootballLiveStatSelectors = {
  getState,
  getStoredMatch,
  getMatchById,
  isMatchLoading,

  // Returns the same function each time, since reading the slice builds nothing that would need
  // sharing.
  makeGetState: () => getState,
  // `getStoredMatch` supplies the input and `getMatchById` the costly result. A consumer should
  // call this once and keep the selector, so that unchanged teams and players can keep their
  // references.
  makeGetMatchById: () => createSharingSelector(getStoredMatch, getMatchById),
};
