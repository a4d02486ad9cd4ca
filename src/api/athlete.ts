import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ContentId } from './contentModel';
import {
  contentId,
  idAsString,
  optionalArray,
  optionalId,
  optionalNumber,
  optionalObject,
  optionalPaging,
  optionalString,
  stringOrEmpty,
} from './contentModel/schemas';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

/** Year, month (from 1) and day, or a date as a string. */
export type FightDate = [number, number, number] | string;

const fightDate = s.optional(
  s.guard(
    'a date',
    (value): value is FightDate =>
      typeof value === 'string' ||
      (Array.isArray(value) && value.length === 3 && value.every(Number.isInteger)),
  ),
);

const personFields = { firstName: stringOrEmpty, lastName: stringOrEmpty, image: optionalString };

const fighterFields = {
  ...personFields,
  fighterID: contentId,
  nickname: optionalString,
  /** The code of the weight class. */
  category: optionalString,
  /** "C" marks the champion. */
  rank: s.optional(s.either(s.number, s.string)),
  wins: optionalNumber,
  losses: optionalNumber,
  draws: optionalNumber,
  /** The fighter at the statistics feed. */
  externalSource: optionalObject({ id: idAsString }),
};

const fighterSchema = s.object(fighterFields);

const pastFightSchema = s.object({
  date: fightDate,
  endRound: optionalNumber,
  outcome: optionalString,
  winMethod: optionalString,
  opponent: optionalObject({ ...personFields, fighterID: optionalId }),
});

const profileSchema = s.object({
  ...fighterFields,
  age: optionalNumber,
  weight: optionalNumber,
  weightMetric: optionalNumber,
  height: optionalNumber,
  heightMetric: optionalNumber,
  armReach: optionalNumber,
  armReachMetric: optionalNumber,
  promotionDebut: fightDate,
  fighterGallery: optionalArray(s.object({ mediaType: s.string, imgUrl: stringOrEmpty })),
  significantStrikes: optionalObject({
    accuracy: optionalNumber,
    totalSigStrikesAttempted: optionalNumber,
    landedPerMin: optionalNumber,
    absorbedPerMin: optionalNumber,
  }),
  grappling: optionalObject({
    takedownAccuracy: optionalNumber,
    takedownAvg: optionalNumber,
    defence: optionalNumber,
    submissionAvg: optionalNumber,
  }),
  records: optionalObject({
    winsStreak: optionalNumber,
    winsByKo: optionalNumber,
    winsBySubmission: optionalNumber,
    titlesDefenses: optionalNumber,
  }),
  /** Most recent first. */
  fights: optionalArray(pastFightSchema),
});

const fighterPageSchema = s.object({
  fighters: optionalArray(fighterSchema),
  pagingResponse: optionalPaging,
});

export type Fighter = s.Infer<typeof fighterSchema>;
export type PastFight = s.Infer<typeof pastFightSchema>;
export type FighterProfile = s.Infer<typeof profileSchema>;
export type FighterPage = s.Infer<typeof fighterPageSchema>;

/** `ctt` is the code of a weight class. */
export type FighterQuery = ({ ctt: string } | { lastNameStartLetter: string }) & {
  ranking: boolean;
  rpp: number;
  lastSeen: number | string;
};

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
    const url = getUrl('fighter', 'profiles', ...(withExternalIds ? ['external'] : []));
    const request = http().get(url, { queryParams: { id: [fighterId1, fighterId2] } });
    return parseBody(s.array(profileSchema), request, 'fighter profiles');
  },
};
