import '@/testing/measuredLists';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { Live } from './Live';

const event = (id: number) => ({
  id,
  type: 'LIVE' as const,
  title: `Event ${id}`,
  live: true,
});
const page = (number: number) => ({
  body: { events: [event(number)], page: number, totalPages: 2, totalResults: 2 },
  times: 1,
});

test('live events are requested page by page until the last', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/event/live', page(1));
  await app.backend.override('GET', '/event/live', page(2));
  const Screen = withProviders(Live, Provider, getStore());
  render(<Screen componentId="live" />);
  await act(app.waitForRequests);
  await act(app.waitForRequests);
  expect(screen.getAllByRole('button')).toHaveLength(2);
  expect((await app.backend.requests()).map(({ query }) => query)).toEqual([
    { rpp: '12' },
    { p: '2', rpp: '12' },
  ]);
});

test('a refresh of a list at its end brings its first page, and then the next', async () => {
  const ids = ['LIVE.8', 'LIVE.9'];
  const contents = { 'LIVE.8': event(8), 'LIVE.9': event(9) } as const;
  const paging = { page: 1, moreDataAvailable: true, lastSeen: null };
  const liveEvent = { ids, paging, isFetching: false };
  const app = await setupApp({ content: { contents }, liveEvent });
  await app.backend.override('GET', '/event/live', page(1));
  await app.backend.override('GET', '/event/live', page(2));
  const Screen = withProviders(Live, Provider, getStore());
  render(<Screen componentId="live" />);
  await act(app.waitForRequests);
  await act(app.waitForRequests);
  expect(app.state.liveEvent.ids).toEqual(['LIVE.1', 'LIVE.2']);
});
