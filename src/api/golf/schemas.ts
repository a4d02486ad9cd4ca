import {
  idAsString,
  list,
  openEnum,
  optionalDateString,
  optionalNumber,
  pagingSchema,
  timestamp,
} from '@/api/contentModel/schemas';
import * as s from '@/utils/schema';
import { GolfMessageStatType, type GolfPlayerStatusType } from './enumerations';
import type * as Golf from './types';

const reference = s.object({ id: idAsString });
const figure = s.either(s.number, s.string);
const numberOrZero = s.withDefault(s.number, 0);

/** Keeps null, which clears a stored value; an invalid value becomes absent and changes nothing. */
const clearable = <T>(schema: s.Schema<T>) => s.optional(s.either(s.oneOf([null]), schema));

const player: s.Schema<Golf.GolfLeaderboardPlayer> = s.object({
  playerRef: reference,
  tournamentRef: s.optional(reference),
  rankOrder: clearable(s.number),
  rank: clearable(figure),
  status: clearable(openEnum<GolfPlayerStatusType>()),
  firstName: clearable(s.string),
  lastName: clearable(s.string),
  nationalities: clearable(
    s.array(
      s.object({ countryCode: clearable(s.string), countryCodeSubdivision: clearable(s.string) }),
    ),
  ),
  parScore: clearable(figure),
  roundParScore: clearable(figure),
  completedHole: clearable(figure),
  statsHoleNumber: clearable(figure),
  roundTeeTime: clearable(s.either(timestamp, optionalDateString)),
  roundStartHole: clearable(figure),
  probabilityWin: clearable(figure),
  probabilityTop10: clearable(figure),
  probabilityCut: clearable(figure),
});

const round: s.Schema<Golf.GolfRound> = s.object({
  roundNumber: s.number,
  holes: list(
    s.object({
      holeNumber: s.number,
      order: numberOrZero,
      par: s.optional(figure),
      score: optionalNumber,
      yardage: s.optional(figure),
    }),
  ),
  outScore: numberOrZero,
  inScore: numberOrZero,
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
