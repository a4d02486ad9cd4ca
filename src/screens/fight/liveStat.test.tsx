import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { keepAwake } from '@/platform/keepAwake/index.scripted';
import { ONE_MINUTE } from '@/services/dates';
import { DeviceInfo } from '@/services/dependencyManager';
import { pubnubChannels } from '@/store/realtime';
import { backend } from '@/testing/backend';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { LiveStatScreens } from '.';
import { getRoundInfo } from './LiveStatFightStat/LiveStatFightStat';

const { LiveStatEvent, LiveStatFightStat } = LiveStatScreens;
const EVENT_PATH = '/external-table/mma/stats/62';

// Animations would re-render outside `act`.
jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0);

let app: Awaited<ReturnType<typeof setupSignedInApp>>;
beforeEach(async () => {
  app = await setupSignedInApp();
  await DeviceInfo.init();
});
afterEach(() => jest.useRealTimers());

async function show(element: ReactElement) {
  await renderInApp(element, { state: app.state });
  await act(waitForRequests);
}

const result = { method: 'KO_TKO', endRound: 3, endTime: '4:13' };

test.each([
  [true, { currentRound: 2, currentRoundTime: '2:05', result }, { round: 2, clock: '02:55' }],
  [
    true,
    { currentRound: 0, currentRoundTime: '0:00', status: 'WALKOUT' },
    { round: '-', label: 'fightWalkout' },
  ],
  [false, { currentRound: 2, result }, { round: 3, clock: '00:47', label: 'koTko' }],
  [false, { currentRound: 2, status: 'WALKOUT' }, { round: '-' }],
])('the round area (opened live: %s) of %j', (isLive, fight, expected) => {
  expect(getRoundInfo(fight, isLive)).toEqual(expected);
});

test('an event can be retried, opens on its live card and shows a result under the winner', async () => {
  const athlete = (lastName: string, winner = false) => ({
    lastName,
    winner,
    record: { wins: 9, losses: 1, draws: 0 },
  });
  const fights = [
    { fightId: 1, card: 'PRELIMS1', result, red: athlete('Ash'), blue: athlete('Birch', true) },
    { fightId: 2, card: 'PRELIMS1', live: true, red: athlete('Cedar'), blue: athlete('Elm') },
    { fightId: 3, card: 'MAIN', red: athlete('Fir'), blue: athlete('Oak') },
  ];
  await backend.override('GET', EVENT_PATH, { status: 500, times: 1 });
  await show(<LiveStatEvent componentId="screen" eventId={62} />);
  expect(screen.getByText('CONNECTION ERROR')).toBeVisible();
  await backend.override('GET', EVENT_PATH, {
    body: { eventId: 62, venue: { country: 'Norland' }, fights },
  });
  fireEvent.press(screen.getByText(/^retry$/i));
  await act(waitForRequests);

  expect(screen.getByText('Norland')).toBeVisible();
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('PRELIMS');
  expect(screen.getByRole('button', { name: /ASH/ })).toHaveTextContent(
    'ASHWINNERBIRCHKO - TKO 4:13 - ROUND 3',
  );
  fireEvent.press(screen.getByRole('tab', { name: 'MAIN CARD' }));
  expect(screen.getByRole('button', { name: /FIR/ })).toHaveTextContent('FIR9-1-0OAK9-1-0');
  expect(screen.queryByText('ASH')).toBeNull();
});

test('an event between two fights shows the next one once it is live', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
  const respond = (live: boolean) =>
    backend.override('GET', EVENT_PATH, {
      body: { eventId: 62, fights: [{ fightId: 1, card: 'MAIN', live, red: {}, blue: {} }] },
      times: 1,
    });
  await respond(false);
  await show(<LiveStatEvent componentId="screen" eventId={62} />);
  expect(screen.queryByText('LIVE NOW')).toBeNull();

  await respond(true);
  act(() => jest.advanceTimersByTime(5 * ONE_MINUTE));
  await act(waitForRequests);
  expect(screen.getByText('LIVE NOW')).toBeVisible();
});

test('a live fight keeps the display on and applies only its own updates', async () => {
  await show(<LiveStatFightStat componentId="screen" eventId={62} fightId={6202} isLive />);
  expect(screen.getByText('02:55')).toBeVisible();
  expect(keepAwake.isHeld()).toBe(true);

  const publish = (message: object) =>
    backend.publish(pubnubChannels.mmaLiveStat(), JSON.stringify({ message }));
  // A message that is published before the subscription is established is lost.
  await waitFor(async () => {
    await publish({ fightId: 'bout-6202', currentRoundTime: '3:00' });
    screen.getByText('02:00');
  });
  await act(async () => {
    await publish({ fightId: 'bout-6201', currentRoundTime: '4:00' });
    await publish({ fightId: 'bout-6202', live: false, result, red: { winner: true } });
  });
  await screen.findByText('WINNER');
  expect(screen.getByText('02:00')).toBeVisible();
  expect(screen.queryByText('LIVE NOW')).toBeNull();

  screen.unmount();
  expect(keepAwake.isHeld()).toBe(false);
});

test('a fight that the event lacks ends in the empty state', async () => {
  await show(<LiveStatFightStat componentId="screen" eventId={62} fightId={1} isLive={false} />);
  expect(screen.getByText('NO LIVE STATS AVAILABLE')).toBeVisible();
});
