/*
 * Turns the live score feed into competitions that list match ids and one table of matches. For a
 * full load the table starts empty; for an update it starts from the stored matches, where only
 * the live fields of a known match change. Nothing in the given state is modified.
 */
import type { FootballLiveScoreFeedCompetition, FootballLiveScoreMatch } from '@/api/football';
import { union } from '@/store/lists';
import { getOwn } from '@/utils/merge';
import type { FootballLiveScoreCompetition, FootballLiveScoreState } from './types';

const LIVE_FIELDS = [
  'awayTeamScore',
  'homeTeamScore',
  'kickOffDate',
  'live',
  'matchStatus',
  'matchTime',
] as const;

/** The teams stay as stored. Any other field that the update lacks becomes absent. */
function updateMatch(stored: FootballLiveScoreMatch | undefined, update: FootballLiveScoreMatch) {
  if (!stored) return update;
  // The copy is needed because the loop deletes and assigns fields, and the stored match belongs
  // to the old state.
  const match = { ...stored };
  for (const field of LIVE_FIELDS) {
    if (update[field] === undefined) delete match[field];
    else Object.assign(match, { [field]: update[field] });
  }
  return match;
}

function normalizeCompetition(
  state: Pick<FootballLiveScoreState, 'matches'>,
  { competition: feed, matchLiveScores }: FootballLiveScoreFeedCompetition,
  isUpdate: boolean,
) {
  const competition: FootballLiveScoreCompetition = {
    competitionName: feed?.name ?? '',
    competitionLogo: feed?.horizontalImage,
    matches: union(
      [],
      matchLiveScores.map(match => match.matchId),
    ),
  };
  // On a full load, only this entry's matches are returned, and normalizeData adds them to those
  // of earlier entries.
  let matches = isUpdate ? state.matches : {};
  for (const match of matchLiveScores) {
    // The lookup uses the table built so far, so a match listed twice in an entry takes the live
    // fields of its second listing.
    matches = { ...matches, [match.matchId]: updateMatch(getOwn(matches, match.matchId), match) };
  }
  return { competition, matches };
}

function normalizeData(
  state: FootballLiveScoreState,
  entries: FootballLiveScoreFeedCompetition[],
  isUpdate: boolean,
) {
  // ids and competitions start empty even for an update, so they describe only the entries passed
  // in.
  let result: FootballLiveScoreState = {
    ids: [],
    competitions: {},
    matches: isUpdate ? state.matches : {},
  };
  for (const entry of entries) {
    const id = entry.competition?.competitionRef?.id;
    // Without an id there is no key to store the competition under, so its matches are skipped
    // too.
    if (id === undefined) continue;
    // Each entry builds on the result so far, or it would undo the updates of the entries before it.
    const { competition, matches } = normalizeCompetition(result, entry, isUpdate);
    result = {
      ids: union(result.ids, [id]),
      competitions: { ...result.competitions, [id]: competition },
      matches: { ...result.matches, ...matches },
    };
  }
  return result;
}

export const FootballLiveScoreTransformers = { normalizeCompetition, normalizeData };
