import {
  idAsString,
  optionalNumber,
  optionalString,
  pagingSchema,
  stringOrEmpty,
} from '@/api/contentModel/schemas';
import * as s from '@/utils/schema';
import { BasketballMessageType, PeriodInfo } from './enumerations';

const numberOrString = s.either(s.number, s.string);
const duration = s.withDefault(numberOrString, '');
/** From 0 to 1. */
const ratio = s.optional(numberOrString);
const optionalId = s.optional(idAsString);
const scoreText = s.withDefault(s.map(numberOrString, String), '');

const listOrEmpty = <T>(item: s.Schema<T>): s.Schema<T[]> => s.either(s.array(item), () => []);
/** A missing record counts as one without fields. */
const orEmpty = <T>(schema: s.Schema<T>): s.Schema<T> => s.either(schema, () => schema({}));
const bothTeams = <T>(team: s.Schema<T>) => s.object({ homeTeam: team, awayTeam: team });

const teamInfo = orEmpty(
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
const gameInfo = orEmpty(gameInformation);

/** Named alike in responses and messages. */
const commonStatistics = {
  assists: optionalNumber,
  blocks: optionalNumber,
  fieldGoalsAttempted: optionalNumber,
  fieldGoalsMade: optionalNumber,
  freeThrowsAttempted: optionalNumber,
  freeThrowsMade: optionalNumber,
  freeThrowsPercentage: ratio,
  points: optionalNumber,
  steals: optionalNumber,
  turnovers: optionalNumber,
};
const responseStatistics = {
  ...commonStatistics,
  defensiveRebounds: optionalNumber,
  fieldGoalsPercentage: ratio,
  offensiveRebounds: optionalNumber,
  personalFouls: optionalNumber,
  totalRebounds: optionalNumber,
};
const threePointers = {
  threePointersAttempted: optionalNumber,
  threePointersMade: optionalNumber,
  threePointersPercentage: ratio,
};

const periods = listOrEmpty(
  s.object({
    type: s.withDefault(s.oneOf(PeriodInfo.type), PeriodInfo.type.REGULAR),
    score: optionalNumber,
  }),
);

const matchUpTeam = s.object({
  ...responseStatistics,
  periods,
  threePointsAttempted: optionalNumber,
  threePointsMade: optionalNumber,
  threePointsPercentage: ratio,
});

const boxScoreTeam = s.object({
  players: listOrEmpty(
    s.object({
      ...responseStatistics,
      ...threePointers,
      playerId: idAsString,
      playerName: stringOrEmpty,
      playerProfile: optionalString,
      position: optionalString,
      timePlayed: duration,
      blocksReceived: optionalNumber,
      plusMinusPoints: optionalNumber,
    }),
  ),
});

export const matchUp = bothTeams(matchUpTeam);
export const boxScore = bothTeams(boxScoreTeam);

/** A team that a response lacks stays absent, so that the stored one survives. */
const eitherTeam = <T>(team: s.Schema<T>) => bothTeams(s.optional(team));
export const matchUpSchema = s.object({ matchScore: eitherTeam(matchUpTeam), gameInfo });
export const boxScoreSchema = s.object({ boxScore: eitherTeam(boxScoreTeam), gameInfo });

const playFields = {
  actionNumber: s.number,
  actionType: stringOrEmpty,
  description: stringOrEmpty,
  period: s.either(s.number, () => 0),
  playerName: stringOrEmpty,
  teamId: optionalId,
};

export const play = s.object({
  ...playFields,
  subType: stringOrEmpty,
  clock: duration,
  personId: optionalId,
  playerProfilePicture: stringOrEmpty,
  scoreHome: scoreText,
  scoreAway: scoreText,
});

export const playByPlaySchema = s.object({
  playByPlayActions: listOrEmpty(play),
  pagingResponse: pagingSchema,
  gameInfo,
});

export const scoreboardSchema = s.array(
  s.object({ homeTeam: teamInfo, awayTeam: teamInfo, status: stringOrEmpty }),
);

export const liveGameInformation = s.object({
  homeTeamScore: optionalNumber,
  awayTeamScore: optionalNumber,
  gameClock: s.optional(numberOrString),
  period: optionalNumber,
});

export const livePlay = s.object({
  ...playFields,
  actionSubType: stringOrEmpty,
  gameClock: duration,
  playerId: optionalId,
  homeTeamScore: optionalNumber,
  awayTeamScore: optionalNumber,
});

const statistics = s.object({
  ...commonStatistics,
  ...threePointers,
  blocksReceived: optionalNumber,
  fieldGoalPercentage: ratio,
  foulsPersonal: optionalNumber,
  minutes: duration,
  reboundsDefensive: optionalNumber,
  reboundsOffensive: optionalNumber,
  reboundsTotal: optionalNumber,
});

export const liveMatchUp = eitherTeam(s.object({ periods, statistics }));

const livePlayer = s.object({ playerId: idAsString, plusMinusPoints: optionalNumber, statistics });
export const liveBoxScore = bothTeams(orEmpty(s.object({ players: listOrEmpty(livePlayer) })));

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
