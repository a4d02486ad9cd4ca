/*
 * Shapes the season into the responses of the data feed. A feed is made for one clock reading: it
 * computes the whole season once, and its methods then select from that and convert matches, teams
 * and competitions through the same small helpers, so all their answers agree on the minute.
 * Videos and some kick-off times come from the catalogue, joined by match id. The parts that
 * change during play are also available separately, for the simulation to compare and publish.
 */
import type { ContentItem } from '@/api/contentModel';
import type { Catalogue } from '../catalogue/model';
import { LEAGUE } from '../catalogue/seeds/football';
import { HOUR } from '../durations';
import { imageUrl } from '../images/imageUrl';
import { createRandom } from '../random';
import { opposite, type Side } from '../simulator/sides';
import { CLUBS, type Club, getFullName, inventName, isUsersClub } from './clubs';
import { getReports } from './report';
import {
  COMPETITIONS,
  type Competition,
  CURRENT_ROUND,
  getSeason,
  hasStarted,
  type Match,
  type MatchState,
  TARN_LEAGUE,
} from './season';
import { getForm, getTable } from './tables';
import { getTeamStats } from './teamStats';

export const getExternalSources = ({ id }: Match) => [{ provider: 'OPTA', id: `g${id}` }];

/**
 * The lower the home club's id, the larger its ground: the last club has 9000 places, so its crowd
 * lies between 6300 and 9000. The match id is the seed, which ties the figure to the match and not
 * to the clock.
 */
function getAttendance({ id, home }: Match) {
  const capacity = 9000 + (CLUBS.length - home.id) * 1400;
  return Math.round(capacity * createRandom(String(id)).between(0.7, 1));
}

/** The match data that changes during a match. */
export const getMatchUpdate = (match: MatchState) => ({
  externalSources: getExternalSources(match),
  elapsedTime: Math.floor(match.minute),
  matchStatus: match.status,
  matchReports: getReports(match),
  ...(hasStarted(match) && { totalAttendance: getAttendance(match) }),
});

export interface FeedSource {
  origin: string;
  /** The football realm's catalogue, which has the videos and the kick-off times. */
  catalogue: Catalogue;
}

/** The season at one reading of the simulator's clock, in the formats of the data feed. */
export function createFeed({ origin, catalogue }: FeedSource, clock: number) {
  const season = getSeason(clock);
  // League rounds are whole numbers and cup rounds end in .5, so no cup tie gets in here.
  const today = season.filter(({ round }) => round === CURRENT_ROUND);
  // Filtering keeps the season's order by round. getFixtures relies on it to put the next match
  // first, and getResults reverses it.
  const clubMatches = season.filter(({ home, away }) => isUsersClub(home) || isUsersClub(away));

  const getVideos = (items: Map<number, ContentItem>, match: Match) =>
    [...items.values()].filter(({ stats }) => stats?.id === match.id);

  /** A match without a live event is in the afternoon, or for the cup in the evening. */
  function getKickOff(match: Match) {
    const [event] = getVideos(catalogue.events, match);
    if (event?.startDate) return new Date(event.startDate).toISOString();
    // Counts from the present day in steps of roundEvery hours. A cup tie half a round ahead
    // therefore falls half a step ahead, before its hour is set in UTC.
    const day = new Date(Date.now() + (match.round - CURRENT_ROUND) * LEAGUE.roundEvery * HOUR);
    return new Date(
      day.setUTCHours(match.competition === TARN_LEAGUE ? 15 : 19, 0, 0, 0),
    ).toISOString();
  }

  const toTeam = (club: Club) => ({
    name: club.name,
    logoImage: imageUrl(origin, 'crest', club.name),
    primaryColor: club.colour,
    performance: { form: getForm(season, club) },
  });

  const toCompetition = ({ id, name }: Competition) => ({
    competitionRef: { id },
    name,
    sponsorshipName: `Northlight ${name}`,
    horizontalImage: imageUrl(origin, 'logo', name),
    stackedImage: imageUrl(origin, 'crest', name),
  });

  // Only the opponent in an undrawn tie is undefined; the user's club still shows. The calendar
  // skips such a fixture because one of its teams is missing.
  const getTeam = (match: Match, side: Side) =>
    match.isUndrawn && !isUsersClub(match[side]) ? undefined : toTeam(match[side]);

  // The scores are left out before the kick-off, so a reader can tell a match that has not begun
  // from one that stands at 0–0. A postponed match has no kickOffDate for the same kind of reason:
  // there is no date to give.
  const toMatch = (match: MatchState) => ({
    matchId: match.id,
    homeTeam: getTeam(match, 'home'),
    awayTeam: getTeam(match, 'away'),
    ...(hasStarted(match) && { homeTeamScore: match.score.home, awayTeamScore: match.score.away }),
    competition: toCompetition(match.competition),
    kickOffDate: match.isPostponed ? undefined : getKickOff(match),
    live: match.status === 'LIVE',
    matchStatus: match.status,
  });

  // Also answers away for a match without the user's club, so call it only on clubMatches.
  const getClubSide = (match: Match) => (isUsersClub(match.home) ? 'home' : 'away');

  // The minute is rounded down, so 52.9 is still 52 and the value changes at most once in a match
  // minute.
  const toLiveScore = (match: MatchState) => ({
    ...toMatch(match),
    ...(match.status === 'LIVE' && { matchTime: Math.floor(match.minute) }),
  });

  // The score updates drop both teams and the competition, which stay the same during play;
  // matchId remains to show which match an update belongs to.
  return {
    /** The part of today's live scores that changes during a match. */
    getScoreUpdates: () =>
      today
        .map(toLiveScore)
        .map(({ homeTeam: _home, awayTeam: _away, competition: _, ...update }) => update),

    // The id comes from a URL, hence the comparison as text. An unknown id gives undefined, which
    // the route turns into a 404.
    getMatch(id: string) {
      const match = season.find(it => String(it.id) === id);
      if (!match) return undefined;
      // The referee's number runs from 330 to 338 and depends on the match id alone, so a match
      // keeps the same referee at every reading.
      return {
        ...toMatch(match),
        ...getMatchUpdate(match),
        homeTeamStats: getTeamStats(match, 'home'),
        awayTeamStats: getTeamStats(match, 'away'),
        events: { items: getVideos(catalogue.events, match) },
        vods: { items: getVideos(catalogue.vods, match) },
        referee: getFullName(inventName(330 + (match.id % 9))),
        venue: { stadium: match.home.stadium },
        standings: [
          { roundId: match.competition.stage, teamStandings: getTable(season, match.competition) },
        ],
        liveScores: [
          { competition: toCompetition(TARN_LEAGUE), matchLiveScores: today.map(toLiveScore) },
        ],
      };
    },

    getStandings: () =>
      COMPETITIONS.map(competition => ({
        competitionMatchDay: {
          roundId: competition.stage,
          competition: toCompetition(competition),
        },
        teamStandings: getTable(season, competition),
      })),

    /** The matches that the user's club has yet to finish, the next one first. */
    getFixtures: () =>
      clubMatches
        .filter(({ status }) => status !== 'FULL_TIME')
        .map(match => ({
          ...toMatch(match),
          side: getClubSide(match).toUpperCase(),
          againstTeam: getTeam(match, opposite(getClubSide(match))),
        })),

    /** The finished matches of the user's club, the latest first. */
    getResults: () =>
      clubMatches
        .filter(({ status }) => status === 'FULL_TIME')
        .reverse()
        .map(match => ({
          ...toMatch(match),
          linkedToVods: getVideos(catalogue.vods, match).length > 0,
          partitionClubSide: getClubSide(match).toUpperCase(),
        })),
  };
}

/**
 * Derived from createFeed, so a change to a returned shape reaches the calendar and the simulation
 * at compile time.
 */
export type Feed = ReturnType<typeof createFeed>;
