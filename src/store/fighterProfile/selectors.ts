/*
 * Prepares fighter profiles for display. getData passes the status fields of the slice through and
 * runs each profile through transformFighterStats, which groups photos, record, last fight,
 * measures and statistics. The raw profiles are available through a selector of their own.
 */
import { createSelector } from 'reselect';
import type { FighterProfile } from '@/api/athlete';
import { FighterMediaTypes } from '@/api/fight/enumerations';
import { getFighterImage } from '@/api/fight/fighterImage';
import { formatMeasures } from '@/api/fight/fighterMeasures';
import {
  formatRecord,
  getFightResult,
  mapFightOutcome,
  mapWinMethods,
} from '@/api/fight/fightLabels';
import { getLabel } from '@/services/translations';
import type { RootState } from '@/store/slices';

/**
 * The limit is inclusive: a streak of 3 gives "3-" followed by the label, while 2 gives null.
 */
const MIN_STREAK = 3;

export type FighterStatsRecord = ReturnType<typeof transformFighterStats>;

export function transformFighterStats(profile: FighterProfile) {
  const { fighterGallery, records } = profile;
  // Only the first listed fight counts. With no fights, the fallback object leaves all four values
  // undefined, and lastFight is still returned as an object.
  const { date, outcome, winMethod, opponent } = profile.fights?.[0] ?? {};
  // The reach is taken out of the measures because the result names it reach and reachMetric.
  const { armReach, armReachMetric, ...measures } = formatMeasures(profile);
  const streak = records?.winsStreak ?? 0;
  // The opponent is shortened to an initial and a last name: "Max" and "Stone" give "M Stone". The
  // trim removes the leading space that an empty first name would leave.
  return {
    headerData: {
      redCornerPhoto: getFighterImage(fighterGallery, FighterMediaTypes.RED_CORNER),
      blueCornerPhoto: getFighterImage(fighterGallery, FighterMediaTypes.BLUE_CORNER),
      profilePhoto: getFighterImage(fighterGallery, FighterMediaTypes.PROFILE_PHOTO),
      firstName: profile.firstName,
      lastName: profile.lastName,
      record: formatRecord(profile),
      streak: streak >= MIN_STREAK ? `${streak}-${getLabel('fightWinStreak')}` : null,
    },
    lastFight: {
      date,
      result: getFightResult(outcome, winMethod),
      outcome: mapFightOutcome(outcome),
      method: mapWinMethods(winMethod),
      opponent: opponent && `${opponent.firstName.charAt(0)} ${opponent.lastName}`.trim(),
    },
    data: { age: profile.age, ...measures, reach: armReach, reachMetric: armReachMetric },
    stats: {
      winsByKo: records?.winsByKo,
      sigStrikes: profile.significantStrikes?.landedPerMin,
      winsBySub: records?.winsBySubmission,
      takedowns: profile.grappling?.takedownAvg,
    },
  };
}

const getFighterProfileRaw = (state: RootState) => state.fighterProfile.data;
/**
 * Null stays null, so that "no profiles loaded" differs from an empty list. The transformation
 * reruns only when the slice changes.
 */
const getData = createSelector(
  [(state: RootState) => state.fighterProfile],
  ({ data, ...status }) => ({ ...status, data: data?.map(transformFighterStats) ?? null }),
);

export const FighterProfileSelectors = {
  getFighterProfileRaw,
  getData,

  makeGetFighterProfileRaw: () => getFighterProfileRaw,
  makeGetData: () => getData,
};
