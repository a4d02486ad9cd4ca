/*
 * Checks the partitions against a scripted backend, from the dispatched action to the selectors.
 * The first test pages through options and partitions, and the second changes the user's choices,
 * which come back inside a new access token and are read from the session, not from the partitions
 * slice.
 */
import { AuthenticationManager } from '@/auth';
import { alert } from '@/platform/alert/index.scripted';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { setupApp } from '@/testing/setupApp';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { PartitionsActions } from './actions';
import { PartitionsSelectors } from './selectors';

test('partitions and their options are paginated', async () => {
  const app = await setupApp();
  app.dispatch(PartitionsActions.fetchPartitionsRequest());
  expect(app.state.partitions.isFetching).toBe(true);
  await app.waitForRequests();
  // Both are read before the next request so that the later state can be compared with them.
  const team = PartitionsSelectors.getPartition(app.state, 'TEAM');
  const interests = PartitionsSelectors.getPartition(app.state, 'INTEREST');
  expect(team?.options.items).toHaveLength(20);

  const { lastSeen = '' } = team?.options.pagingResponse ?? {};
  const request = { partitionName: 'TEAM', lastSeen };
  app.dispatch(PartitionsActions.fetchPartitionOptionsNextPageRequest(request));
  await app.waitForRequests();
  const { items = [], pagingResponse } =
    PartitionsSelectors.getPartition(app.state, 'TEAM')?.options ?? {};
  // The first page held 20 options and the second brings 5. Counting distinct values shows that
  // none was loaded twice.
  expect(new Set(items.map(({ value }) => value)).size).toBe(25);
  expect(pagingResponse?.moreDataAvailable).toBe(false);
  // Compares by identity: adding options to TEAM must not copy the other partitions.
  expect(PartitionsSelectors.getPartition(app.state, 'INTEREST')).toBe(interests);

  app.dispatch(PartitionsActions.fetchPartitionsNextPageRequest({ lastSeen: 'TEAM' }));
  await app.waitForRequests();
  // A next page is appended as it comes, so INTEREST, which is in both answers, is listed twice.
  expect(app.state.partitions.data.map(({ name }) => name)).toEqual([
    'TEAM',
    'INTEREST',
    'INTEREST',
  ]);
  expect((await app.backend.requests()).map(({ path, query }) => [path, query])).toEqual([
    ['/partition', { rpp: '20', optionRpp: '20' }],
    ['/partition/TEAM/options', { lastSeen, rpp: '20' }],
    ['/partition', { rpp: '20', optionRpp: '20', lastSeen: 'TEAM' }],
  ]);
});

test("the user's choices are returned in a new access token", async () => {
  const app = await setupSignedInApp();
  // The answer brings only an access token, so the current refresh token is read and stored again
  // beside it.
  const callback = async (authorisationToken: string) => {
    const { refreshToken } = await AuthenticationManager.getTokens();
    const tokens = { authorisationToken, refreshToken };
    await AuthenticationManager.updateTokens({
      tokens,
      updateAsyncStorage: true,
      updateStore: true,
    });
  };
  const choose = async (added: string[], deleted: string[]) => {
    app.dispatch(
      PartitionsActions.updateUserPartitionsRequest({
        partitionDataToAdd: { int: added },
        partitionDataToDelete: { int: deleted },
        callback,
      }),
    );
    expect(app.state.partitions.isUpdating).toBe(true);
    await app.waitForRequests();
    expect(app.state.partitions.isUpdating).toBe(false);
    // Shows what the new token says, which is why the callback must have stored it by now.
    return AuthenticationSelectors.getSessionUser(app.state)?.rpd?.int;
  };

  expect(await choose(['highlights', 'interviews'], [])).toEqual(['highlights', 'interviews']);
  // From highlights and interviews, highlights is removed and youth-teams added, which leaves
  // interviews and youth-teams.
  expect(await choose(['youth-teams'], ['highlights'])).toEqual(['interviews', 'youth-teams']);

  // With no limit on the number of times, every later PUT fails too. The choices then stay as they
  // were, and the user gets an alert.
  await app.backend.override('PUT', '/partition', { status: 500 });
  expect(await choose([], ['interviews'])).toEqual(['interviews', 'youth-teams']);
  expect(alert.shown).toMatchObject([{ title: 'Your last choice was not saved' }]);
  expect(app.state.partitions.updatingError).toBeDefined();
  app.dispatch(PartitionsActions.clearPartitionsErrors());
  expect(app.state.partitions.updatingError).toBeUndefined();
});
