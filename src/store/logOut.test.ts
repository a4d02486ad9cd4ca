/*
 * Checks that data requested before a log-out can't leak into the state after it. Each row sends a
 * request, logs out while the response is pending, and compares the slice before and after the
 * response. The last test covers the opposite case, a slice that survives the log-out and must
 * still be updated.
 */
import { setupApp } from '@/testing/setupApp';
import { startWatchers } from '.';
import { AccountActions } from './account/actions';
import { ContentActions } from './content/actions';
import { LiveEventActions } from './liveEvent/actions';
import { MenuActions } from './menu/actions';
import { PartitionsActions } from './partitions/actions';
import { PopularActions } from './popular/actions';
import { popularSagas } from './popular/watchers';
import { SeasonActions } from './season/slice';
import { seasonSagas } from './season/watchers';
import { SessionActionTypes } from './session/slice';
import { UpcomingActions } from './upcoming/slice';
import { upcomingSagas } from './upcoming/watchers';
import { WatchlistActions } from './watchlist/actions';
import { watchlistSagas } from './watchlist/watchers';

// Runs once when the module loads, so the sagas behind the popular, season, upcoming and watchlist
// rows are registered before the first test sets up its app.
startWatchers(popularSagas, seasonSagas, upcomingSagas, watchlistSagas);

// A failed request changes its slice too, so no response needs to be prepared.
test.each([
  ['account', AccountActions.fetchUserProfileRequest()],
  ['account', AccountActions.updateUserPreferencesRequest({ hideSpoilers: true })],
  ['content', ContentActions.fetchContentByIdRequest({ id: 1, type: 'VOD' })],
  ['content', ContentActions.fetchContentsByTag({ id: 'highlights' })],
  ['liveEvent', LiveEventActions.fetchRequest()],
  ['menu', MenuActions.fetchRequest({ deviceType: 'MOBILE', legacy: true })],
  ['popular', PopularActions.fetchPopularRequest()],
  ['season', SeasonActions.fetchRequest({ seasonId: 4 })],
  ['upcoming', UpcomingActions.fetchRequest({})],
  ['watchlist', WatchlistActions.fetchRequest()],
] as const)(
  'the %s slice ignores a response that arrives after log-out',
  async (slice, request) => {
    const app = await setupApp();
    // The log-out must follow without an await, or the response could arrive first and the test
    // would prove nothing.
    app.dispatch(request);
    app.dispatch({ type: SessionActionTypes.LOG_OUT });
    // The comparison is with the state right after log-out and not with the initial state, because
    // a slice such as account keeps its language.
    const afterLogOut = app.state[slice];
    await app.waitForRequests();

    expect(app.state[slice]).toEqual(afterLogOut);
  },
);

test('a slice that a log-out keeps still gets its response', async () => {
  const app = await setupApp();
  // The reset carries partitions over unchanged, so the pending request still has to finish and
  // clear its flag.
  app.dispatch(PartitionsActions.fetchPartitionsRequest());
  app.dispatch({ type: SessionActionTypes.LOG_OUT });
  await app.waitForRequests();

  expect(app.state.partitions.isFetching).toBe(false);
});
