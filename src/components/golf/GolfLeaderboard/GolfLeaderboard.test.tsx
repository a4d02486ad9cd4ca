import { act, fireEvent, screen } from '@testing-library/react-native';
import type { GolfLeaderboardPlayer } from '@/api/golf';
import { DeviceInfo } from '@/services/dependencyManager';
import { backend } from '@/testing/backend';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { GolfLeaderboard } from '.';
import { getRowValues } from './rowValues';

const PATH = '/external-table/golf';
const roundTeeTime = new Date(2026, 5, 6, 13, 40).toISOString();

/** One page, because in Jest the list reaches its end at once. */
const respondWith = (path: string, ...players: object[]) =>
  backend.override('GET', `${PATH}/leaderboard/3041${path}`, { body: { players } });

const leader = { playerRef: { id: '7001' }, rank: 1, lastName: 'Thorsen', probabilityWin: 0.83 };

async function showLeaderboard(prepare: () => Promise<unknown>) {
  const app = await setupSignedInApp();
  await DeviceInfo.init();
  await prepare();
  await renderInApp(<GolfLeaderboard tournamentExid="3041" />, { state: app.state });
  await act(waitForRequests);
}

async function press(role: string, name: RegExp) {
  await fireEvent.press(screen.getByRole(role, { name }));
  await act(waitForRequests);
}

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
  expect(getRowValues({ playerRef: { id: '1' }, status: 'PLAYING', ...fields })).toMatchObject(
    values,
  );
});

test('the cut line is shown once, and a tab change loads the other variant', async () => {
  const players = ['PLAYING', 'CUT', 'CUT', 'WITHDRAW'].map((status, id) => ({
    playerRef: { id },
    rankOrder: id,
    status,
  }));
  await showLeaderboard(() => respondWith('', ...players));
  expect(screen.getByText('WD')).toBeVisible();
  expect(screen.getAllByText(/^(CUT|MC|WD)$/).map(text => text.children[0])).toEqual([
    'CUT',
    'MC',
    'MC',
    'WD',
  ]);

  await respondWith('/probabilities', leader);
  await press('tab', /WIN PROBABILITY/);
  expect(screen.getByRole('button', { name: 'Pos 1, Thorsen, Win 83%' })).toBeVisible();
  expect(screen.queryByText('WD')).toBeNull();
});

test('a failed leaderboard and a failed scorecard can both be retried', async () => {
  await showLeaderboard(() =>
    backend.override('GET', `${PATH}/leaderboard/3041`, { status: 500, times: 1 }),
  );
  await respondWith('', leader);
  await backend.override('GET', `${PATH}/scorecard/3041/7001`, { status: 500, times: 1 });
  await press('button', /retry/i);
  await press('button', /Thorsen/);
  await press('button', /retry/i);
  expect(screen.getByText('Scorecard')).toBeVisible();

  await press('button', /Thorsen/);
  expect(screen.queryByText('Scorecard')).toBeNull();
});
