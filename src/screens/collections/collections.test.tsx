import '@/testing/measuredLists';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { ActionSheetWatchlist } from '@/components/collections/WatchlistSheet/ActionSheetWatchlist';
import { TestIDs } from '@/config/testIDs';
import { alert } from '@/platform/alert/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { withProviders } from '@/screens/withProviders';
import { Analytics } from '@/services/analytics';
import { backendReconnected } from '@/services/backendReconnected';
import { getStore } from '@/store';
import { update as setOffline } from '@/store/connectionState/slice';
import { SeriesActions } from '@/store/series/slice';
import { WatchlistActions } from '@/store/watchlist/actions';
import { backend } from '@/testing/backend';
import { waitForRequests } from '@/testing/requests';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { Playlist, Season, Watchlist, WatchlistCollection } from '.';
import { SeasonOptions } from './Season';

beforeEach(async () => {
  await setupSignedInApp();
  // Frozen timers keep animations from updating components between the steps of a test.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
});
afterEach(() => jest.useRealTimers());

async function show(element: ReactElement) {
  render(element, { wrapper: withProviders(({ children }) => children, Provider, getStore()) });
  await settle();
}

/** One response can cause a render that sends the next request. */
async function settle() {
  await act(waitForRequests);
  await act(waitForRequests);
}

async function press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

async function scrollTo(y: number, height = 2000) {
  fireEvent.scroll(screen.getByTestId(TestIDs.SCROLLABLE_LIST), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 360, height },
      layoutMeasurement: { width: 360, height: 900 },
    },
  });
  await settle();
}

const page = (ids: number[], moreDataAvailable = false) => ({
  vods: ids.map(id => ({ id, type: 'VOD', title: `Video ${id}` })),
  paging: { lastSeen: `after ${ids.at(-1)}`, moreDataAvailable, page: 1 },
});

describe('a playlist', () => {
  const path = '/playlist/7';
  const respond = (videos: object) =>
    backend.override('GET', path, { body: { id: 7, title: 'Walks', ...videos }, times: 1 });
  const fail = () => backend.override('GET', path, { status: 500, times: 1 });
  const showPlaylist = () =>
    show(<Playlist componentId="list" sessionId="1" playlistInfo={{ id: 7, type: 'PLAYLIST' }} />);

  test('shows a video that it lists twice in both places', async () => {
    await respond(page([1, 2, 1]));
    await showPlaylist();
    expect(screen.getAllByText('Video 1')).toHaveLength(2);
  });

  test('pages past half of the scrollable range, and on at once behind a page without videos', async () => {
    const track = jest.spyOn(Analytics, 'track');
    await respond(page([1, 2], true));
    await showPlaylist();
    await respond(page([], true));
    await respond(page([3]));

    await scrollTo(550);
    expect(await backend.requestsTo(path)).toHaveLength(1);
    await scrollTo(551);
    expect(screen.getByText('Video 3')).toBeOnTheScreen();
    await scrollTo(2100, 3000);

    expect((await backend.requestsTo(path)).map(({ query }) => query.lastSeen)).toEqual([
      undefined,
      'after 2',
      'after undefined',
    ]);
    expect(track.mock.calls.filter(([name]) => name === 'playlist.more')).toEqual(
      Array(2).fill(['playlist.more', { id: 7, title: 'Walks', page: 1 }]),
    );
  });

  test('keeps its further pages after a reconnection, but starts with the first one when it opens', async () => {
    await respond(page([1, 2], true));
    await showPlaylist();
    await respond(page([3]));
    await scrollTo(551);

    await respond(page([1, 2], true));
    for (const isOffline of [true, false]) act(() => getStore().dispatch(setOffline(isOffline)));
    await settle();
    expect(await backend.requestsTo(path)).toHaveLength(3);
    expect(screen.getByText('Video 3')).toBeOnTheScreen();

    screen.unmount();
    await respond(page([1, 2], true));
    await showPlaylist();
    expect(screen.getByText('Video 2')).toBeOnTheScreen();
    expect(screen.queryByText('Video 3')).toBeNull();
  });

  test('keeps its videos after a failed next page, and repeats the request on Retry only', async () => {
    await respond(page([1, 2], true));
    await showPlaylist();
    await fail();
    await scrollTo(600);
    await scrollTo(700, 2130);
    expect(await backend.requestsTo(path)).toHaveLength(2);
    expect(screen.getByText('Video 2')).toBeOnTheScreen();

    await respond(page([3], true));
    await press('Retry');
    expect(screen.getByText('Video 3')).toBeOnTheScreen();
    expect(screen.queryByText('Retry')).toBeNull();
  });

  test('pages while its videos leave nothing to scroll, until a page fails', async () => {
    async function resizeContent(height: number) {
      fireEvent(screen.getByTestId(TestIDs.SCROLLABLE_LIST), 'contentSizeChange', 360, height);
      await settle();
    }
    await respond(page([1, 2], true));
    await showPlaylist();
    fireEvent(screen.getByTestId(TestIDs.SCROLLABLE_LIST), 'layout', {
      nativeEvent: { layout: { width: 360, height: 900 } },
    });
    await resizeContent(901);
    expect(await backend.requestsTo(path)).toHaveLength(1);

    await respond(page([3], true));
    await resizeContent(600);
    expect(screen.getByText('Video 3')).toBeOnTheScreen();
    await fail();
    await resizeContent(700);
    await resizeContent(780);
    expect(await backend.requestsTo(path)).toHaveLength(3);
  });

  test('offers a retry after a failure, and has no title when it is empty', async () => {
    await fail();
    await showPlaylist();
    await respond(page([]));
    await press(/retry/i);
    expect(screen.getByText('NO CONTENT AVAILABLE')).toBeOnTheScreen();
    expect(screen.queryByText('WALKS')).toBeNull();
  });
});

test.each([
  [
    'playlist',
    '/playlist',
    (id: number) => (
      <Playlist componentId="list" sessionId="1" playlistInfo={{ id, type: 'PLAYLIST' }} />
    ),
  ],
  ['season', '/season', (id: number) => <Season componentId="season" seasonId={id} />],
  [
    'watchlist',
    '/user/watchlist',
    (id: number) => <Watchlist componentId="list" watchlistExternalId={id} />,
  ],
])(
  'a %s is loading until its own response, not that of one opened before',
  async (_, path, getScreen) => {
    const { vods, ...videos } = page([1]);
    for (const [id, delayMs] of [
      [7, 50],
      [8, 400],
    ] as const) {
      const summary = { watchlistExternalId: id, ownership: 'OWNED', ownerExternalId: 'robin' };
      const body = { id, vods, episodes: vods, content: vods, ...summary, ...videos };
      await backend.override('GET', `${path}/${id}`, { body, delayMs });
    }
    const wrapper = withProviders(({ children }) => children, Provider, getStore());
    render(getScreen(7), { wrapper }).unmount();
    render(getScreen(8), { wrapper });
    await act(async () => {
      while (!(await backend.requestsTo(`${path}/7`))[0]?.status);
    });
    expect(screen.getByTestId(TestIDs.LOADER)).toBeOnTheScreen();
    await act(waitForRequests);
    expect(screen.getByText('Video 1')).toBeOnTheScreen();
  },
);

test('a season whose series fails shows its episodes without title or picker', async () => {
  const { vods: episodes, paging } = page([1]);
  const body = { id: 3, seasonNumber: 1, series: { seriesId: 9 }, episodes, paging };
  await backend.override('GET', '/season/3', { body });
  await backend.override('GET', '/series/9', { status: 500 });
  await show(<Season componentId="season" seasonId="3" />);

  expect(screen.getByText('Video 1')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen();
  expect(screen.queryByText('Season 1')).toBeNull();
  expect(await backend.requestsTo('/series/9')).toHaveLength(1);
});

test('a season whose backend repeats a page requests it once per scroll', async () => {
  const { vods: episodes, paging } = page([1], true);
  await backend.override('GET', '/season/3', { body: { id: 3, episodes, paging } });
  await show(<Season componentId="season" seasonId={3} />);
  await scrollTo(551);
  expect(await backend.requestsTo('/season/3')).toHaveLength(2);
});

test('the season picker repeats a failed next page on Retry only', async () => {
  const respond = (id: number, hasMore: boolean) => {
    const body = { id: 9, seasons: [{ id, seasonNumber: id }], paging: page([id], hasMore).paging };
    return backend.override('GET', '/series/9', { body, times: 1 });
  };
  await respond(1, true);
  getStore().dispatch(SeriesActions.fetchRequest({ seriesId: 9 }));
  await show(
    <SeasonOptions seriesId={9} seasonId={1} onChange={jest.fn()} onPressClose={jest.fn()} />,
  );
  await backend.override('GET', '/series/9', { status: 500, times: 1 });
  for (const _end of ['of the rows', 'of the footer']) {
    fireEvent(screen.getByText('Season 1'), 'endReached');
    await settle();
  }
  expect(await backend.requestsTo('/series/9')).toHaveLength(2);

  await respond(2, false);
  await press(/retry/i);
  expect(screen.getByText('Season 2')).toBeOnTheScreen();
});

describe('the watchlists screen', () => {
  const path = '/user/watchlist';

  test('deletes after a confirmation, and keeps the card when that fails', async () => {
    await show(<WatchlistCollection componentId="lists" />);
    async function remove() {
      await press('Remove With Ada');
      act(() => alert.press('Remove'));
      await settle();
    }
    const { ownerExternalId } = getStore().getState().watchlist.data[32] ?? {};
    const owner = encodeURIComponent(String(ownerExternalId));
    await backend.override('DELETE', `${path}/${owner}/32`, { status: 500, times: 1 });

    await remove();
    alert.press('OK');
    expect(screen.getByText('With Ada')).toBeOnTheScreen();
    await remove();
    expect(screen.queryByText('With Ada')).toBeNull();
    expect(alert.shown).toEqual([]);
  });

  test('tells a failure from having no watchlists, and a reconnection opens no sheet', async () => {
    await backend.override('GET', path, { status: 500, times: 1 });
    await show(<WatchlistCollection componentId="lists" />);
    await backend.override('GET', path, { body: { watchlists: [], pagingInfo: page([]).paging } });
    await press(/retry/i);
    expect(screen.getByText('NO WATCHLISTS')).toBeOnTheScreen();

    const showOverlay = jest.spyOn(navigation, 'showOverlay');
    act(() => backendReconnected.send());
    expect(showOverlay).not.toHaveBeenCalled();
  });
});

test.each([
  [409, ['watchlistNameTaken'], 'You already have a watchlist with this name.'],
  [409, ['No label has this key'], 'This video already exists in this watchlist.'],
  [400, [], 'Sorry, something went wrong.'],
])('adding a video that fails with %i %j keeps the choice', async (status, messages, text) => {
  await show(<ActionSheetWatchlist action="add" contentId={1001} onPressClose={jest.fn()} />);
  await backend.override('POST', '/user/watchlist/33/vods', { status, body: { messages } });
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  await press('With Ada', 'radio');
  await press('One day', 'radio');
  await press('Done');

  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('One day');
});

test('a new watchlist does not open with the error of an earlier request', async () => {
  const error = { status: 500 };
  act(() => void getStore().dispatch(WatchlistActions.errorRequest(error)));
  await show(<ActionSheetWatchlist action="create" onPressClose={jest.fn()} />);
  expect(screen.queryByRole('alert')).toBeNull();
  act(() => void getStore().dispatch(WatchlistActions.errorRequest({ ...error })));
  expect(screen.getByRole('alert')).toBeOnTheScreen();
});

test('the sheet still pages after a failed add, and repeats a failed page on Retry only', async () => {
  const path = '/user/watchlist';
  const respond = (watchlistExternalId: number, name: string, hasMore: boolean) => {
    const watchlists = [
      { watchlistExternalId, name, ownership: 'OWNED', ownerExternalId: 'robin', thumbnails: [] },
    ];
    const body = { watchlists, pagingInfo: page([watchlistExternalId], hasMore).paging };
    return backend.override('GET', path, { body, times: 1 });
  };
  await respond(1, 'First page', true);
  await show(<ActionSheetWatchlist action="add" contentId={1001} onPressClose={jest.fn()} />);
  await backend.override('POST', `${path}/1/vods`, { status: 409 });
  await press('First page', 'radio');
  await press('Done');

  await backend.override('GET', path, { status: 500, times: 1 });
  for (const _end of ['of the rows', 'of the footer']) {
    fireEvent(screen.getByText('First page'), 'endReached');
    await settle();
  }
  expect(await backend.requestsTo(path)).toHaveLength(2);

  await respond(2, 'Second page', false);
  await press('Retry');
  expect(screen.getByText('Second page')).toBeOnTheScreen();
});
