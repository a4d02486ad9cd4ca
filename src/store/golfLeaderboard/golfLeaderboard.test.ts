/*
 * Tests golf leaderboards and their live channel, from an action or message to the stored state.
 * Page tests run the sagas against a test backend, while channel tests hand JSON text to the
 * message handler, which dispatches into the same store. The current tournament is kept under
 * DEFAULT and others under their id, so one live message may have to reach two entries. The
 * scorecard test uses the same channel but another part of the state.
 */
import type { GolfLeaderboardPlayer } from '@/api/golf';
import { startWatchers } from '@/store';
import { GolfScorecardActions } from '@/store/golfScorecard/slice';
import { createGolfMessageHandler } from '@/store/realtime/golf';
import { setupApp } from '@/testing/setupApp';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { waitUntil } from '@/testing/waitUntil';
import { GolfLeaderboardActions as Actions } from './actions';
import { GolfLeaderboardSelectors } from './selectors';
import { golfLeaderboardSagas } from './watchers';

startWatchers(golfLeaderboardSagas);

const PATH = '/external-table/golf/leaderboard';
const paging = { lastSeen: null, moreDataAvailable: false };

/**
 * Live updates find their leaderboards by tournament, so the default X matches the channel of
 * setupChannel.
 */
const golfer = (id: string, fields: Partial<GolfLeaderboardPlayer> = {}, tournament = 'X') => ({
  playerRef: { id },
  tournamentRef: { id: tournament },
  ...fields,
});

/** A store with a way to deliver a message of tournament X's channel. */
async function setupChannel() {
  const app = await setupApp();
  const handler = createGolfMessageHandler({ tournamentExid: 'X' });
  const receiveText = (message: string) => handler({ message }, app.dispatch, () => undefined);
  // The handler expects a message object inside the text. Raw text goes through receiveText, so
  // that broken JSON can be sent too.
  const receive = (message: object) => receiveText(JSON.stringify({ message }));
  const receiveScores = (...leaderboardPlayerScores: object[]) =>
    receive({ statType: 'LEADERBOARD_SCORE', leaderboardPlayerScores });
  return { app, receive, receiveText, receiveScores };
}

test('pages merge, a failure keeps them, and emptying starts again', async () => {
  const app = await setupSignedInApp();
  const read = () => GolfLeaderboardSelectors.getLeaderboardById(app.state, 'DEFAULT');
  async function send(action: { type: string }) {
    app.dispatch(action);
    // First and next pages have separate flags, so both must be down before the result is read.
    await waitUntil(() => !read().isFetching && !read().isFetchingNext);
    return [read().players.length, read().error];
  }

  expect(await send(Actions.fetch())).toEqual([20, false]);
  const lastSeen = read().paging?.lastSeen;
  expect(await send(Actions.fetchNext({ rpp: 5, lastSeen }))).toEqual([25, false]);
  // The first 20 golfers are already among the 25, so loading them again adds none.
  expect(await send(Actions.fetch())).toEqual([25, false]);
  await app.backend.override('GET', `${PATH}/current`, { status: 500, times: 1 });
  expect(await send(Actions.fetchNext({ lastSeen }))).toEqual([25, true]);
  await app.backend.override('GET', `${PATH}/current`, { delayMs: 200, times: 1 });
  app.dispatch(Actions.fetchNext({ lastSeen }));
  // The delayed request is the fifth to this path, after two first pages, a next page and a failed
  // one. Waiting for its arrival makes sure that the emptying fetch overlaps it.
  await app.backend.waitForArrival('/current', 5);
  expect(await send(Actions.fetch({ emptyExistingPlayers: true, rpp: 3 }))).toEqual([3, false]);
  // Lets the delayed page come in, which must not add its golfers to the 3 new ones.
  await app.waitForRequests();
  expect(read().players).toHaveLength(3);

  app.dispatch(Actions.fetchById({ id: '3041', winProbabilities: true }));
  // Compares with false because the entry may not exist yet, and undefined must not end the wait.
  await waitUntil(() => app.state.golfLeaderboard['3041']?.isFetching === false);
  const requests = (await app.backend.requests()).map(({ path, query }) => [path, query]);
  expect(requests[1]).toEqual([`${PATH}/current`, { provider: 'SMT', rpp: '5', lastSeen }]);
  // winProbabilities changes the path and is not sent as a query parameter.
  expect(requests.at(-1)).toEqual([`${PATH}/3041/probabilities`, { provider: 'SMT' }]);
});

test('a new current tournament replaces the golfers of the last one', async () => {
  const app = await setupApp();
  for (const player of [golfer('1'), golfer('2', {}, 'Y')]) {
    app.dispatch(Actions.fetchSuccess({ id: 'DEFAULT', players: [player], paging }));
  }
  // Golfer 2 plays in tournament Y, so the list starts again instead of being merged with that of
  // X.
  expect(app.state.golfLeaderboard.DEFAULT?.ids).toEqual(['2']);
});

test('a live update reaches every leaderboard that shows its tournament, and no other', async () => {
  const { app, receiveScores } = await setupChannel();
  receiveScores(golfer('1', { parScore: 1 }));
  // Without a fetched page the score is kept in data, but ids stays empty and nobody is listed.
  expect(app.state.golfLeaderboard).toEqual({
    X: { ids: [], data: { 1: golfer('1', { parScore: 1 }) } },
  });

  app.dispatch(Actions.fetchSuccess({ id: 'DEFAULT', players: [golfer('1')], paging }));
  receiveScores(golfer('1', { parScore: 2 }));
  const { DEFAULT, X } = app.state.golfLeaderboard;
  // DEFAULT shows golfers of X, so one message updates both entries.
  expect([DEFAULT?.data[1]?.parScore, X?.data[1]?.parScore]).toEqual([2, 2]);

  receiveScores(golfer('1', { parScore: 3 }, 'Y'));
  // The player id is the same but the tournament is Y, so DEFAULT must not even be copied.
  expect(app.state.golfLeaderboard.DEFAULT).toBe(DEFAULT);
});

test('scores merge and reorder, null clears, and probabilities are replaced together', async () => {
  const { app, receive, receiveScores } = await setupChannel();
  const played = { roundParScore: -1, probabilityCut: 1 };
  // The array index serves as rankOrder: b gets 0, 10 gets 1 and 9 gets 2.
  const players = ['b', '10', '9'].map((id, rankOrder) => golfer(id, { rankOrder, ...played }));
  app.dispatch(Actions.fetchByIdSuccess({ id: 'X', players, paging }));
  const untouched = app.state.golfLeaderboard.X?.data.b;

  receiveScores(golfer('10', { rankOrder: 0, roundParScore: null }), golfer('9', { rankOrder: 0 }));
  receive({
    statType: 'LEADERBOARD_PROBABILITY',
    leaderboardPlayerProbabilities: ['9', '__proto__'].map(id =>
      golfer(id, { probabilityWin: 0.5 }),
    ),
  });

  const { ids, data } = app.state.golfLeaderboard.X ?? {};
  // All three now have rankOrder 0, so the id decides. Numeric ids compare as numbers, which puts
  // 9 before 10, where text order would do the opposite.
  expect(ids).toEqual(['9', '10', 'b']);
  // The null replaces the -1 of the page, unlike the field that golfer 9's message leaves out.
  expect(data?.[10]?.roundParScore).toBeNull();
  // probabilityCut came with the page and is gone, since the message brought a new set of
  // probabilities; the round score stays.
  expect(data?.[9]).toEqual(golfer('9', { rankOrder: 0, roundParScore: -1, probabilityWin: 0.5 }));
  expect(data?.b).toBe(untouched);
});

test('a golfer of whom only a score is known is listed once a page brings him', async () => {
  const { app, receiveScores } = await setupChannel();
  const addPage = (...players: GolfLeaderboardPlayer[]) =>
    app.dispatch(Actions.fetchNextByIdSuccess({ id: 'X', players, paging }));
  const getIds = () => app.state.golfLeaderboard.X?.ids;
  const countMissing = () => GolfLeaderboardSelectors.makeGetMissingCount()(app.state, 'X');

  addPage(golfer('1', { rankOrder: 1 }), golfer('2', { rankOrder: 2 }));
  receiveScores(golfer('8', { rankOrder: 3, parScore: -4 }));
  // Golfer 8 ranks third, behind the last listed golfer, so he may simply be on a later page and
  // does not count as missing.
  expect([getIds(), countMissing()]).toEqual([['1', '2'], 0]);
  receiveScores(golfer('2', { rankOrder: 3 }), golfer('8', { rankOrder: 2 }));
  // Ranked 2, he is now ahead of listed golfer 2, who has dropped to 3, so the list has a gap.
  expect([getIds(), countMissing()]).toEqual([['1', '2'], 1]);

  addPage(golfer('8', { lastName: 'Abara' }));
  // The page gives no rankOrder, so the rank of 2 known from the live score places him between 1
  // and 3.
  expect([getIds(), countMissing()]).toEqual([['1', '8', '2'], 0]);
  expect(app.state.golfLeaderboard.X?.data[8]).toMatchObject({ lastName: 'Abara', parScore: -4 });
});

test('a score that arrives while an older page is loading is kept', async () => {
  const { app, receiveScores } = await setupChannel();
  const players = [golfer('1', { parScore: -1 })];
  // The delay leaves time for the live score of -2, which the page's older -1 must not overwrite.
  await app.backend.override('GET', `${PATH}/X`, { delayMs: 100, body: { players } });
  app.dispatch(Actions.fetchById({ id: 'X' }));
  receiveScores(golfer('1', { parScore: -2 }));
  await app.waitForRequests();
  expect(app.state.golfLeaderboard.X?.data[1]?.parScore).toBe(-2);
});

test('a scorecard message replaces the rounds of the selected, fetched golfer only', async () => {
  const { app, receive } = await setupChannel();
  const rounds = [{ roundNumber: 3, holes: [], outScore: 35, inScore: 0 }];
  const before = [{ roundNumber: 1, holes: [], outScore: 36, inScore: 36 }];
  for (const id of ['1', '2'])
    app.dispatch(GolfScorecardActions.fetchSuccess({ ...golfer(id), rounds: before }));

  // Golfer 3 was never fetched, so selecting him must not create an entry. Messages for all three
  // golfers follow each selection, and just those for golfer 1 may take effect, once he is
  // selected.
  for (const selected of ['3', '1']) {
    app.dispatch(GolfScorecardActions.setSelectedPlayerExid(selected));
    // The id is a number here but the selection is a string, so the two have to match across
    // types.
    for (const id of [1, 2, 3])
      receive({ statType: 'SCORECARD', externalSources: [{ id }], rounds });
  }
  expect(app.state.golfScorecard.data).toEqual({
    X_1: { ...golfer('1'), rounds },
    X_2: { ...golfer('2'), rounds: before },
  });
});

test('bad messages change nothing', async () => {
  const { app, receive, receiveText, receiveScores } = await setupChannel();
  const before = app.state;
  // Covers text that is not JSON, JSON that is not an object, and an object without a message.
  for (const text of ['{', 'null', '{}']) receiveText(text);
  receive({ statType: 'OTHER', leaderboardPlayerScores: [golfer('1')] });
  // The scores field does not belong to this statType, so its golfers must be ignored.
  receive({ statType: 'LEADERBOARD_PROBABILITY', leaderboardPlayerScores: [golfer('1')] });
  receive({ statType: 'SCORECARD', externalSources: [], rounds: [] });
  // A golfer without a tournament cannot be assigned to a leaderboard, and the next one has no
  // player id to be stored under.
  receiveScores({ playerRef: { id: '1' } });
  receiveScores({ tournamentRef: { id: 'X' } });
  // Compares references, so even an equal copy of the state would fail.
  expect(app.state).toBe(before);
});
