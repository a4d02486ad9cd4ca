/*
 * Turns a page of fighters into ordered ids and a table by id, and a profile into one with
 * formatted measures.
 */
import type { Fighter, FighterProfile } from '@/api/athlete';
import { formatMeasures } from '@/api/fight/fighterMeasures';
import type { AthleteState, SelectedAthlete } from './types';

function normalizeData(state: AthleteState, fighters: Fighter[] | undefined, isNextPage: boolean) {
  if (!fighters) return state;
  const ids = fighters.map(({ fighterID }) => fighterID);
  const data = Object.fromEntries(fighters.map(fighter => [fighter.fighterID, fighter]));
  // Ids 4, 6 and a page with 6, 8 give 4, 6, 8, with the page's data for 6.
  return isNextPage
    ? { ...state, ids: [...new Set([...state.ids, ...ids])], data: { ...state.data, ...data } }
    : { ...state, ids, data };
}

const normalizeSingleData = (profile: FighterProfile): SelectedAthlete => ({
  ...profile,
  ...formatMeasures(profile),
});

export const AthleteTransformers = { normalizeData, normalizeSingleData };
