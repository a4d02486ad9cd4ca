/*
 * Tests the statistics panel against a simulated backend, from the request through the sagas and
 * the store to the text on the screen. Each test opens the panel with `showPanel`, which lets the
 * request finish, and then switches tabs or changes a preference.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { TestIDs } from '@/config/testIDs';
import { startWatchers } from '@/store';
import { AccountActions } from '@/store/account/actions';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { footballLiveStatSagas } from '@/store/footballLiveStat/watchers';
import { setupPlayback } from '@/testing/setupPlayback';
import { FootballPlayerLiveStat } from '.';

// The panel does not load its match on mounting, so the tests dispatch the request themselves, and
// these sagas have to be running to answer it.
startWatchers(footballLiveStatSagas);

const matchId = 1801;

/**
 * The response is set before the request goes out. The loader is checked before `app.run()`, as
 * the request is still open only until then.
 */
async function showPanel(response: { status?: number; body?: object; times?: number }) {
  const app = await setupPlayback();
  await app.backend.override('GET', `/external-table/football/stats/${matchId}`, response);
  app.dispatch(FootballLiveStatActions.fetchRequest({ matchId }));
  app.render(<FootballPlayerLiveStat matchId={matchId} width={280} />);
  expect(screen.getByTestId(TestIDs.LOADER)).toBeOnTheScreen();
  await app.run();
  return app;
}

test('a missing statistic reads 0, and all read as dashes while spoilers are hidden', async () => {
  const app = await showPanel({
    body: {
      matchId,
      externalSources: [{ id: 'g1' }],
      homeTeam: { name: 'A' },
      awayTeam: { name: 'B' },
      homeTeamStats: { matchTeamData: [{ type: 'POSSESSION_PERCENTAGE', value: '55' }] },
    },
  });
  // The 55 is the home team's. The response has no statistics for the away team, whose value
  // therefore falls back to 0.
  expect(screen.getByText('55 %')).toBeOnTheScreen();
  expect(screen.getByText('0 %')).toBeOnTheScreen();

  await app.run(() =>
    app.dispatch(AccountActions.fetchUserPreferencesSuccess({ hideSpoilers: true })),
  );
  // No digit may be left anywhere, which covers the numbers of all statistics at once.
  expect(screen.queryByText(/\d/)).toBeNull();

  fireEvent.press(screen.getByText('LINE-UP'));
  expect(screen.getByText('NO LINE-UPS AVAILABLE')).toBeOnTheScreen();
  // The match did load, so its empty line-up offers no retry. The tabs do not count here, since
  // their role is `tab`.
  expect(screen.queryByRole('button')).toBeNull();
});

test('a failed request ends in the empty states, which offer a retry', async () => {
  // The failure applies to one request only, so the retry at the end of the test can succeed.
  const app = await showPanel({ status: 500, times: 1 });
  fireEvent.press(screen.getByText('SCORES'));
  expect(screen.getByText('NO SCORES AVAILABLE')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('STATS'));
  expect(screen.getByText('NO STATS AVAILABLE')).toBeOnTheScreen();

  await app.run(() => fireEvent.press(screen.getByRole('button', { name: /retry/i })));
  expect(screen.getByText('Possession')).toBeOnTheScreen();
});
