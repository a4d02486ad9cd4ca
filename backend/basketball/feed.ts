/*
 * Translates a game's state and plays into the two shapes that clients receive: responses for the
 * endpoints and messages for the realtime channel. `createResponses` serves the first,
 * `toPlayMessage` and `toStateMessages` the second, and they share the helpers for shots, clocks
 * and play descriptions. Nothing is stored here: each result follows from the arguments, and the
 * caller keeps the earlier state that `toStateMessages` compares with.
 */
import { fill, type Translate } from '../catalogue/translate';
import { imageUrl } from '../images/imageUrl';
import { getAdded } from '../simulator/getChanges';
import type { Side } from '../simulator/sides';
import { GAME_LENGTH, type Game, QUARTER } from './league';
import type { Play } from './plays';
import { type GameState, type Statistics, toDuration } from './statistics';

// The responses and the messages name the same statistics differently.

const bothTeams = <Team>(getTeam: (side: Side) => Team) => ({
  homeTeam: getTeam('home'),
  awayTeam: getTeam('away'),
});

/**
 * The prefix becomes part of the keys: `freeThrows` gives `freeThrowsMade`, `freeThrowsAttempted`
 * and `freeThrowsPercentage`.
 */
const toShots = (prefix: string, { made, attempted, percentage }: Statistics['threes']) => ({
  [`${prefix}Made`]: made,
  [`${prefix}Attempted`]: attempted,
  [`${prefix}Percentage`]: percentage,
});

/**
 * Whatever is not a shot passes through `counts` under its own name, so a count added to
 * `Statistics` shows up in the responses at once. The name for threes is a parameter because the
 * match-up and the box score differ in it.
 */
const toResponseStatistics = (
  { fieldGoals, threes, freeThrows, ...counts }: Statistics,
  threesName: 'threePoints' | 'threePointers',
) => ({
  ...counts,
  ...toShots('fieldGoals', fieldGoals),
  ...toShots(threesName, threes),
  ...toShots('freeThrows', freeThrows),
});

/**
 * Lists its fields one by one, so a new statistic stays out of the messages until it is added
 * here. Field goals cannot use `toShots`, because their percentage has the singular
 * `fieldGoalPercentage` as its key.
 */
const toLiveStatistics = (statistics: Statistics) => ({
  assists: statistics.assists,
  blocks: statistics.blocks,
  points: statistics.points,
  steals: statistics.steals,
  turnovers: statistics.turnovers,
  foulsPersonal: statistics.personalFouls,
  reboundsDefensive: statistics.defensiveRebounds,
  reboundsOffensive: statistics.offensiveRebounds,
  reboundsTotal: statistics.totalRebounds,
  fieldGoalsMade: statistics.fieldGoals.made,
  fieldGoalsAttempted: statistics.fieldGoals.attempted,
  fieldGoalPercentage: statistics.fieldGoals.percentage,
  ...toShots('threePointers', statistics.threes),
  ...toShots('freeThrows', statistics.freeThrows),
});

/**
 * The assist sentence is translated as a whole template before the names go in, so a language can
 * order its parts freely. The start and end of a period have no side or player, which leaves
 * `teamId` and `playerName` undefined.
 */
const describePlay = (
  game: Game,
  { number, actionType, description, assistBy, period, player, side }: Play,
  translate: Translate,
) => ({
  actionNumber: number,
  actionType,
  description: assistBy
    ? fill(translate('{play}, assist by {player}'), {
        play: translate(description),
        player: assistBy.name,
      })
    : translate(description),
  period,
  playerName: player?.name,
  teamId: side && game[side].id,
});

/**
 * The clock counts down within the period: a play at second 1000 in period 2 has 2 * 720 - 1000 =
 * 440 seconds left.
 */
const getClock = ({ period, at }: Play) => toDuration(period * QUARTER - at);

/**
 * The finished and the coming game are ruled out first, so the clock is only formatted for a live
 * one. Minutes to the tip-off are rounded up: 61 seconds before it, the text says 2. With 605
 * seconds left, the clock reads 10:05, where the padding supplies the zero.
 */
function getStatus({ elapsed, period, secondsLeft }: GameState, translate: Translate) {
  if (elapsed >= GAME_LENGTH) return translate('Final');
  if (elapsed <= 0)
    return fill(translate('Tip-off in {minutes} min'), { minutes: Math.ceil(-elapsed / 60) });
  const clock = `${Math.floor(secondsLeft / 60)}:${String(secondsLeft % 60).padStart(2, '0')}`;
  return fill(translate('Q{period} {clock}'), { period, clock });
}

/** The endpoints' view of a game. */
export function createResponses(state: GameState, origin: string, translate: Translate) {
  const { game } = state;
  const teams = bothTeams(side => ({
    teamId: game[side].id,
    name: game[side].name,
    tricode: game[side].tricode,
    logo: imageUrl(origin, 'crest', game[side].name),
    score: state.score[side],
  }));

  // The larger parts are functions, so a request for the scoreboard does not work out box scores
  // that it would throw away.
  return {
    gameInfo: { ...teams, clock: toDuration(state.secondsLeft), period: state.period },
    scoreboardEntry: { ...teams, status: getStatus(state, translate) },

    getMatchScore: () =>
      bothTeams(side => {
        const { periods, statistics } = state.getTeam(side);
        // Takes `blocksReceived` out of the team's totals; the players' statistics in the box
        // score keep it.
        const { blocksReceived: _, ...totals } = toResponseStatistics(statistics, 'threePoints');
        return { periods, ...totals };
      }),

    getBoxScore: () =>
      bothTeams(side => ({
        players: state.getPlayers(side).map(({ player, statistics, ...totals }) => ({
          playerId: player.id,
          playerName: player.name,
          playerProfile: imageUrl(origin, 'woman', player.name),
          position: player.position,
          ...totals,
          ...toResponseStatistics(statistics, 'threePointers'),
        })),
      })),

    // Scores are strings here but numbers in `toPlayMessage`.
    toPlay: (play: Play) => ({
      ...describePlay(game, play, translate),
      subType: play.subType,
      clock: getClock(play),
      personId: play.player?.id,
      playerProfilePicture: play.player && imageUrl(origin, 'woman', play.player.name),
      scoreHome: String(play.score.home),
      scoreAway: String(play.score.away),
    }),
  };
}

export const toPlayMessage = (game: Game, play: Play, translate: Translate) => ({
  statType: 'PLAY_BY_PLAY',
  playByPlay: {
    ...describePlay(game, play, translate),
    actionSubType: play.subType,
    gameClock: getClock(play),
    playerId: play.player?.id,
    homeTeamScore: play.score.home,
    awayTeamScore: play.score.away,
  },
});

/** The messages about what differs from an earlier state; without one, about everything. */
export function toStateMessages(before: GameState | undefined, now: GameState) {
  const getTeam = (state: GameState, side: Side) => {
    const { periods, statistics } = state.getTeam(side);
    return { periods, statistics: toLiveStatistics(statistics) };
  };
  // Both states go through this same mapping, so `getAdded` compares players in the shape in which
  // they are sent.
  const getPlayers = (state: GameState, side: Side) =>
    state.getPlayers(side).map(({ player, plusMinusPoints, timePlayed, statistics }) => ({
      playerId: player.id,
      plusMinusPoints,
      statistics: {
        ...toLiveStatistics(statistics),
        blocksReceived: statistics.blocksReceived,
        minutes: timePlayed,
      },
    }));
  // Score, clock and team statistics go out in full on each call. Only the period and the players
  // are compared with the earlier state; without one, `before?.period` is undefined and the period
  // is included.
  return [
    {
      statType: 'GAME_INFORMATION',
      gameInformation: {
        homeTeamScore: now.score.home,
        awayTeamScore: now.score.away,
        gameClock: toDuration(now.secondsLeft),
        ...(now.period !== before?.period && { period: now.period }),
      },
    },
    { statType: 'MATCH_UP', matchUp: bothTeams(side => getTeam(now, side)) },
    {
      statType: 'BOX_SCORE',
      boxScore: bothTeams(side => ({
        players: getAdded(before && getPlayers(before, side), getPlayers(now, side)),
      })),
    },
  ];
}
