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

async function showLeaderboard(path: string, response: { status?: number; body?: object }) {
  const app = await setupSignedInApp();
  await DeviceInfo.init();
  await app.backend.override('GET', PATH + path, { ...response, times: 1 });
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
  await showLeaderboard('/leaderboard/3041', { body: { players } });
  expect(screen.getByText('WD')).toBeVisible();
  expect(screen.getAllByText(/^(CUT|MC|WD)$/).map(text => text.children[0])).toEqual([
    'CUT',
    'MC',
    'MC',
    'WD',
  ]);

  await press('tab', /WIN PROBABILITY/);
  expect(screen.getByRole('button', { name: /^Pos 1, Eivind Thorsen, Win [\d.]+%/ })).toBeVisible();
  expect(screen.queryByText('WD')).toBeNull();
});

test('a failed leaderboard and a failed scorecard can both be retried', async () => {
  await showLeaderboard('/leaderboard/3041', { status: 500 });
  await backend.override('GET', `${PATH}/scorecard/3041/7001`, { status: 500, times: 1 });
  await press('button', /retry/i);
  await press('button', /Thorsen/);
  await press('button', /retry/i);
  expect(screen.getByText('Scorecard')).toBeVisible();

  await press('button', /Thorsen/);
  expect(screen.queryByText('Scorecard')).toBeNull();
});
