import '@/testing/measuredLists';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { Concealable } from '@/components/ui/Concealable';
import { appState } from '@/platform/appState/index.scripted';
import { ONE_MINUTE } from '@/services/dates';
import { DeviceInfo } from '@/services/dependencyManager';
import { WebSocketManager } from '@/services/realtime';
import { getStore } from '@/store';
import { pubnubChannels, pubnubConfig } from '@/store/realtime';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { BasketballTabs } from '.';

const LIVE_GAME = '42201';
const SCOREBOARD = '/external-table/basketball/NBA/scoreboard';

const Centres = ({ gameId = LIVE_GAME, hasSidebar = false }) => (
  <>
    {hasSidebar && <BasketballTabs componentId="host" gameId={gameId} withBackground />}
    <Concealable isConcealed={hasSidebar}>
      <BasketballTabs componentId="host" gameId={gameId} />
    </Concealable>
  </>
);

async function showGame() {
  const app = await setupSignedInApp();
  await DeviceInfo.init();
  await renderInApp(<View />, { state: app.state });
  WebSocketManager.setup({
    pubnubConfig,
    dispatch: getStore().dispatch,
  });
  screen.rerender(<Centres />);
  await screen.findByText('Vardin Kites');
  return app.backend;
}

afterEach(() => {
  jest.restoreAllMocks();
  WebSocketManager.disconnect();
});

async function openTab(name: string, text: string | RegExp) {
  fireEvent.press(screen.getByRole('tab', { name }));
  await act(waitForRequests);
  screen.getAllByText(text);
}

test('a second centre of the same game can close without ending the updates', async () => {
  const backend = await showGame();
  screen.rerender(<Centres hasSidebar />);
  screen.rerender(<Centres />);
  await act(waitForRequests);

  const gameInformation = { homeTeamScore: 131, awayTeamScore: 130 };
  const message = { version: 1, statType: 'GAME_INFORMATION', gameInformation };
  // A message that is published before the subscription is established is lost.
  await waitFor(async () => {
    await backend.publish(pubnubChannels.basketballMatchUp(LIVE_GAME), JSON.stringify({ message }));
    screen.getByText('131');
  });
});

test('what the user chooses in the sidebar changes nothing in the centre below it', async () => {
  await showGame();
  await openTab('BOX SCORE', 'Mirela Tov');
  fireEvent.press(screen.getByRole('button', { name: 'Ostmark Towers' }));
  screen.rerender(<Centres hasSidebar />);
  await openTab('BOX SCORE', 'Mirela Tov');
  screen.rerender(<Centres />);
  expect(screen.getByRole('button', { name: 'Ostmark Towers' })).toBeSelected();

  await openTab('PLAY BY PLAY', /^Q3 \d/);
  screen.rerender(<Centres hasSidebar />);
  await openTab('PLAY BY PLAY', /^Q3 \d/);
  fireEvent.press(screen.getByRole('button', { name: 'Q2' }));
  await act(waitForRequests);

  const now = Date.now();
  await act(async () => appState.change('background'));
  jest.spyOn(Date, 'now').mockReturnValue(now + ONE_MINUTE);
  await act(async () => appState.change('active'));
  await act(waitForRequests);
  screen.getAllByText(/^Q2 \d/);

  screen.rerender(<Centres />);
  await act(waitForRequests);
  screen.getAllByText(/^Q3 \d/);
});

test('a game that the feed does not cover yet shows nothing of the previous one', async () => {
  await showGame();
  screen.rerender(<Centres gameId="1" />);
  await screen.findByText('NO MATCHUP AVAILABLE');
  await openTab('PLAY BY PLAY', 'NO PLAYS AVAILABLE');
  screen.getByRole('button', { name: /retry/i });
  expect(screen.queryByText('VAR')).toBeNull();
});

test('the day’s scores are fetched again after a failure, and when they are outdated', async () => {
  const backend = await showGame();
  await backend.override('GET', SCOREBOARD, { status: 500, times: 1 });
  await openTab('SCORES', 'CONNECTION ERROR');
  for (const _ of [1, 2]) {
    await openTab('MATCHUP', 'Vardin Kites');
    await openTab('SCORES', /^\w+day \d+(st|nd|rd|th) \w+ \d{4}$/);
  }
  expect(screen.getByLabelText('VAR 43, OST 55, Q3 7:45')).toBeVisible();
  expect(await backend.requestsTo(SCOREBOARD)).toHaveLength(2);

  await openTab('MATCHUP', 'Vardin Kites');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * ONE_MINUTE);
  await openTab('SCORES', /^\w+day/);
  expect(await backend.requestsTo(SCOREBOARD)).toHaveLength(3);
});
