import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { convertToDay, getDate, ONE_DAY, ONE_HOUR } from '@/services/dates';
import { getStore } from '@/store';
import { ExternalEPGActions } from '@/store/externalEPG/actions';
import { setupApp } from '@/testing/setupApp';
import { ExternalEPG } from '.';

const PATH = '/external-table/epg';
const midnight = convertToDay(Date.now());
const at = (hour: number) => midnight + hour * ONE_HOUR;
const page = (hours: number[], moreDataAvailable = false) => ({
  epg: hours.map(hour => ({
    videoID: 1,
    startTime: at(hour),
    duration: 3600,
    title: `at ${hour}`,
  })),
  pagingResponse: { moreDataAvailable, lastSeen: 'cursor' },
});
const getLines = () => screen.queryAllByText(/^(at |NOW|UP|\d+\/)/).map(line => line.children[0]);

afterEach(() => jest.restoreAllMocks());

async function open(body: unknown) {
  const app = await setupApp();
  jest.spyOn(Date, 'now').mockReturnValue(at(12.5));
  const respond = (response: Parameters<typeof app.backend.override>[2]) =>
    app.backend.override('GET', PATH, { times: 1, ...response });
  await respond({ body });
  render(<ExternalEPG epgId="a" />, {
    wrapper: withProviders(({ children }) => children, Provider, getStore()),
  });
  const settle = () => act(app.waitForRequests);
  await settle();
  return { app, respond, settle };
}

const pressTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

test('each tab requests its range and lists its programmes in order, under headings', async () => {
  const { app, respond, settle } = await open(page([14, 12, 13, 24]));
  expect(getLines()).toEqual(['NOW PLAYING', 'at 12', 'UP NEXT', 'at 13', 'at 14']);

  await respond({ body: page([23.5, 24, 25]) });
  pressTab('Tomorrow');
  await settle();
  expect(getLines()).toEqual([getDate(at(24)), 'at 24', 'at 25']);

  await respond({ body: page([50, 51, 75]) });
  pressTab('Later');
  await settle();
  expect(getLines()).toEqual([getDate(at(50)), 'at 50', 'at 51', getDate(at(75)), 'at 75']);

  expect((await app.backend.requests()).map(({ query }) => query)).toEqual(
    [
      [at(12.5), at(24)],
      [at(24), at(48)],
      [at(48), at(48) + 365 * ONE_DAY],
    ].map(([from, to]) => ({ epgId: 'a', rpp: '25', fromTs: `${from}`, toTs: `${to}` })),
  );
});

test('the schedule is requested again after midnight', async () => {
  const { respond, settle } = await open(page([12, 23]));
  jest.spyOn(Date, 'now').mockReturnValue(at(24.5));
  await respond({ body: page([24, 25]) });
  screen.rerender(<ExternalEPG epgId="a" />);
  await settle();
  expect(getLines()).toEqual(['NOW PLAYING', 'at 24', 'UP NEXT', 'at 25']);
});

test('a slow response does not replace the tab that was opened after it', async () => {
  const { app, respond, settle } = await open(page([12]));
  await respond({ body: page([25]), delayMs: 200 });
  pressTab('Tomorrow');
  await act(() => app.backend.waitForArrival(PATH, 2));
  // This request returns the local backend's own schedule.
  pressTab('Later');
  await settle();
  expect(screen.getByText(getDate(at(50)))).toBeOnTheScreen();
});

test('a failure shows no programmes of the previous guide, and can be retried', async () => {
  const { respond, settle } = await open(page([12]));
  await respond({ status: 500 });
  screen.rerender(<ExternalEPG epgId="b" />);
  await settle();
  expect(getLines()).toEqual([]);

  await respond({ body: { epg: [{ videoID: 2, startTime: 'soon' }] } });
  fireEvent.press(screen.getByRole('button', { name: /retry/i }));
  await settle();
  expect(screen.getByText('There are no programs on this day')).toBeOnTheScreen();
});

test('a failed next page keeps the list and can be requested again, without duplicates', async () => {
  const { app, respond, settle } = await open(page([13, 14]));
  const { fromTs, toTs, lastSeen } = app.state.externalEPG;
  const request = { epgId: 'a', rpp: 25, fromTs, toTs, lastSeen };
  for (const response of [{ status: 500 }, { body: page([14, 15]) }]) {
    await respond(response);
    act(() => void app.dispatch(ExternalEPGActions.fetchNextPageRequest(request)));
    await settle();
    expect(app.state.externalEPG.isFetchingNext).toBe(false);
  }
  expect(getLines()).toEqual(['at 13', 'at 14', 'at 15']);
});
