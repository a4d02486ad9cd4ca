import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { appState } from '@/platform/appState/index.scripted';
import { withProviders } from '@/screens/withProviders';
import { convertToDay, convertUnixToISO, getDate, ONE_HOUR } from '@/services/dates';
import { getStore } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { EPGVertical } from '.';

const midnight = convertToDay(Date.now());
const at = (hour: number) => midnight + hour * ONE_HOUR;
const iso = (hour: number) => convertUnixToISO(at(hour));
const programme = (hour: number, hours = 1) => ({
  episode: `at ${hour}`,
  startDate: iso(hour),
  endDate: iso(hour + hours),
  duration: hours * 3600,
});
const channels = [
  { channelId: 1, name: 'One', eventId: 71, programmes: [-1].map(hour => programme(hour, 20)) },
  {
    channelId: 2,
    name: 'Two',
    eventId: 72,
    programmes: [13, 14, 15, 16, 24, 25].map(hour => programme(hour)),
  },
];
const getLines = () => screen.queryAllByText(/^(at |NOW|UP|\d+\/)/).map(line => line.children[0]);

afterEach(() => jest.restoreAllMocks());

test('it lists the playing channel after a retry, and plays only what is on air', async () => {
  const app = await setupApp();
  jest.spyOn(Date, 'now').mockReturnValue(at(14.75));
  const play = jest.fn();
  await app.backend.override('GET', '/epg', { status: 500, times: 1 });
  render(<EPGVertical initialChannelId="2" navigateToLiveVideo={play} />, {
    wrapper: withProviders(({ children }) => children, Provider, getStore()),
  });
  await act(app.waitForRequests);
  expect((await app.backend.requests())[0]?.query).toEqual({
    from: iso(14.5),
    to: iso(72),
    rpp: '25',
  });

  expect(screen.getByRole('header')).toHaveTextContent('CONNECTION ERROR');
  await app.backend.override('GET', '/epg', { body: { channels } });
  fireEvent.press(screen.getByRole('button', { name: /retry/i }));
  await act(app.waitForRequests);
  expect(getLines().join()).toBe(
    `at 13,NOW PLAYING,at 14,UP NEXT,at 15,at 16,${getDate(at(24))},at 24,at 25`,
  );
  fireEvent.press(screen.getByText('at 15'));
  fireEvent.press(screen.getByText('at 14'));

  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'One' })));
  expect(getLines()).toEqual([getDate(at(-1)), 'at -1']);
  fireEvent.press(screen.getByText('at -1'));
  expect(play.mock.calls).toEqual([[72], [71]]);

  await act(async () => appState.change('background'));
  jest.spyOn(Date, 'now').mockReturnValue(at(20.75));
  await act(async () => appState.change('active'));
  await act(app.waitForRequests);
  expect((await app.backend.requests()).at(-1)?.query).toMatchObject({ from: iso(20.5) });
  expect(screen.getByText('at -1')).toBeOnTheScreen();
});
