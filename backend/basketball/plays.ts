/*
 * Invents the complete course of a game from its id and final score, then reveals as much of it as
 * the feed would have at a given second. `playGame` plans each team's possessions so that they are
 * worth the final score, plays them in turn with substitutions in between, and lastly lets
 * `delayReports` hold back or miscredit some rebounds and renumber the plays. `getPlays` caches
 * that script per game and filters it by time, so the plays it returns are shared between callers
 * and must not be changed.
 */
import { createRandom, type Random } from '../random';
import { opposite, SIDES, type Side } from '../simulator/sides';
import { GAME_LENGTH, type Game, type Player, QUARTER } from './league';

/**
 * Points are not among these: they come from `points` on the play.
 */
export type Count =
  | 'assists'
  | 'blocks'
  | 'blocksReceived'
  | 'defensiveRebounds'
  | 'fieldGoalsAttempted'
  | 'fieldGoalsMade'
  | 'freeThrowsAttempted'
  | 'freeThrowsMade'
  | 'offensiveRebounds'
  | 'personalFouls'
  | 'steals'
  | 'threePointersAttempted'
  | 'threePointersMade'
  | 'turnovers';

/**
 * What a possession yields, before `add` gives it a number, a time and the score.
 */
interface Action {
  actionType: string;
  subType: string;
  description: string;
  side?: Side;
  player?: Player;
  assistBy?: Player;
  /**
   * Missing on anything but a made shot or a free throw, and then counted as 0.
   */
  points?: number;
  /** The box-score counts that the play raises by one. */
  credits?: [Player, Count][];
}

export interface Play extends Action {
  /** Counts the plays in the order in which the feed reports them. */
  number: number;
  /** Game seconds since the tip-off. */
  at: number;
  /** When the feed has the play right. Until then it has `firstReport`, if anything. */
  settledAt: number;
  /**
   * Stands in for the play from `at` until `settledAt`, under the same number.
   */
  firstReport?: Play;
  period: number;
  /**
   * A copy of the score that already includes this play's points.
   */
  score: Record<Side, number>;
  /** The players of both teams after the play. */
  onCourt: Player[];
}

/**
 * Names what a possession is worth: 2, 3, 1, 2, 0 and 0 points, in this order.
 */
type Outcome = 'two' | 'three' | 'oneFreeThrow' | 'twoFreeThrows' | 'miss' | 'turnover';

/** Per team. */
const POSSESSIONS = 100;
/** In game seconds. */
const REPORT_DELAY = 40;

/** A team's possessions in random order, worth exactly its final score. */
function planPossessions(points: number, random: Random) {
  const threes = Math.floor(random.between(8, 14));
  const pairs = Math.floor(random.between(6, 10));
  // Four or five, whichever leaves an even rest for the twos. With 111 points, 10 threes and 8
  // pairs, 81 points remain after the threes, so there are 5 singles and (111 - 30 - 16 - 5) / 2 =
  // 30 twos. The score must be high enough for the drawn threes and pairs: a negative number of
  // twos would make `Array` throw.
  const singles = 4 + ((points - threes * 3) % 2);
  const twos = (points - threes * 3 - pairs * 2 - singles) / 2;
  const repeat = (outcome: Outcome, times: number) => Array<Outcome>(times).fill(outcome);
  const planned = [
    ...repeat('three', threes),
    ...repeat('two', twos),
    ...repeat('twoFreeThrows', pairs),
    ...repeat('oneFreeThrow', singles),
    ...repeat('turnover', Math.floor(random.between(12, 18))),
  ];
  // Misses fill the plan up to 100, which is the number of turns that `playGame` gives each team.
  // Sorting by random keys shuffles it.
  return [...planned, ...repeat('miss', POSSESSIONS - planned.length)]
    .map(outcome => ({ outcome, order: random.between(0, 1) }))
    .sort((a, b) => a.order - b.order)
    .map(({ outcome }) => outcome);
}

function pickFrom(players: Player[], random: Random) {
  const player = players[Math.floor(random.between(0, players.length))];
  if (!player) throw new Error('There is no player to pick');
  return player;
}

/**
 * Returns the actions in playing order. The foul and the missed shot that may come before the
 * ending score nothing, so the possession is worth exactly its outcome.
 */
function playPossession(
  outcome: Outcome,
  side: Side,
  lineUps: Record<Side, Player[]>,
  random: Random,
): Action[] {
  const chance = (share: number) => random.between(0, 1) < share;
  const player = pickFrom(lineUps[side], random);
  const teamMate = pickFrom(
    lineUps[side].filter(one => one !== player),
    random,
  );
  const defender = pickFrom(lineUps[opposite(side)], random);

  // The side follows from whose line-up the player is in, so blocks, steals and fouls by the
  // defender count for the other team.
  const act = (
    by: Player,
    [actionType, subType]: [string, string],
    description: string,
    ...counts: Count[]
  ) => ({
    actionType,
    subType,
    description,
    side: lineUps[side].includes(by) ? side : opposite(side),
    player: by,
    credits: counts.map((count): [Player, Count] => [by, count]),
  });

  function shoot(points: 2 | 3, isMade: boolean): Action[] {
    const shot = points === 3 ? 'jumpshot' : random.pick(['layup', 'layup', 'jumpshot', 'hook']);
    const name = { layup: 'a lay-up', hook: 'a hook shot', jumpshot: 'a jump shot' }[shot];
    const text = `${isMade ? 'Makes' : 'Misses'} ${points === 3 ? 'a three-pointer' : name}`;
    const action = act(player, [`${points}pt`, shot], text, 'fieldGoalsAttempted');
    if (points === 3) action.credits.push([player, 'threePointersAttempted']);
    if (!isMade) {
      // A missed three is never blocked; a missed two is in 18 of 100 cases, which adds a second
      // action for the defender.
      if (points === 3 || chance(0.82)) return [action];
      action.credits.push([player, 'blocksReceived']);
      return [action, act(defender, ['block', 'other'], 'Blocks the shot', 'blocks')];
    }
    action.credits.push([player, 'fieldGoalsMade']);
    if (points === 3) action.credits.push([player, 'threePointersMade']);
    // Six in ten made shots are credited to the team-mate as an assist too.
    if (!chance(0.6)) return [{ ...action, points }];
    action.credits.push([teamMate, 'assists']);
    return [{ ...action, points, assistBy: teamMate }];
  }

  function freeThrow(subType: string, isMade: boolean): Action {
    const text = `${isMade ? 'Makes' : 'Misses'} a free throw`;
    const action = act(player, ['freethrow', subType], text, 'freeThrowsAttempted');
    if (isMade) action.credits.push([player, 'freeThrowsMade']);
    return { ...action, points: Number(isMade) };
  }

  const miss = () => shoot(chance(0.4) ? 3 : 2, false);
  const foul = () => act(defender, ['foul', 'personal'], 'Personal foul', 'personalFouls');
  const endings: Record<Outcome, () => Action[]> = {
    two: () => shoot(2, true),
    three: () => shoot(3, true),
    // The first throw misses, so the trip is worth one point. The second always goes in, so no
    // rebound has to follow.
    oneFreeThrow: () => [foul(), freeThrow('one-of-two', false), freeThrow('two-of-two', true)],
    twoFreeThrows: () => [foul(), freeThrow('one-of-two', true), freeThrow('two-of-two', true)],
    miss: () => [
      ...miss(),
      act(defender, ['rebound', 'defensive'], 'Defensive rebound', 'defensiveRebounds'),
    ],
    turnover: () =>
      chance(0.6)
        ? [
            act(player, ['turnover', 'badpass'], 'Turnover, bad pass', 'turnovers'),
            act(defender, ['steal', 'other'], 'Steals the ball', 'steals'),
          ]
        : [act(player, ['turnover', 'traveling'], '', 'turnovers')],
  };
  return [
    ...(chance(0.06) ? [foul()] : []),
    ...(chance(0.12)
      ? [
          ...miss(),
          act(teamMate, ['rebound', 'offensive'], 'Offensive rebound', 'offensiveRebounds'),
        ]
      : []),
    ...endings[outcome](),
  ];
}

function playGame(game: Game) {
  // Seeded with the game's id, so the script is the same on every run. All draws share this one
  // sequence: adding, removing or reordering a draw changes whatever comes after it.
  const random = createRandom(`game ${game.id}`);
  const plans = {
    home: planPossessions(game.finalScore.home, random),
    away: planPossessions(game.finalScore.away, random),
  };
  const lineUps = { home: game.home.roster.slice(0, 5), away: game.away.roster.slice(0, 5) };
  const score = { home: 0, away: 0 };
  const plays: Play[] = [];

  function add(action: Action, at: number, period: number) {
    if (action.side) score[action.side] += action.points ?? 0;
    const onCourt = [...lineUps.home, ...lineUps.away];
    const number = plays.length + 1;
    // `score` keeps changing, so each play needs its own copy; otherwise all of them would show
    // the final score.
    plays.push({ ...action, number, at, settledAt: at, period, score: { ...score }, onCourt });
  }

  /** A substitute gives way to the starter of the same position, who rests less often. */
  function substitute(side: Side, at: number, period: number) {
    const { roster } = game[side];
    const leaving = pickFrom(lineUps[side], random);
    // Relies on the roster's order: the first player found for a position is its starter. Each
    // position also needs someone on the bench, or `pickFrom` would throw.
    const [starter, ...bench] = roster.filter(({ position }) => position === leaving.position);
    if (!starter || (leaving === starter && random.between(0, 1) < 0.55)) return;
    const entering = leaving === starter ? pickFrom(bench, random) : starter;
    // Swapping like for like keeps one player of each position on court. It happens before the two
    // plays are added, so `onCourt` already lists the entering player in both.
    lineUps[side] = lineUps[side].map(player => (player === leaving ? entering : player));
    const change = { actionType: 'substitution', side };
    add(
      { ...change, subType: 'out', description: 'Goes to the bench', player: leaving },
      at,
      period,
    );
    add({ ...change, subType: 'in', description: 'Comes on', player: entering }, at, period);
  }

  const perQuarter = POSSESSIONS / 2;
  // 2880 seconds over 200 possessions make 14.4 seconds for each.
  const length = GAME_LENGTH / (POSSESSIONS * 2);
  for (const period of [1, 2, 3, 4]) {
    const start = (period - 1) * QUARTER;
    add({ actionType: 'period', subType: 'start', description: '' }, start + 1, period);
    for (let turn = 0; turn < perQuarter; turn++) {
      const side = SIDES[turn % 2] ?? 'home';
      // Each turn stays within its own slot, so times never run backwards. Turn 10 of period 2
      // with a draw of 0.5 falls at 720 + 10.5 * 14.4 = 871.2, thus second 871, which all actions
      // of the possession share.
      const at = Math.floor(start + (turn + random.between(0.3, 1)) * length);
      // Each side has 25 turns in each of 4 periods, which uses up its plan of 100 and so reaches
      // the final score.
      const actions = playPossession(plans[side].pop() ?? 'miss', side, lineUps, random);
      for (const action of actions) add(action, at, period);
      substitute(side, at, period);
    }
    add({ actionType: 'period', subType: 'end', description: '' }, start + QUARTER, period);
  }
  // Has to wait for the full script, because it looks at following plays and renumbers them all.
  delayReports(game, plays);
  return plays;
}

/** One rebound in ten is reported late, and another is credited to a team-mate at first. */
function delayReports(game: Game, plays: Play[]) {
  const rebounds = plays.filter(
    // Two plays of one second have no order but that of their numbers.
    ({ actionType, at }, index) => actionType === 'rebound' && plays[index + 1]?.at !== at,
  );
  for (const [index, play] of rebounds.entries()) {
    // Picks the rebounds 3, 8, 13, 18 and so on. Of these, 3 and 13 are merely late, while 8 and
    // 18 go on to get a wrong first report.
    if (index % 5 !== 3) continue;
    // Capped at the end of the game, so that the final statistics contain every rebound.
    play.settledAt = Math.min(play.at + REPORT_DELAY, GAME_LENGTH);
    if (index % 10 === 3) continue;
    const { side = 'home', credits = [] } = play;
    // Draws from a generator of its own, among the rebounder's team-mates who were on court.
    const player = pickFrom(
      play.onCourt.filter(one => one !== play.player && game[side].roster.includes(one)),
      createRandom(String(play.number)),
    );
    play.firstReport = { ...play, player, credits: credits.map(([, count]) => [player, count]) };
  }

  const getReportTime = ({ at, settledAt, firstReport }: Play) => (firstReport ? at : settledAt);
  // A late rebound at second 100 that settles at 140 is numbered after the plays reported in
  // between. The sort is stable, so plays of one second keep their order, and it works on a copy,
  // so `plays` itself stays in playing order.
  const reported = plays.toSorted((one, other) => getReportTime(one) - getReportTime(other));
  for (const [index, play] of reported.entries()) {
    play.number = index + 1;
    if (play.firstReport) play.firstReport.number = play.number;
  }
}

/**
 * Keyed by the game object, not its id, so an entry can be freed together with its game.
 */
const scripts = new WeakMap<Game, Play[]>();

/** The plays that the feed has at a game second, oldest first. A game always runs the same way. */
export function getPlays(game: Game, elapsed: number) {
  const plays = scripts.get(game) ?? playGame(game);
  scripts.set(game, plays);
  // An empty array makes `flatMap` drop the play. A late rebound without a first report is thus
  // absent until it settles, and before the tip-off the list is empty.
  return plays.flatMap(play => {
    if (elapsed >= play.settledAt) return play;
    return elapsed >= play.at ? (play.firstReport ?? []) : [];
  });
}
