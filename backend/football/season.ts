/*
 * Holds the season's matches and works out how each stands at a given clock reading. The matches
 * are built once, when the module loads, and each carries its complete script of incidents. A
 * state is a new object derived from that script, so readings can be taken in any order and
 * compared without affecting one another.
 */
import type { ContentId } from '@/api/contentModel';
import type { FootballMatchStatus } from '@/api/football';
import { KICK_OFFS, LEAGUE } from '../catalogue/seeds/football';
import { createMatchRandom, getPairings } from '../catalogue/seeds/matches';
import type { Side } from '../simulator/sides';
import { CLUBS, type Club } from './clubs';
import { type Incident, inventIncidents, MAIN_MATCH } from './incidents';

export interface Competition {
  id: number;
  name: string;
  /** The name of its table. */
  stage: string;
  clubs: Club[];
}

export interface Match extends Record<Side, Club> {
  id: number;
  competition: Competition;
  /** The league round; a cup tie lies halfway between two. */
  round: number;
  /** The whole script, the part still to be played included. */
  incidents: Incident[];
  /** The minute before the simulator starts, negative before the kick-off; undefined if there is none. */
  startMinute?: number;
  /** Has no new date yet. */
  isPostponed?: boolean;
  /** The draw has not given the user's club its opponent yet. */
  isUndrawn?: boolean;
}

export const FULL_TIME = 90;
/**
 * The first round not yet complete; league and cup matches before it start out finished.
 */
export const CURRENT_ROUND = LEAGUE.played + 1;
/**
 * By position in the current round. Later positions take their start from KICK_OFFS, in hours: an
 * entry of 2 gives −120, so that match kicks off when the clock reaches 120.
 */
const LIVE_MINUTES = [52, 28, 52];

export const TARN_LEAGUE: Competition = {
  id: 8,
  name: 'Tarn League',
  stage: 'Regular Season',
  clubs: CLUBS,
};
/**
 * Every third club, starting with the first, so the user's club takes part.
 */
const TARN_CUP: Competition = {
  id: 9,
  name: 'Tarn Cup',
  stage: 'Group A',
  clubs: CLUBS.filter((_, index) => index % 3 === 0),
};
export const COMPETITIONS = [TARN_LEAGUE, TARN_CUP];

function createMatch(
  id: number,
  competition: Competition,
  round: number,
  [home, away]: [Club, Club],
): Match {
  // The score is drawn before the incidents from the same random source, so swapping the two steps
  // or adding a draw between them would change the results. The highlights titles in the catalogue
  // have to agree with these scores.
  const random = createMatchRandom(home, away, round);
  const [homeGoals, awayGoals] = LEAGUE.score(random);
  const incidents = inventIncidents(random, { home: homeGoals, away: awayGoals });
  // Earlier rounds begin at minute 90 and so are over at clock 0. Without a start minute, a match
  // never kicks off.
  const startMinute = round < CURRENT_ROUND ? FULL_TIME : undefined;
  return { id, competition, round, home, away, incidents, startMinute };
}

const leagueMatches = Array.from(
  { length: (CLUBS.length - 1) * 2 },
  (_, index) => index + 1,
).flatMap(round =>
  getPairings(CLUBS, round).map((pair, index): Match => {
    // The catalogue's videos refer to a match by this id.
    const match = createMatch(LEAGUE.getStatsId(round, index), TARN_LEAGUE, round, pair);
    if (round !== CURRENT_ROUND) return match;
    return {
      ...match,
      startMinute: LIVE_MINUTES[index] ?? (KICK_OFFS[index] ?? 0) * -60,
      ...(index === 0 && { incidents: MAIN_MATCH }),
    };
  }),
);

/**
 * The .5 sorts a cup day between two league rounds. Ids leave ten places for each day: the second
 * tie of the third day is 9001 + 20 + 1 = 9022.
 */
const cupMatches = [6.5, 10.5, 14.5, 18.5, 20.5, 21.5].flatMap((round, day) =>
  getPairings(TARN_CUP.clubs, day).map((pair, index) => ({
    ...createMatch(9001 + day * 10 + index, TARN_CUP, round, pair),
    isPostponed: round === 20.5,
    isUndrawn: round === 21.5,
  })),
);

/** Every match of the season, in order. */
export const MATCHES: Match[] = [...leagueMatches, ...cupMatches].sort(
  (one, other) => one.round - other.round,
);

/**
 * An id may arrive as a number or as text, so both sides are compared as text.
 */
export const findMatch = (id: ContentId) => MATCHES.find(match => String(match.id) === String(id));

/** A match as it stands at one reading of the simulator's clock. */
export interface MatchState extends Match {
  status: FootballMatchStatus;
  /** With its fraction. */
  minute: number;
  score: Record<Side, number>;
}

export function getMatchState(match: Match, clock: number): MatchState {
  // Minus infinity plus any clock reading stays below zero, which keeps a match without a start at
  // PRE_MATCH or POSTPONED.
  const { startMinute = -Infinity, isPostponed } = match;
  const hasKickedOff = startMinute + clock >= 0;
  const minute = hasKickedOff ? Math.min(FULL_TIME, startMinute + clock) : 0;
  // An incident counts from knownFrom up to, but not including, knownUntil. The away goal of
  // minute 54 belongs to place 10 until 57 and to place 9 from then on, so exactly one of the two
  // entries counts and the score stays 2–2.
  const incidents = match.incidents.filter(
    ({ minute: at, knownFrom = at, knownUntil = Infinity }) =>
      knownFrom <= minute && minute < knownUntil,
  );
  // Counted from the filtered incidents, so the score follows each correction. The main match ends
  // 4–3, without its disallowed goal of minute 63.
  const goals = (side: Side) =>
    incidents.filter(it => it.kind === 'goal' && it.side === side).length;
  const started = minute < FULL_TIME ? 'LIVE' : 'FULL_TIME';
  const notStarted = isPostponed ? 'POSTPONED' : 'PRE_MATCH';
  return {
    ...match,
    status: hasKickedOff ? started : notStarted,
    minute,
    incidents,
    score: { home: goals('home'), away: goals('away') },
  };
}

export const getSeason = (clock: number) => MATCHES.map(match => getMatchState(match, clock));

export const hasStarted = ({ status }: MatchState) => status === 'LIVE' || status === 'FULL_TIME';
/**
 * Answers away for a club that is not in the match, so check with isPlaying first if that is
 * possible.
 */
export const getSide = (match: Match, club: Club): Side => (match.home === club ? 'home' : 'away');
export const isPlaying = (club: Club) => (match: Match) =>
  match.home === club || match.away === club;
