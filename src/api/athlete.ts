/*
 * Fetches fighters of the external MMA tables: pages of a list, a single profile, or two profiles
 * for one request. Field sets are plain objects that the schemas spread and partly override, so a
 * change to a shared set reaches the list, the profiles and, for names and image, the opponents of
 * past fights. Each request goes through getUrl for its address and parseBody for its check, and
 * the exported types are inferred from the schemas.
 */
import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ContentId } from './contentModel';
import {
  contentId,
  idAsString,
  optionalArray,
  optionalId,
  optionalObject,
  optionalPaging,
} from './contentModel/schemas';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

/** Year, month (from 1) and day, or a date as a string. */
export type FightDate = [number, number, number] | string;

/**
 * Checks the form but not the range: [2024, 3, 9] and any string pass, [2024, 3] does not, and
 * [2024, 13, 40] would. Months count from 1, whereas the Date constructor counts them from 0.
 */
const fightDate = s.optional(
  s.guard(
    'a date',
    (value): value is FightDate =>
      typeof value === 'string' ||
      (Array.isArray(value) && value.length === 3 && value.every(Number.isInteger)),
  ),
);

const personFields = {
  firstName: s.stringOrEmpty,
  lastName: s.stringOrEmpty,
  image: s.optionalString,
};

const fighterFields = {
  ...personFields,
  fighterID: contentId,
  nickname: s.optionalString,
  /** The code of the weight class. */
  category: s.optionalString,
  /** "C" marks the champion. */
  rank: s.optional(s.either(s.number, s.string)),
  wins: s.optionalNumber,
  losses: s.optionalNumber,
  draws: s.optionalNumber,
  /** The fighter at the statistics feed. */
  externalSource: optionalObject({ id: idAsString }),
};

const fighterSchema = s.object(fighterFields);

/**
 * An opponent's id is optional here, unlike that of a listed fighter, so check it before using it
 * to open a profile.
 */
const pastFightSchema = s.object({
  date: fightDate,
  endRound: s.optionalNumber,
  outcome: s.optionalString,
  winMethod: s.optionalString,
  opponent: optionalObject({ ...personFields, fighterID: optionalId }),
});

/**
 * The order matters: fighterID comes after the spread and so replaces the required id of
 * fighterFields with an optional one. In the same way, profileSchema overrides one of the two
 * names with s.string after spreading these fields.
 */
const profileFields = {
  ...fighterFields,
  fighterID: optionalId,
  age: s.optionalNumber,
  weight: s.optionalNumber,
  weightMetric: s.optionalNumber,
  height: s.optionalNumber,
  heightMetric: s.optionalNumber,
  armReach: s.optionalNumber,
  armReachMetric: s.optionalNumber,
  promotionDebut: fightDate,
  fighterGallery: optionalArray(s.object({ mediaType: s.string, imgUrl: s.stringOrEmpty })),
  significantStrikes: optionalObject({
    accuracy: s.optionalNumber,
    totalSigStrikesAttempted: s.optionalNumber,
    landedPerMin: s.optionalNumber,
    absorbedPerMin: s.optionalNumber,
  }),
  grappling: optionalObject({
    takedownAccuracy: s.optionalNumber,
    takedownAvg: s.optionalNumber,
    defence: s.optionalNumber,
    submissionAvg: s.optionalNumber,
  }),
  records: optionalObject({
    winsStreak: s.optionalNumber,
    winsByKo: s.optionalNumber,
    winsBySubmission: s.optionalNumber,
    titlesDefenses: s.optionalNumber,
  }),
  /** Most recent first. */
  fights: optionalArray(pastFightSchema),
};

/** Without any name, the response is not a profile. */
const profileSchema = s.either(
  s.object({ ...profileFields, lastName: s.string }),
  s.object({ ...profileFields, firstName: s.string }),
);

const fighterPageSchema = s.object({
  fighters: optionalArray(fighterSchema),
  pagingResponse: optionalPaging,
});

export type Fighter = s.Infer<typeof fighterSchema>;
export type PastFight = s.Infer<typeof pastFightSchema>;
/**
 * A union of two shapes, one for each name that can identify the fighter.
 */
export type FighterProfile = s.Infer<typeof profileSchema>;
export type FighterPage = s.Infer<typeof fighterPageSchema>;

/** `ctt` is the code of a weight class. */
export type FighterQuery = ({ ctt: string } | { lastNameStartLetter: string }) & {
  /**
   * Chooses the path in AthleteApi.get and, as the whole query is passed on, is sent as a
   * parameter too.
   */
  ranking: boolean;
  rpp: number;
  lastSeen: number | string;
};

/**
 * Appends its parts to the shared base path: getUrl('fighter', 'profiles', 7) addresses profile 7
 * below /external-table/mma.
 */
const getUrl = (...parts: ContentId[]) => getApiUrl('v4', '/external-table/mma', ...parts);

export const AthleteApi = {
  get: (params: FighterQuery) =>
    parseBody(
      fighterPageSchema,
      http().get(getUrl(params.ranking ? 'rankings' : 'fighter'), { queryParams: params }),
      'fighters',
    ),

  getById: (id: ContentId) =>
    parseBody(profileSchema, http().get(getUrl('fighter', 'profiles', id)), 'fighter profile'),
};

export const FighterProfileApi = {
  /** Returns the profiles in the order of the ids. */
  getProfiles(fighterId1: ContentId, fighterId2: ContentId, withExternalIds = false) {
    // With external ids the path is fighter/profiles/external, otherwise fighter/profiles.
    const url = getUrl('fighter', 'profiles', ...(withExternalIds ? ['external'] : []));
    // Both ids travel as one array under the single key `id`, and the answer is parsed as a bare
    // array of profiles, not as a page.
    const request = http().get(url, { queryParams: { id: [fighterId1, fighterId2] } });
    return parseBody(s.array(profileSchema), request, 'fighter profiles');
  },
};
