/*
 * Describes basketball data in two vocabularies: the bodies of HTTP responses and the live
 * messages. Both carry much the same figures under partly different names, so the field groups
 * they share are spread into each and the rest is spelled out. Absent texts and lists mostly
 * become empty values, while absent statistics stay optional. The types of the feature are
 * inferred from these schemas, so a change to a field here also changes what its readers must
 * handle.
 */
import { idAsString, pagingSchema } from '@/api/contentModel/schemas';
import * as s from '@/utils/schema';
import { BasketballMessageType, PeriodInfo } from './enumerations';

const duration = s.withDefault(s.numberOrString, '');
/** From 0 to 1. */
const ratio = s.optional(s.numberOrString);
const optionalId = s.optional(idAsString);
/**
 * Turns a numeric score into text, so 98 and '98' both give '98'.
 */
const scoreText = s.withDefault(s.map(s.numberOrString, String), '');

const bothTeams = <T>(team: s.Schema<T>) => s.object({ homeTeam: team, awayTeam: team });

/**
 * The fields accept null, so a team can be present before its details are known.
 */
const teamInfo = s.orEmpty(
  s.object({
    logo: s.nullable(s.string),
    name: s.nullable(s.string),
    score: s.nullable(s.number),
    teamId: s.nullable(idAsString),
    tricode: s.nullable(s.string),
  }),
);

export const gameInformation = s.object({
  homeTeam: teamInfo,
  awayTeam: teamInfo,
  clock: duration,
  /** Above 4 in overtime, 0 before the game. */
  period: s.either(s.number, () => 0),
});
const gameInfo = s.orEmpty(gameInformation);

/** Named alike in responses and messages. */
const commonStatistics = {
  assists: s.optionalNumber,
  blocks: s.optionalNumber,
  fieldGoalsAttempted: s.optionalNumber,
  fieldGoalsMade: s.optionalNumber,
  freeThrowsAttempted: s.optionalNumber,
  freeThrowsMade: s.optionalNumber,
  freeThrowsPercentage: ratio,
  points: s.optionalNumber,
  steals: s.optionalNumber,
  turnovers: s.optionalNumber,
};
const responseStatistics = {
  ...commonStatistics,
  defensiveRebounds: s.optionalNumber,
  fieldGoalsPercentage: ratio,
  offensiveRebounds: s.optionalNumber,
  personalFouls: s.optionalNumber,
  totalRebounds: s.optionalNumber,
};
/**
 * Box-score players and live statistics use these names, but a match-up response says
 * `threePoints...`, so live team figures need renaming to fit a match-up team.
 */
const threePointers = {
  threePointersAttempted: s.optionalNumber,
  threePointersMade: s.optionalNumber,
  threePointersPercentage: ratio,
};

/**
 * A period that comes without a type counts as a regular one.
 */
const periods = s.arrayOrEmpty(
  s.object({
    type: s.withDefault(s.oneOf(PeriodInfo.type), PeriodInfo.type.REGULAR),
    score: s.optionalNumber,
  }),
);

const matchUpTeam = s.object({
  ...responseStatistics,
  periods,
  threePointsAttempted: s.optionalNumber,
  threePointsMade: s.optionalNumber,
  threePointsPercentage: ratio,
});

const boxScoreTeam = s.object({
  players: s.arrayOrEmpty(
    s.object({
      ...responseStatistics,
      ...threePointers,
      playerId: idAsString,
      playerName: s.stringOrEmpty,
      playerProfile: s.optionalString,
      position: s.optionalString,
      timePlayed: duration,
      blocksReceived: s.optionalNumber,
      plusMinusPoints: s.optionalNumber,
    }),
  ),
});

/**
 * These two require both teams and give the complete shapes; the response schemas below let a team
 * be absent.
 */
export const matchUp = bothTeams(matchUpTeam);
export const boxScore = bothTeams(boxScoreTeam);

/** A team that a response lacks stays absent, so that the stored one survives. */
const eitherTeam = <T>(team: s.Schema<T>) => bothTeams(s.optional(team));
export const matchUpSchema = s.object({ matchScore: eitherTeam(matchUpTeam), gameInfo });
export const boxScoreSchema = s.object({ boxScore: eitherTeam(boxScoreTeam), gameInfo });

/**
 * Holds what a play has in common in responses and messages. Fields whose names differ, such as
 * `clock` and `gameClock`, are left to the two schemas that spread this.
 */
const playFields = {
  actionNumber: s.number,
  actionType: s.stringOrEmpty,
  description: s.stringOrEmpty,
  period: s.either(s.number, () => 0),
  playerName: s.stringOrEmpty,
  teamId: optionalId,
};

export const play = s.object({
  ...playFields,
  subType: s.stringOrEmpty,
  clock: duration,
  personId: optionalId,
  playerProfilePicture: s.stringOrEmpty,
  scoreHome: scoreText,
  scoreAway: scoreText,
});

export const playByPlaySchema = s.object({
  playByPlayActions: s.arrayOrEmpty(play),
  pagingResponse: pagingSchema,
  gameInfo,
});

export const scoreboardSchema = s.array(
  s.object({ homeTeam: teamInfo, awayTeam: teamInfo, status: s.stringOrEmpty }),
);

/**
 * Nothing gets a default here: an absent score stays undefined, because a 0 would pass for a real
 * score.
 */
export const liveGameInformation = s.object({
  homeTeamScore: s.optionalNumber,
  awayTeamScore: s.optionalNumber,
  gameClock: s.optional(s.numberOrString),
  period: s.optionalNumber,
});

/**
 * The scores are optional numbers, whereas `play` holds them as text under `scoreHome` and
 * `scoreAway`.
 */
export const livePlay = s.object({
  ...playFields,
  actionSubType: s.stringOrEmpty,
  gameClock: duration,
  playerId: optionalId,
  homeTeamScore: s.optionalNumber,
  awayTeamScore: s.optionalNumber,
});

/**
 * Several names differ from the response's, such as `reboundsTotal` for `totalRebounds` and
 * `fieldGoalPercentage` for `fieldGoalsPercentage`, so these figures cannot simply be spread over
 * stored ones.
 */
const statistics = s.object({
  ...commonStatistics,
  ...threePointers,
  blocksReceived: s.optionalNumber,
  fieldGoalPercentage: ratio,
  foulsPersonal: s.optionalNumber,
  minutes: duration,
  reboundsDefensive: s.optionalNumber,
  reboundsOffensive: s.optionalNumber,
  reboundsTotal: s.optionalNumber,
});

export const liveMatchUp = eitherTeam(s.object({ periods, statistics }));

const livePlayer = s.object({
  playerId: idAsString,
  plusMinusPoints: s.optionalNumber,
  statistics,
});
/**
 * Unlike in the live match-up, an absent team becomes an empty one here, so `players` can be read
 * without a check.
 */
export const liveBoxScore = bothTeams(s.orEmpty(s.object({ players: s.arrayOrEmpty(livePlayer) })));

/**
 * Only version 1 matches. The payloads are all optional and nothing ties `statType` to one of
 * them, so a reader must check that the payload it expects is there.
 */
export const basketballPublicationSchema = s.object({
  message: s.object({
    version: s.oneOf([1]),
    statType: s.oneOf(BasketballMessageType),
    gameInformation: s.optional(liveGameInformation),
    playByPlay: s.optional(livePlay),
    boxScore: s.optional(liveBoxScore),
    matchUp: s.optional(liveMatchUp),
  }),
});
