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
import type * as Golf from './types';

const figure = s.numberOrString;

const player: s.Schema<Golf.GolfLeaderboardPlayer> = s.object({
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
  completedHole: s.clearable(figure),
  statsHoleNumber: s.clearable(figure),
  roundTeeTime: s.clearable(s.either(timestamp, optionalDateString)),
  roundStartHole: s.clearable(figure),
  probabilityWin: s.clearable(figure),
  probabilityTop10: s.clearable(figure),
  probabilityCut: s.clearable(figure),
});

const round: s.Schema<Golf.GolfRound> = s.object({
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

export const leaderboardSchema: s.Schema<Golf.GolfLeaderboardPage> = s.object({
  players: list(player),
  paging: pagingSchema,
});

export const scorecardSchema: s.Schema<Golf.GolfPlayerScorecard> = s.object({
  playerRef: reference,
  tournamentRef: reference,
  rounds: list(round),
});

const message: s.Schema<Golf.GolfLiveStatMessage> = s.either(
  s.object({
    statType: s.oneOf([GolfMessageStatType.SCORECARD]),
    externalSources: s.array(s.object({ id: s.optional(idAsString) })),
    rounds: s.array(round),
  }),
  s.either(
    s.object({
      statType: s.oneOf([GolfMessageStatType.LEADERBOARD_SCORE]),
      leaderboardPlayerScores: s.array(player),
    }),
    s.object({
      statType: s.oneOf([GolfMessageStatType.LEADERBOARD_PROBABILITY]),
      leaderboardPlayerProbabilities: s.array(player),
    }),
  ),
);

export const golfPublicationSchema = s.object({ message });
