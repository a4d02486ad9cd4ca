import { Analytics } from '@/services/analytics';
import '@/testing/measuredLists';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ContentBucket, ContentItem, EPGChannelItem } from '@/api/contentModel';
import { NavigationState } from '@/navigation';
import { appState } from '@/platform/appState/index.scripted';
import { navigation } from '@/platform/navigation';
import { upcomingWidget } from '@/platform/upcomingWidget/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { SectionWithBuckets } from '.';
import { useBucketJump } from './useBucketJump';
import { useCategoryJump } from './useCategoryJump';
import { useWidgetFeed } from './useWidgetFeed';

const fetchNext = jest.fn();
let scrollOffset = 0;
const list = {
  getScrollOffset: () => scrollOffset,
  scrollToIndex: jest.fn(),
  scrollToOffset: jest.fn(),
  onRefresh: jest.fn(),
};
const listRef = { current: list };

beforeEach(() => jest.clearAllMocks());

const row = (exid: string, contentList: ContentItem[] = []): ContentBucket => ({
  bucketId: exid,
  exid,
  type: 'VOD',
  contentList,
});
const shortcuts = Array.from({ length: 20 }, (_, index) => ({ exid: `row-${index}`, name: '' }));

describe('a shortcut to a row', () => {
  const loaded = (count: number) => shortcuts.slice(0, count).map(({ exid }) => row(exid));
  const openPage = (buckets: ContentBucket[]) =>
    renderHook(
      (props: { buckets: ContentBucket[]; isFetchingNext?: boolean }) =>
        useBucketJump({ ...page, ...props }),
      { initialProps: { buckets } },
    );
  const page = { componentId: 'home', shortcuts, fetchNext, listRef };

  test('scrolls to it', () => {
    openPage(loaded(10)).result.current('row-4', 4);
    expect(list.scrollToIndex).toHaveBeenCalledWith(expect.objectContaining({ index: 4 }));
    expect(fetchNext).not.toHaveBeenCalled();
  });

  test('fetches it once when it is missing, and scrolls once it has loaded', () => {
    const { result, rerender } = openPage(loaded(10));
    rerender({ buckets: loaded(10), isFetchingNext: true });
    result.current('row-11', 11);
    expect(fetchNext).not.toHaveBeenCalled();
    rerender({ buckets: loaded(11) });
    expect(fetchNext.mock.calls).toEqual([[{ lastSeen: 'row-9', rpp: 20 }]]);
    rerender({ buckets: loaded(11), isFetchingNext: true });
    expect(list.scrollToIndex).not.toHaveBeenCalled();
    rerender({ buckets: loaded(12) });
    rerender({ buckets: loaded(13) });
    expect(list.scrollToIndex).toHaveBeenCalledTimes(1);
    expect(fetchNext).toHaveBeenCalledTimes(1);
  });

  test('is forgotten when the request fails, the user scrolls or another screen opens', async () => {
    registerScreens(Provider, getStore());
    await navigation.setRoot({
      stack: { children: [{ component: { id: 'home', name: 'home' } }] },
    });
    const { result, rerender } = openPage(loaded(10));
    const interrupts = [
      () => rerender({ buckets: loaded(10) }),
      () => (scrollOffset += 50),
      () => navigation.push('home', { component: { id: 'section', name: 'home' } }),
    ];
    for (const interrupt of interrupts) {
      result.current('row-11', 11);
      rerender({ buckets: loaded(10), isFetchingNext: true });
      await interrupt();
      rerender({ buckets: loaded(12) });
      rerender({ buckets: loaded(10) });
    }
    expect(fetchNext).toHaveBeenCalledTimes(3);
    expect(list.scrollToIndex).not.toHaveBeenCalled();
  });

  test.each([0, 1])('does not scroll for an empty row at index %d', index => {
    openPage(loaded(10).slice(2)).result.current(`row-${index}`, index);
    expect(fetchNext).not.toHaveBeenCalled();
    expect(list.scrollToIndex).not.toHaveBeenCalled();
  });
});

describe('a shortcut to a category of the guide', () => {
  const channel = (categoryId: number, index: number): EPGChannelItem => ({
    id: `${categoryId}.${index}`,
    type: 'EPG',
    categoryId,
    channelId: index,
    name: '',
    programmes: [],
  });
  const guide = (categoryIds: number[], moreDataAvailable: boolean): ContentBucket => ({
    ...row('guide', categoryIds.map(channel)),
    type: 'EPG',
    categories: [1, 2, 3, 4].map(categoryId => ({ categoryId, title: `${categoryId}` })),
    paging: { lastSeen: 'here', moreDataAvailable },
  });
  const openPage = (bucket: ContentBucket) =>
    renderHook((props: { bucket: ContentBucket }) => useCategoryJump({ ...props, ...page }), {
      initialProps: { bucket },
    });
  const page = { fetchNext, listRef };

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['the first one', [1, 1, 2, 3], true, 1, 15],
    ['one that is fully loaded', [1, 1, 2, 3], true, 2, 40 + 2 * 60 + 15],
    ['one after a category without channels', [1, 3, 3, 4], true, 3, 40 + 60 + 15],
    ['the last one, when there are no more pages', [1, 2, 3, 4], false, 4, 3 * 40 + 3 * 60 + 15],
    ['none when it has no channels', [1, 2, 4], false, 3, undefined],
  ])('scrolls to %s', (_, categoryIds, hasMore, categoryId, offset) => {
    openPage(guide(categoryIds, hasMore)).result.current(categoryId);
    jest.runAllTimers();
    const calls = offset === undefined ? [] : [[{ offset, animated: true }]];
    expect(list.scrollToOffset.mock.calls).toEqual(calls);
    expect(fetchNext).not.toHaveBeenCalled();
  });

  test('fetches channels until the category is complete', () => {
    const { result, rerender } = openPage(guide([1, 2], true));
    result.current(2);
    // Programmes arrive first.
    rerender({ bucket: { ...guide([1, 2], true), isFetchingNext: true } });
    rerender({ bucket: guide([1, 2], true) });
    rerender({ bucket: guide([1, 2, 2], true) });
    expect(fetchNext.mock.calls).toEqual(Array(2).fill([{ bucketId: 'guide', rpp: 18 }]));
    rerender({ bucket: guide([1, 2, 2, 3], true) });
    jest.runAllTimers();
    expect(fetchNext).toHaveBeenCalledTimes(2);
    expect(list.scrollToOffset).toHaveBeenCalledWith({ offset: 40 + 60 + 15, animated: true });
  });

  test('is forgotten when the request fails', () => {
    const { result, rerender } = openPage(guide([1, 2], true));
    result.current(2);
    rerender({ bucket: { ...guide([1, 2], true), hasNextPageFailed: true } });
    rerender({ bucket: guide([1, 2, 2, 3], true) });
    jest.runAllTimers();
    expect(fetchNext).toHaveBeenCalledTimes(1);
    expect(list.scrollToOffset).not.toHaveBeenCalled();
  });

  test('is ignored while the guide loads its next page', () => {
    openPage({ ...guide([1], true), isFetchingNext: true }).result.current(1);
    expect(fetchNext).not.toHaveBeenCalled();
  });
});

test('the schedule feeds the widget once, when its first events have loaded', async () => {
  await setupApp();
  const event = { id: 7, type: 'LIVE', title: 'Final', startDate: 1000, endDate: 2000 } as const;
  const { rerender } = renderHook(useWidgetFeed, { initialProps: row('day') });
  rerender(row('day', [event]));
  rerender(row('day', [event, { ...event, id: 8 }]));
  expect(upcomingWidget.given).toEqual([
    {
      isRtl: false,
      language: 'en',
      region: 'US',
      translation: {
        translation_no_result: 'There are no scheduled events, please open the application',
        translation_title: 'Coming Up',
      },
    },
    [{ id: '7', title: 'Final', startDate: '1000', endDate: '2000', thumbnailUrl: '' }],
  ]);
});

test('a section and its rows are requested page by page', async () => {
  const app = await setupApp({ lab: { enableMiniPlayer: true } });
  const track = jest.fn();
  jest.spyOn(Analytics, 'track').mockImplementation(track);
  NavigationState.handleComponentDidAppear({ componentId: 'home', componentName: 'home' }, 'APP');
  const getPaging = (exid: string, moreDataAvailable: boolean) => ({
    lastSeen: exid,
    moreDataAvailable,
  });
  const createBucket = (exid: string, hasMore: boolean) => ({
    exid,
    name: exid,
    type: 'VOD_VIDEO',
    contentList: [{ id: exid, type: 'VOD', title: `Of ${exid}`, accessLevel: 'GRANTED' }],
    paging: getPaging(exid, hasMore),
  });
  const override = (path: string, body: object) =>
    app.backend.override('GET', path, { body, times: 1 });
  await override('/content/home', {
    buckets: [createBucket('first', true)],
    paging: getPaging('first', true),
  });
  await override('/content/home', {
    buckets: [createBucket('second', false)],
    paging: getPaging('second', false),
  });
  await override('/content/home/bucket/first', createBucket('first', false));

  const Screen = withProviders(SectionWithBuckets, Provider, getStore());
  render(<Screen section="home" componentId="home" />);
  await act(app.waitForRequests);
  await waitFor(() => screen.getByText('SECOND'));

  const display = {
    displaySectionLinkBuckets: 'SHOW',
    displayEpgBuckets: 'SHOW',
    displayEmptyBucketShortcuts: 'SHOW',
    displayGeoblocked: 'HIDE',
  };
  const section = { bpp: '10', rpp: '12', bspp: '20', ...display };
  expect((await app.backend.requests()).map(({ path, query }) => [path, query])).toEqual([
    ['/content/home', section],
    ['/content/home/bucket/first', { rpp: '12', displayGeoblocked: 'HIDE', lastSeen: 'first' }],
    ['/content/home', { ...section, lastSeen: 'first' }],
  ]);
  const event = { section: 'home', resultPerPage: 12, bucketPerPage: 10 };
  expect(track).toHaveBeenCalledWith('carousel.pagination.next', { ...event, bucketId: 'first' });
  expect(track).toHaveBeenLastCalledWith('carousel.pagination.next', event);

  await act(async () => fireEvent.press(screen.getByRole('button', { name: /Of second/ })));
  expect(app.state.video.currentVideo).toMatchObject({
    id: 'second',
    adConfig: { iuLevelFour: 'home', row: 'second' },
    relatedVideoPayload: { type: 'BUCKET', id: 'second' },
  });
});

test('a section is refreshed after a long time in the background', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/content/home', { body: { buckets: [] } });
  const Screen = withProviders(SectionWithBuckets, Provider, getStore());
  render(<Screen section="home" componentId="home" />);
  await act(app.waitForRequests);

  const now = Date.now();
  await act(async () => appState.change('background'));
  jest.spyOn(Date, 'now').mockReturnValue(now + 31 * 60_000);
  await act(async () => appState.change('active'));
  await act(app.waitForRequests);
  expect((await app.backend.requests()).map(({ path }) => path)).toEqual([
    '/content/home',
    '/content/home',
  ]);
});
