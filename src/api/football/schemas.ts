import {
  contentItemSchema,
  idAsString,
  list,
  optionalArray,
  optionalDateString,
  optionalObject,
  optionalPaging,
  reference,
} from '@/api/contentModel/schemas';
import * as s from '@/utils/schema';
import * as Enums from './enumerations';

const side = s.optional(s.oneOf(Enums.FootballSide));
const matchStatus = s.optionalEnum<Enums.FootballMatchStatus>();
const score = { homeTeamScore: s.optionalNumber, awayTeamScore: s.optionalNumber };

export const team = s.object({
  name: s.stringOrEmpty,
  logoImage: s.optionalString,
  primaryColor: s.optionalString,
  /** The club's latest results, usually letters of `FootballMatchResult`. */
  performance: optionalObject({ form: s.array(s.string) }),
});

/** The opponent of a cup match can be unknown until the draw. */
const teams = {
  homeTeam: s.withDefault(team, { name: '' }),
  awayTeam: s.withDefault(team, { name: '' }),
};

export const competition = s.object({
  name: s.optionalString,
  sponsorshipName: s.optionalString,
  horizontalImage: s.optionalString,
  stackedImage: s.optionalString,
  competitionRef: s.optional(reference),
});

const listedMatch = {
  ...teams,
  matchId: idAsString,
  competition: s.optional(competition),
  kickOffDate: optionalDateString,
};

export const fixture = s.object({
  ...listedMatch,
  againstTeam: s.optional(team),
  /** The side of the user's club. */
  side,
  live: s.optionalBoolean,
  matchStatus,
});

export const fixturesSchema = s.object({
  upNextMatches: list(fixture),
  upcomingMatches: s.object({ matches: list(fixture), pagingResponse: optionalPaging }),
});

export const resultsSchema = s.object({
  matches: list(
    s.object({
      ...listedMatch,
      ...score,
      linkedToVods: s.optionalBoolean,
      partitionClubSide: side,
    }),
  ),
  pagingResponse: optionalPaging,
});

export const liveScores = s.array(
  s.object({
    competition: s.optional(competition),
    matchLiveScores: list(
      s.object({
        ...score,
        matchId: idAsString,
        /** An update of a known match may leave the teams out. */
        homeTeam: s.optional(team),
        awayTeam: s.optional(team),
        kickOffDate: optionalDateString,
        live: s.optionalBoolean,
        matchStatus,
        matchTime: s.optionalNumber,
      }),
    ),
  }),
);

const count = s.withDefault(s.number, 0);
export const standingEntry = s.object({
  id: idAsString,
  team: s.object({ name: s.string }),
  position: s.number,
  positionAtStartOfDay: s.optionalNumber,
  played: count,
  won: count,
  drawn: count,
  lost: count,
  points: count,
  entryHighlight: s.optional(s.oneOf(Enums.FootballStandingEntryHighlight)),
  /** Only in realtime messages. */
  competitionRef: s.optional(reference),
});

export const standing = s.object({
  competitionMatchDay: s.object({ roundId: s.withDefault(idAsString, ''), competition }),
  teamStandings: optionalArray(standingEntry),
});

export const standingsSchema = s.object({ standings: optionalArray(standing) });

const playerName = s.withDefault(s.object({ first: s.stringOrEmpty, last: s.stringOrEmpty }), {
  first: '',
  last: '',
});
const statistics = list(s.object({ type: s.string, value: s.numberOrString }));
const playerEvent = { playerRef: reference, playerName, matchTime: s.number };

export const teamStats = s.object({
  players: list(
    s.object({
      playerRef: reference,
      playerName,
      captain: s.optionalBoolean,
      position: s.optionalString,
      shirtNumber: s.optional(s.numberOrString),
      status: s.optionalEnum<Enums.FootballMatchPlayerStatus>(),
      playerStats: statistics,
    }),
  ),
  matchTeamData: statistics,
  bookings: list(
    s.object({
      ...playerEvent,
      cardType: s.optional(s.oneOf(Enums.FootballPenaltyCardType)),
      reason: s.optionalString,
    }),
  ),
  goals: list(s.object({ ...playerEvent, goalType: s.optional(s.oneOf(Enums.FootballGoalType)) })),
  substitutions: list(
    s.object({
      subIn: reference,
      subOff: reference,
      subInPlayerName: playerName,
      subOffPlayerName: playerName,
      matchTime: s.number,
    }),
  ),
  /** The formation's digits, as in "442", or `FootballLiveStatUnknownFormation`. */
  teamFormation: s.optional(s.map(s.numberOrString, String)),
  teamManager: s.optionalString,
  side,
  teamRef: s.optional(s.anyObject),
  /** Only read in TEAM messages. */
  score: s.optionalNumber,
});
const sides = { homeTeamStats: s.optional(teamStats), awayTeamStats: s.optional(teamStats) };

const videos = s.clearable(s.object({ items: optionalArray(contentItemSchema) }));

/** Match details other than the score. A message clears a field by sending null. */
export const matchData = {
  competition: s.clearable(competition),
  elapsedTime: s.clearable(s.number),
  /** The live streams of the match. */
  events: videos,
  kickOffDate: s.clearable(optionalDateString),
  matchReports: s.clearable(s.array(s.object({ title: s.optionalString, body: s.optionalString }))),
  matchStatus: s.clearable(matchStatus),
  referee: s.optionalString,
  totalAttendance: s.clearable(s.number),
  venue: s.clearable(s.object({ stadium: s.optionalString })),
  vods: videos,
};

/** The first one is the id by which realtime messages name the match. */
const externalSources = s.map(
  s.guard(
    'a list that starts with an id',
    (value): value is [{ id: unknown }] =>
      Array.isArray(value) && s.tryParse(reference, value[0]) !== undefined,
  ),
  ([{ id }]): [{ id: string }] => [{ id: String(id) }],
);

export const matchStatsSchema = s.object({
  ...matchData,
  ...score,
  ...sides,
  matchId: idAsString,
  ...teams,
  externalSources,
  standings: optionalArray(
    s.object({ roundId: s.optional(idAsString), teamStandings: optionalArray(standingEntry) }),
  ),
  liveScores: s.optional(liveScores),
});

const { LIVE_SCORES, MATCH, PLAYER, TEAM, TEAM_STANDING } = Enums.FootballLiveStatType;
const sideMessage = s.object({ statType: s.oneOf([PLAYER, TEAM]), externalSources, ...sides });
const matchMessage = s.object({ statType: s.oneOf([MATCH]), externalSources, ...matchData });
const scoresMessage = s.object({ statType: s.oneOf([LIVE_SCORES]), liveScores });
const standingMessage = s.object({
  statType: s.oneOf([TEAM_STANDING]),
  teamStanding: standingEntry,
});

/** One publication on the live-statistics channel. */
export const footballPublicationSchema = s.object({
  message: s.either(s.either(sideMessage, matchMessage), s.either(scoresMessage, standingMessage)),
});
