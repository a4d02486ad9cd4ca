/*
 * Exercises the leaderboard as a user would, from the rendered tabs and rows down to the requests
 * that reach a scripted backend. Most tests queue responses with `showLeaderboard`, press tabs or
 * golfers, and then check texts or counted requests. Live updates are dispatched straight to the
 * store, and a return to the app is simulated with a changed clock. The row values are also tested
 * directly, without rendering.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { GolfLeaderboardPlayer } from '@/api/golf';
import { Concealable } from '@/components/ui/Concealable';
import { TestIDs } from '@/config/testIDs';
import { appState } from '@/platform/appState/index.scripted';
import { ONE_MINUTE } from '@/services/dates';
import { DeviceInfo } from '@/services/dependencyManager';
import { getStore } from '@/store';
import { GolfLeaderboardActions } from '@/store/golfLeaderboard/actions';
import { GolfScorecardActions } from '@/store/golfScorecard/slice';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { GolfLeaderboard } from '.';
import { getRowValues } from './rowValues';

// Runs after failed tests too, so a mocked clock, random number or timer can't leak into the next
// test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const PATH = '/external-table/golf';
/**
 * Built from local time, in June as months count from 0, so that it reads 1:40 PM in whatever time
 * zone the tests run.
 */
const roundTeeTime = new Date(2026, 5, 6, 13, 40).toISOString();

const leader = {
  playerRef: { id: '7001' },
  rankOrder: 1,
  rank: 1,
  lastName: 'Thorsen',
  probabilityWin: 0.83,
};

/**
 * The path is relative to `PATH`.
 */
type Response = [path: string, response: { status?: number; body?: object }];

/**
 * The concealed wrapper keeps its place among the children whether or not the sidebar is there.
 * React therefore preserves the lower list, with its chosen tab, when a test adds or removes the
 * sidebar.
 */
const Leaderboards = ({ hasSidebar = false }) => (
  <>
    {hasSidebar && <GolfLeaderboard tournamentExid="3041" />}
    <Concealable isConcealed={hasSidebar}>
      <GolfLeaderboard tournamentExid="3041" />
    </Concealable>
  </>
);

/** Shows tournament 3041 with these responses. Each is one page, as in Jest a list ends at once. */
async function showLeaderboard(...responses: Response[]) {
  const app = await setupSignedInApp();
  await DeviceInfo.init();
  // Each response serves one request, so entries with the same path answer successive requests in
  // their order. They must be in place before rendering, which already sends the first request.
  for (const [path, response] of responses) {
    await app.backend.override('GET', PATH + path, { ...response, times: 1 });
  }
  await renderInApp(<Leaderboards />, { state: app.state });
  return app.backend;
}

/** Leaves the app for more than half a minute. */
async function leaveAndReturn() {
  const now = Date.now();
  await act(async () => appState.change('background'));
  // The clock jumps between the two state changes, so the app seems to have been away for 31
  // seconds without any waiting.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 31_000);
  await act(async () => appState.change('active'));
  clock.mockRestore();
}

/**
 * Waits for the element and fails if several match, so a press can't land on the wrong one of two
 * lists.
 */
const press = async (role: string, name: RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

// The asterisk marks a round that starts at hole 10. A disqualified golfer keeps his rank, but
// loses the thru and round values even though both fields are set. Chances may be numbers or
// strings and show at most one decimal here: 0.5005 reads 50.1%, and "0.5" reads 50%.
test.each<[Partial<GolfLeaderboardPlayer>, object]>([
  [
    { roundTeeTime, roundStartHole: 10 },
    { golfThru: '1:40 PM*', golfRound: '' },
  ],
  [{ roundTeeTime, roundParScore: null, statsHoleNumber: 0 }, { golfThru: '' }],
  [
    { roundParScore: -2, statsHoleNumber: 12, roundStartHole: 10 },
    { golfThru: '12*', golfRound: -2 },
  ],
  [{ completedHole: 'F', roundStartHole: 10 }, { golfThru: 'F' }],
  [
    { status: 'DISQUALIFY', rank: 'T4', completedHole: 'F', roundParScore: 1 },
    { golfPos: 'T4', golfThru: '', golfRound: '' },
  ],
  [
    { probabilityWin: 0.5005, probabilityTop10: '0.5', probabilityCut: null },
    { golfWin: '50.1%', golfTop10: '50%', golfCut: '' },
  ],
])('a golfer with %j reads %j', (fields, values) => {
  // The fields of a case are spread last, so its own status replaces PLAYING. Just the columns
  // named in the case are compared.
  expect(getRowValues({ playerRef: { id: '1' }, status: 'PLAYING', ...fields })).toMatchObject(
    values,
  );
});

test('the cut line stays above the first golfer below it, and a tab change loads the other variant', async () => {
  // The index serves as ID, order and name, so the names found on the screen, 0 to 3, show the
  // order of the rows.
  const players = ['PLAYING', 'CUT', 'CUT', 'WITHDRAW'].map((status, id) => ({
    playerRef: { id },
    rankOrder: id,
    lastName: String(id),
    status,
  }));
  await showLeaderboard(
    ['/leaderboard/3041', { body: { players } }],
    ['/leaderboard/3041/probabilities', { body: { players: [leader] } }],
  );
  await screen.findByText('WD');
  // CUT is the text of the dividing line, while golfers with that status read MC. The shared
  // pattern thus gives the line's place among the rows.
  const texts = screen.getAllByText(/^(CUT|MC|WD)$/).map(text => text.children[0]);
  expect(texts).toEqual(['CUT', 'MC', 'MC', 'WD']);

  // An order of 0.5 is below golfer 1's order of 1, which makes golfer 2 the first of those who
  // missed the cut.
  const climber = { playerRef: { id: '2' }, tournamentRef: { id: '3041' }, rankOrder: 0.5 };
  act(() => getStore().dispatch(GolfLeaderboardActions.livePlayerUpdate([climber])));
  const moved = screen.getAllByText(/^(CUT|\d)$/).map(text => text.children[0]);
  expect(moved).toEqual(['0', '1', 'CUT', '2', '3']);

  await press('tab', /WIN PROBABILITY/);
  await screen.findByRole('button', { name: 'Pos 1, Thorsen, Win 83%' });
  expect(screen.queryByText('WD')).toBeNull();
  await screen.unmount();
});

test('a tab change in the sidebar leaves the chances in the list below it', async () => {
  // The scores omit the chance of winning, so a row with "Win 83%" can only come from the other
  // response.
  const { probabilityWin, ...golfer } = leader;
  const scores: Response = ['/leaderboard/3041', { body: { players: [golfer] } }];
  const chances: Response = ['/leaderboard/3041/probabilities', { body: { players: [leader] } }];
  // Scores and chances alternate, as the requests do: the first list loads both, the sidebar then
  // loads scores on mounting and one variant for each tab press, and the last chances are left for
  // the list when it is revealed again.
  await showLeaderboard(scores, chances, scores, chances, scores, chances);
  await press('tab', /WIN PROBABILITY/);
  screen.rerender(<Leaderboards hasSidebar />);
  for (const name of [/WIN PROBABILITY/, /LEADER BOARD/]) {
    await press('tab', name);
    await act(waitForRequests);
  }
  screen.rerender(<Leaderboards />);
  expect(await screen.findByRole('button', { name: 'Pos 1, Thorsen, Win 83%' })).toBeVisible();
  await screen.unmount();
});

test('a list below the sidebar requests nothing, which would cancel the requests of the sidebar', async () => {
  const backend = await showLeaderboard();
  screen.rerender(<Leaderboards hasSidebar />);
  await press('tab', /WIN PROBABILITY/);
  await act(waitForRequests);
  // Forgets the requests made so far, so that the counts below cover just the return to the app.
  await backend.clearRequests();
  await leaveAndReturn();
  await act(waitForRequests);
  // A single request shows that the visible sidebar refreshes its own tab and that the concealed
  // list adds nothing.
  expect(await backend.requestsTo(`${PATH}/leaderboard/3041/probabilities`)).toHaveLength(1);
  expect(await backend.requestsTo(`${PATH}/leaderboard/3041`)).toEqual([]);
  await screen.unmount();
});

test('the current leaderboard is not requested at intervals, because it can be long', async () => {
  const { backend, state } = await setupSignedInApp();
  await backend.override('GET', `${PATH}/leaderboard/current`, { body: { players: [leader] } });
  // Replaces the timers before rendering, so that an interval started by the list would run on the
  // fake clock. The excepted functions stay real because pending requests and promises need them
  // to finish.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'Date'] });
  await renderInApp(<GolfLeaderboard />, { state });
  await act(waitForRequests);
  act(() => jest.advanceTimersByTime(10 * ONE_MINUTE));
  await act(waitForRequests);
  // The one request is that of mounting; ten minutes of timers have added none.
  expect(await backend.requestsTo(`${PATH}/leaderboard/current`)).toHaveLength(1);
  await screen.unmount();
});

test('a failed leaderboard offers a retry', async () => {
  await showLeaderboard(['/leaderboard/3041', { status: 500 }]);
  expect(await screen.findByRole('button', { name: /retry/i })).toBeVisible();
  expect(screen.getByText('CONNECTION ERROR')).toBeVisible();
});

test('a failed next page keeps the golfers and can be retried', async () => {
  // Announces a second page, which is requested without scrolling and gets the 500. The retry
  // receives the third response, which has no `paging` and so ends the list.
  const paging = { moreDataAvailable: true, lastSeen: '1' };
  const runnerUp = { playerRef: { id: '7002' }, lastName: 'Abara' };
  await showLeaderboard(
    ['/leaderboard/3041', { body: { players: [leader], paging } }],
    ['/leaderboard/3041', { status: 500 }],
    ['/leaderboard/3041', { body: { players: [runnerUp] } }],
  );
  await press('button', /retry/i);
  await screen.findByText('Abara');
  expect(screen.getByText('Thorsen')).toBeVisible();
  await screen.unmount();
});

test('a golfer who climbs among the listed ones is looked up', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const last = { playerRef: { id: '7002' }, rankOrder: 3 };
  // His order of 2 falls between the listed 1 and 3, and he is not among the loaded golfers. The
  // live update carries no name, so "Abara" can appear only once the second response has arrived.
  const climber = { playerRef: { id: '7003' }, tournamentRef: { id: '3041' }, rankOrder: 2 };
  await showLeaderboard(
    ['/leaderboard/3041', { body: { players: [leader, last] } }],
    ['/leaderboard/3041', { body: { players: [{ ...climber, lastName: 'Abara' }] } }],
  );
  await screen.findByText('Thorsen');
  act(() => getStore().dispatch(GolfLeaderboardActions.livePlayerUpdate([climber])));
  await screen.findByText('Abara');
  await screen.unmount();
});

test('a scorecard keeps the chosen hole when it is refreshed', async () => {
  // The yardages are 401 and 402, so the text 402 shows that hole 2 is the chosen one.
  const holes = [1, 2].map(hole => ({
    holeNumber: hole,
    order: hole,
    par: 4,
    yardage: 400 + hole,
  }));
  const rounds = [{ roundNumber: 1, outScore: 0, inScore: 0, holes }];
  // The feed can name the tournament otherwise than its leaderboard does.
  const body = { tournamentRef: { id: '9041' }, playerRef: { id: '7001' }, rounds };
  await showLeaderboard(
    ['/leaderboard/3041', { body: { players: [leader] } }],
    ['/scorecard/3041/7001', { body }],
    ['/leaderboard/3041', { body: { players: [leader] } }],
    ['/scorecard/3041/7001', { body }],
  );
  await press('button', /Thorsen/);
  await press('button', /^Hole 2/);
  expect(screen.getByText('402')).toBeVisible();

  await leaveAndReturn();
  // Checked twice: here before the refresh has finished, and again below after its responses have
  // arrived.
  expect(screen.getByText('402')).toBeVisible();
  await act(waitForRequests);
  expect(screen.getByText('402')).toBeVisible();
  await screen.unmount();
});

test('a scorecard is loading until its own response, not that of another golfer', async () => {
  await showLeaderboard(['/leaderboard/3041', { body: { players: [leader] } }]);
  await press('button', /Thorsen/);
  // Same tournament, different golfer: neither a success nor a failure for 7002 may end the
  // loading of 7001.
  const other = { tournamentRef: { id: '3041' }, playerRef: { id: '7002' }, rounds: [] };
  const { fetchSuccess, fetchFailure } = GolfScorecardActions;
  const failure = fetchFailure({ tournamentExid: '3041', playerExid: '7002' });
  for (const response of [fetchSuccess(other), failure]) {
    act(() => void getStore().dispatch(response));
    expect(screen.getByTestId(TestIDs.LOADER)).toBeVisible();
  }
  await screen.unmount();
});

test('a failed scorecard can be retried, and a second press closes it', async () => {
  await showLeaderboard(
    ['/leaderboard/3041', { body: { players: [leader] } }],
    ['/scorecard/3041/7001', { status: 500 }],
  );
  await press('button', /Thorsen/);
  await press('button', /retry/i);
  await screen.findByText('Scorecard');

  // Pressing the selected golfer again clears the selection, which removes his scorecard.
  await press('button', /Thorsen/);
  expect(screen.queryByText('Scorecard')).toBeNull();
  await screen.unmount();
});
