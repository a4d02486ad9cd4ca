/*
 * Exercises the match-up, box-score and play-by-play slices together with the game header, from
 * dispatched requests and raw live messages to the resulting state. `setupGame` first loads one
 * game into the slices, and the tests then send messages, delay or replace responses, or dispatch
 * results directly. Several checks compare references with `toBe` or `===`, since untouched data
 * must keep its identity as well as its content.
 */
import type { PagingInfo } from '@/api/contentModel';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { waitUntil } from '@/testing/waitUntil';
import { startWatchers } from '.';
import { BasketballBoxScoreActions } from './basketballBoxScore/slice';
import { basketballBoxScoreSagas } from './basketballBoxScore/watchers';
import { BasketballGameInformationActions } from './basketballGameInfo/slice';
import { BasketballMatchUpActions } from './basketballMatchUp/slice';
import { basketballMatchUpSagas } from './basketballMatchUp/watchers';
import { BasketballPlayByPlayActions } from './basketballPlayByPlay/actions';
import { basketballPlayByPlaySagas } from './basketballPlayByPlay/watchers';
import { createBasketballMessageHandler } from './realtime/basketball';
import { hasFailed, isLoading } from './recordStatus';

// Without these watchers no request would be sent, and `settle` would wait in vain for the
// fetching flags to clear.
startWatchers(basketballMatchUpSagas, basketballBoxScoreSagas, basketballPlayByPlaySagas);

const id = '42201';
const game = { id, provider: 'NBA' } as const;
const PATH = `/external-table/basketball/NBA/games/${id}`;

/** Fetches the backend's live game. */
async function setupGame() {
  const app = await setupSignedInApp();
  // Reads `app.state` anew at each check and waits until none of the slices is fetching, including
  // a further page of plays.
  const settle = () =>
    waitUntil(() => {
      const {
        basketballMatchUp: matchUp,
        basketballBoxScore: box,
        basketballPlayByPlay: plays,
      } = app.state;
      return !(matchUp.isFetching || box.isFetching || plays.isFetching || plays.isFetchingNext);
    });
  app.dispatch(BasketballMatchUpActions.fetchById(game));
  app.dispatch(BasketballBoxScoreActions.fetchById(game));
  // Zero for `period` and `lastSeen` means no filter and no starting point: the request goes out
  // with an empty query, as the paging test below confirms.
  app.dispatch(BasketballPlayByPlayActions.fetchById({ ...game, period: 0, lastSeen: 0 }));
  await settle();

  const handler = createBasketballMessageHandler({ gameId: id });
  const receiveText = (message: string) => handler({ message }, app.dispatch, () => undefined);
  // `fields` is spread last, so a test can replace the default version with its own.
  const receive = (statType: string, fields: object) =>
    receiveText(JSON.stringify({ message: { version: 1, statType, ...fields } }));
  return { app, settle, receive, receiveText };
}

test('a header message keeps the teams, and the period unless it has one', async () => {
  const { app, receive } = await setupGame();
  // The null period must leave the fetched 3 in place, while the scores and the clock are taken
  // over.
  const gameInformation = { homeTeamScore: 70, awayTeamScore: 71, gameClock: 'PT1M', period: null };
  receive('GAME_INFORMATION', { gameInformation });
  expect(app.state.basketballGameInfo.data).toMatchObject({
    homeTeam: { tricode: 'VAR', score: 70 },
    awayTeam: { tricode: 'OST', score: 71 },
    clock: 'PT1M',
    period: 3,
  });
  // Here 0 is a real period and replaces 3. The scores are absent from this message, so they
  // become null.
  receive('GAME_INFORMATION', { gameInformation: { period: 0 } });
  expect(app.state.basketballGameInfo.data).toMatchObject({ period: 0, homeTeam: { score: null } });
});

test('a match-up message writes every statistic of its teams, also the ones it lacks', async () => {
  const { app, receive } = await setupGame();
  const before = app.state.basketballMatchUp.data[id];
  // Live names differ from stored ones: `reboundsTotal` ends up as `totalRebounds`, and
  // `threePointersMade` as `threePointsMade`.
  const statistics = { fieldGoalPercentage: 0.5, threePointersMade: 9, reboundsTotal: 30 };
  receive('MATCH_UP', { matchUp: { homeTeam: { statistics } } });

  const after = app.state.basketballMatchUp.data[id];
  expect(after?.homeTeam).toMatchObject({
    fieldGoalsPercentage: 0.5,
    threePointsMade: 9,
    totalRebounds: 30,
    points: undefined,
    periods: [],
  });
  // The message has no away team, so even the object reference must be the same.
  expect(after?.awayTeam).toBe(before?.awayTeam);
});

test('a box-score message changes only the stored players that it names', async () => {
  const { app, receive } = await setupGame();
  const getPlayers = () => app.state.basketballBoxScore.data[id]?.homeTeam.players ?? [];
  const before = getPlayers();
  // Player 5000 appears twice and the later entry counts, giving 40 points and not 1. Player 1 is
  // not in the stored team and must not be added.
  const players = [
    { playerId: 5000, statistics: { points: 1 } },
    { playerId: 1, statistics: { points: 2 } },
    { playerId: 5000, plusMinusPoints: -3, statistics: { points: 40, minutes: 'PT9M' } },
  ];
  receive('BOX_SCORE', { boxScore: { homeTeam: { players } } });

  expect(getPlayers()[0]).toMatchObject({
    playerName: 'Mirela Tov',
    points: 40,
    plusMinusPoints: -3,
    timePlayed: 'PT9M',
    assists: undefined,
  });
  // Index 0 is the changed player and gives false. The others must still be the very same objects.
  expect(getPlayers().map((player, index) => player === before[index])).toEqual(
    before.map((_, index) => index > 0),
  );
});

test('live plays go in front and later pages behind, within the chosen period', async () => {
  const { app, receive, settle } = await setupGame();
  app.dispatch(BasketballPlayByPlayActions.fetchById({ ...game, period: 2 }));
  await settle();
  const { lastSeen } = app.state.basketballPlayByPlay.paging;
  // Not awaited, so the two live plays below arrive while the next page is still loading.
  app.dispatch(BasketballPlayByPlayActions.fetchNextById({ ...game, lastSeen }));
  // The numeric score 102 is stored as the text `'102'`, and the missing away score as an empty
  // text.
  const play = { actionNumber: 900, period: 2, homeTeamScore: 102, actionSubType: 'hook' };
  receive('PLAY_BY_PLAY', { playByPlay: play });
  // Period 2 is chosen, so this play of period 4 must not enter the list.
  receive('PLAY_BY_PLAY', { playByPlay: { actionNumber: 901, period: 4 } });
  await settle();

  const [live, ...fetched] = app.state.basketballPlayByPlay.data[id] ?? [];
  expect(live).toMatchObject({
    actionNumber: 900,
    scoreHome: '102',
    scoreAway: '',
    subType: 'hook',
  });
  // The first page and the next one together hold 100 plays, and none from another period has
  // slipped in.
  expect(fetched.map(({ period }) => period)).toEqual(Array(100).fill(2));
  const requests = (await app.backend.requests()).filter(({ path }) => path.endsWith('playbyplay'));
  // The three queries are the unfiltered start, the choice of period 2, and the next page, which
  // is asked for by `lastSeen` alone.
  expect(requests.map(({ query }) => query)).toEqual([{}, { period: '2' }, { lastSeen }]);
});

test('a live play goes to its place by time, and a repeated one replaces the listed one', async () => {
  const { app, receive } = await setupGame();
  const getPlays = () => app.state.basketballPlayByPlay.data[id] ?? [];
  const getNumbers = () => getPlays().map(({ actionNumber }) => actionNumber);
  // The default of 0 satisfies the type checker, as the list could be empty for all it knows.
  const [latest = 0, ...earlier] = getNumbers();
  const add = (actionNumber: number, gameClock?: number | string, period = 3) =>
    receive('PLAY_BY_PLAY', { playByPlay: { actionNumber, gameClock, period, playerId: 7 } });

  // After an absence, the channel repeats plays, also those of pages that have not been fetched yet.
  add(1, 'PT12M', 1);
  // Two listed plays are repeated and two new ones come in the wrong order. The list must grow by
  // the new ones alone, with the highest number first.
  for (const number of [latest - 1, latest, latest + 2, latest + 1]) add(number);
  expect(getNumbers()).toEqual([latest + 2, latest + 1, latest, ...earlier]);
  // Index 2 holds the repeated `latest`. Its `personId` comes from the message, where it was the
  // number 7, which proves that the listed play was replaced.
  expect(getPlays()[2]).toMatchObject({ personId: '7', playerProfilePicture: '' });

  // The numbers of a feed need not follow the clock.
  add(3, 'PT11M', 4);
  // The clock counts down, so 11:30 left is earlier than 11:00 left. Play 3 therefore stays in
  // front of this one despite its lower number.
  add(latest + 9, 'PT11M30S', 4);
  expect(getNumbers().slice(0, 3)).toEqual([3, latest + 9, latest + 2]);

  // Without a clock, only the number tells the order.
  add(latest + 10, undefined, 4);
  // The play before it has no clock to compare with, so the higher number puts this one in front.
  add(latest + 11, 'PT10M', 4);
  expect(getNumbers().slice(0, 3)).toEqual([latest + 11, latest + 10, 3]);
});

test('a refresh keeps the further pages, unless a gap would separate them', async () => {
  const { app } = await setupGame();
  const getNumbers = () => app.state.basketballPlayByPlay.data[id]?.map(play => play.actionNumber);
  // Answers one request with the given plays, newest first, and returns the resulting numbers with
  // the paging position. The last number doubles as `lastSeen`, as the end of the page.
  async function refresh(...actionNumbers: number[]) {
    const playByPlayActions = actionNumbers.map(actionNumber => ({ actionNumber }));
    const pagingResponse = { lastSeen: `${actionNumbers.at(-1)}`, moreDataAvailable: true };
    const body = { playByPlayActions, pagingResponse, gameInfo: {} };
    await app.backend.override('GET', `${PATH}/playbyplay`, { body, times: 1 });
    app.dispatch(BasketballPlayByPlayActions.fetchById(game));
    await app.waitForRequests();
    return [getNumbers(), app.state.basketballPlayByPlay.paging.lastSeen];
  }
  await refresh(4, 3);
  const page = { id, data: [], paging: { lastSeen: '1', moreDataAvailable: true } };
  const [play] = app.state.basketballPlayByPlay.data[id] ?? [];
  // Copies a stored play under new numbers, which gives a further page of complete plays: 2 and 1
  // behind 4 and 3.
  const data = [2, 1].flatMap(actionNumber => (play ? { ...play, actionNumber } : []));
  app.dispatch(BasketballPlayByPlayActions.fetchNextByIdSuccess({ ...page, data }));

  // The new page shares 4 and 3 with the list, so 2 and 1 still follow on. The position stays at
  // `'1'`, the end of the kept pages.
  expect(await refresh(5, 4, 3)).toEqual([[5, 4, 3, 2, 1], '1']);
  // Nothing in 9 and 8 overlaps the list that starts at 5, so plays between them may be missing.
  // The list starts afresh, and so does the position.
  expect(await refresh(9, 8)).toEqual([[9, 8], '8']);
});

test('a play that arrives while the list loads is kept', async () => {
  const { app, receive } = await setupGame();
  // The delay holds the response back long enough for the live play to come first.
  await app.backend.override('GET', `${PATH}/playbyplay`, { delayMs: 200, times: 1 });
  app.dispatch(BasketballPlayByPlayActions.fetchById(game));
  receive('PLAY_BY_PLAY', { playByPlay: { actionNumber: 900, period: 3 } });
  await app.waitForRequests();

  const plays = app.state.basketballPlayByPlay.data[id] ?? [];
  // Comparing with a list of one element checks two things: the play is listed once, and it is at
  // the front.
  expect(plays.filter(({ actionNumber }) => actionNumber === 900)).toEqual([plays[0]]);
  // More than the live play alone shows that the delayed response was stored too.
  expect(plays.length).toBeGreaterThan(1);
});

// Runs the same scenario for a late first page and a late next page, whose requests differ in
// payload.
test.each([
  ['first', () => BasketballPlayByPlayActions.fetchById({ ...game, period: 1 })],
  [
    'next',
    (lastSeen: PagingInfo['lastSeen']) =>
      BasketballPlayByPlayActions.fetchNextById({ ...game, lastSeen }),
  ],
])('a late %s page of the period chosen before is dropped', async (_page, createRequest) => {
  const { app } = await setupGame();
  await app.backend.override('GET', `${PATH}/playbyplay`, { delayMs: 200, times: 1 });
  app.dispatch(createRequest(app.state.basketballPlayByPlay.paging.lastSeen));
  // The request from `setupGame` counts as the first arrival. Waiting for the second makes sure
  // that the old request is under way before the period changes.
  await app.backend.waitForArrival('/playbyplay', 2);
  app.dispatch(BasketballPlayByPlayActions.fetchById({ ...game, period: 2 }));
  await app.waitForRequests();
  const plays = app.state.basketballPlayByPlay.data[id] ?? [];
  // The set reduces the plays to their distinct periods, so one leftover play of another period
  // would fail the check.
  expect(new Set(plays.map(({ period }) => period))).toEqual(new Set([2]));
});

test('bad messages change nothing', async () => {
  const { app, receive, receiveText } = await setupGame();
  const before = app.state;
  // In turn: text that is not JSON, JSON without an object, and an object without a `message`.
  for (const text of ['<html>', 'null', '{}']) receiveText(text);
  for (const statType of ['GAME_INFORMATION', 'PLAY_BY_PLAY', 'BOX_SCORE', 'MATCH_UP'])
    receive(statType, {});
  // This body would be valid with version 1, so the version alone must cause the refusal.
  receive('GAME_INFORMATION', { version: 2, gameInformation: { period: 4 } });
  receive('OTHER', { gameInformation: { period: 4 } });
  // A number in place of a team and a team without statistics must both be passed over.
  receive('MATCH_UP', { matchUp: { homeTeam: 7, awayTeam: {} } });
  // `toBe` demands the same root object, so not even an equal copy may have been written.
  expect(app.state).toBe(before);
});

test('a failed box score keeps the header, and a partial response the stored team', async () => {
  const { app, settle } = await setupGame();
  // Kept for the last check, where the response lacks this team.
  const { awayTeam } = app.state.basketballMatchUp.data[id] ?? {};
  await app.backend.override('GET', `${PATH}/boxscore`, { status: 500 });
  await app.backend.override('GET', `${PATH}/matchup`, { body: { matchScore: { homeTeam: {} } } });

  app.dispatch(BasketballBoxScoreActions.fetchById(game));
  await settle();
  expect(app.state.basketballBoxScore.error).toBe(true);
  // The failed request brought no header, so the one from the earlier responses must remain.
  expect(app.state.basketballGameInfo.data.homeTeam.tricode).toBe('VAR');

  app.dispatch(BasketballMatchUpActions.fetchById(game));
  await settle();
  // The home team in the response is empty and replaces the stored one, leaving just `periods`.
  // The away team was not sent and stays.
  expect(app.state.basketballMatchUp.data[id]).toEqual({ homeTeam: { periods: [] }, awayTeam });
});

test('the header never shows the previous game, even after a late response', async () => {
  const { app, settle } = await setupGame();
  app.dispatch(BasketballMatchUpActions.fetchById(game));
  // Dispatched while the match-up of the first game is still loading, so its response brings a
  // header for a game that is no longer shown.
  app.dispatch(BasketballGameInformationActions.showGame({ id: '42101' }));
  await settle();
  expect(app.state.basketballGameInfo.data.homeTeam.tricode).toBeNull();
});

test('a failed game stays failed while others load or fail, until it is requested again', async () => {
  const { app } = await setupGame();
  // Returns whether game 1 has failed and whether it is loading, read from the current state.
  const getStatus = () => {
    const { basketballMatchUp: matchUp } = app.state;
    return [hasFailed('1', matchUp), isLoading('1', matchUp.data['1'], matchUp)];
  };
  app.dispatch(BasketballMatchUpActions.fetchByIdFailure({ id: '1' }));
  // The failure of game 2 must not displace the one recorded for game 1.
  app.dispatch(BasketballMatchUpActions.fetchByIdFailure({ id: '2' }));
  expect(getStatus()).toEqual([true, false]);
  app.dispatch(BasketballMatchUpActions.fetchByIdSuccess({ id: '2', data: {} }));
  expect(getStatus()).toEqual([true, false]);
  // A new request for game 1 clears its failure and marks it as loading straight away.
  app.dispatch(BasketballMatchUpActions.fetchById({ ...game, id: '1' }));
  expect(getStatus()).toEqual([false, true]);
});
