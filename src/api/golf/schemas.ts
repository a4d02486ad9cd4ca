import {
  idAsString,
  list,
  optionalDateString,
  pagingSchema,
  reference,
  timestamp,
} from '@/api/contentModel/schemas';
import * as s from '@/utils/schema';
import { GolfMessageStatType, type GolfPlayerStatusType } from './enumerations';

const figure = s.numberOrString;

/** A live update may send any subset of the fields; it clears one by sending null. */
export const player = s.object({
  playerRef: reference,
  tournamentRef: s.optional(reference),
  rankOrder: s.clearable(s.number),
  rank: s.clearable(figure),
  status: s.clearable(s.openEnum<GolfPlayerStatusType>()),
  firstName: s.clearable(s.string),
  lastName: s.clearable(s.string),
  nationalities: s.clearable(
    s.array(
      s.object({
        countryCode: s.clearable(s.string),
        countryCodeSubdivision: s.clearable(s.string),
      }),
    ),
  ),
  parScore: s.clearable(figure),
  roundParScore: s.clearable(figure),
  /** "F" once the round is finished. */
  completedHole: s.clearable(figure),
  statsHoleNumber: s.clearable(figure),
  roundTeeTime: s.clearable(s.either(timestamp, optionalDateString)),
  roundStartHole: s.clearable(figure),
  /** Fractions from 0 to 1. */
  probabilityWin: s.clearable(figure),
  probabilityTop10: s.clearable(figure),
  probabilityCut: s.clearable(figure),
});

const round = s.object({
  roundNumber: s.number,
  holes: list(
    s.object({
      holeNumber: s.number,
      order: s.numberOrZero,
      par: s.optional(figure),
      score: s.optionalNumber,
      yardage: s.optional(figure),
    }),
  ),
  outScore: s.numberOrZero,
  inScore: s.numberOrZero,
});

export const leaderboardSchema = s.object({ players: list(player), paging: pagingSchema });

export const scorecardSchema = s.object({
  playerRef: reference,
  tournamentRef: reference,
  rounds: list(round),
});

export const scorecardMessage = s.object({
  statType: s.oneOf([GolfMessageStatType.SCORECARD]),
  /** The first one is the golfer. */
  externalSources: s.array(s.object({ id: s.optional(idAsString) })),
  rounds: s.array(round),
});
const scoreMessage = s.object({
  statType: s.oneOf([GolfMessageStatType.LEADERBOARD_SCORE]),
  leaderboardPlayerScores: s.array(player),
});
const probabilityMessage = s.object({
  statType: s.oneOf([GolfMessageStatType.LEADERBOARD_PROBABILITY]),
  leaderboardPlayerProbabilities: s.array(player),
});

export const golfPublicationSchema = s.object({
  message: s.either(scorecardMessage, s.either(scoreMessage, probabilityMessage)),
});
