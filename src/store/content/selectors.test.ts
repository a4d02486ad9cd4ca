import { LiveEventActions } from '@/store/liveEvent/actions';
import { PopularActions } from '@/store/popular/actions';
import { SearchActions } from '@/store/search/actions';
import { initialState, type RootState, slicesReducer } from '@/store/slices';
import { TextActions } from '@/store/text/slice';
import { UpNextActions } from '@/store/upNext/actions';
import { VideoActions } from '@/store/video/actions';
import { ContentActions } from './actions';
import { ContentSelectors } from './selectors';

const video = (id: number, fields = {}) => ({ id, type: 'VOD' as const, ...fields });
const event = (id: number) => ({ id, type: 'LIVE' as const });
const paging = { lastSeen: 'end', moreDataAvailable: false };

type Action = Parameters<typeof slicesReducer>[1];
const reduce = (actions: Action[], state: RootState = initialState) =>
  actions.reduce(slicesReducer, state);

const section = (name: string, ...lists: ReturnType<typeof video>[][]) =>
  ContentActions.fetchContentSuccess({
    section: name,
    paging,
    buckets: lists.map((contentList, index) => ({
      exid: `${name} ${index}`,
      type: 'VOD_VIDEO',
      contentList,
    })),
  });

const homeState = reduce([
  section('home', [video(1), video(2)], [video(3)]),
  section('news', [video(4)]),
]);

test.each([
  ['other slices', TextActions.fetchRequest([])],
  ['another section', section('browse', [video(9)])],
  ['an item elsewhere', ContentActions.fetchContentByIdSuccess(video(4, { title: 'New' }))],
])('the rows of a section stay the same objects when %s change', (_, action) => {
  const getRows = ContentSelectors.makeGetSectionBucketsDenormalized();
  const rows = getRows(homeState, 'home');
  expect(getRows(reduce([action], homeState), 'home')).toBe(rows);
});

test('only the row of a changed item gets a new reference', () => {
  const getRows = ContentSelectors.makeGetSectionBucketsDenormalized();
  const [first, second] = getRows(homeState, 'home');
  const action = ContentActions.fetchContentByIdSuccess(video(3, { title: 'New' }));
  const [sameFirst, newSecond] = getRows(reduce([action], homeState), 'home');
  expect(sameFirst).toBe(first);
  expect(newSecond).not.toBe(second);
  expect(newSecond?.contentList[0]?.title).toBe('New');
});

test('a guide that is the only row gets a placeholder before its first programmes', () => {
  const noon = Date.UTC(2024, 4, 1, 12);
  const programme = { startDate: new Date(noon).toISOString(), endDate: '2024-05-01T13:00:00Z' };
  const channel = (channelId: number, programmes: (typeof programme)[]) =>
    ({ type: 'EPG', categoryId: 1, channelId, name: '', programmes }) as const;
  const contentList = [channel(1, [programme]), channel(2, [])];
  const guide = { exid: 'guide', type: 'EPG', contentList } as const;
  const state = reduce([
    ContentActions.fetchContentSuccess({ section: 'epg', paging, buckets: [guide] }),
  ]);
  const getRows = ContentSelectors.makeGetSectionBucketsDenormalized();
  const [withPlaceholder] = getRows(state, 'epg', true);
  expect(withPlaceholder?.contentList).toMatchObject([
    {
      programmes: [
        { placeholder: true, startDate: noon - 5_400_000, endDate: noon },
        { startDate: noon },
      ],
    },
    { programmes: [] },
  ]);
  expect(getRows(reduce([TextActions.fetchRequest([])], state), 'epg', true)[0]).toBe(
    withPlaceholder,
  );
  expect(getRows(state, 'epg')[0]?.contentList[0]).toMatchObject({ programmes: [{ id: noon }] });
});

const popular = (events: number[], vods: number[]) =>
  PopularActions.fetchPopularSuccess({
    popularEvents: { events: events.map(event), page: 1, totalPages: 1 },
    popularVods: { vods: vods.map(id => video(id)), page: 1, totalPages: 1 },
  });
const live = (...ids: number[]) =>
  LiveEventActions.fetchSuccess({
    events: ids.map(event),
    page: 1,
    totalPages: 1,
    totalResults: ids.length,
  });

test.each([
  ['popularVods', 5, [6]],
  ['popularEvents', undefined, [7]],
  ['LIVE', 8, [9]],
  ['home 0', '1', [2]],
  ['unknown', undefined, [8, 9]],
  [undefined, undefined, [8, 9]],
  ['search', undefined, [8, 9]],
  ['home 1', 3, undefined],
])('the items of bucket %s without item %s', (bucketId, excludedId, ids) => {
  const state = reduce([popular([7], [5, 6]), live(8, 9)], homeState);
  const getContents = ContentSelectors.makeGetContentsByBucketId();
  const bucket = getContents(state, bucketId, excludedId);
  expect(bucket?.contentList.map(({ id }) => id)).toEqual(ids);
});

test('items from other slices are stored, and events start and end', () => {
  const found = { 'VOD.1': video(1), 'VOD.2': video(2) };
  const state = reduce([
    popular([7], [5]),
    live(8),
    SearchActions.fetchSearchSuccess({ query: '', results: [], data: found }),
    UpNextActions.fetchSuccess({ precedingVods: [video(3)], followingVods: [video(4)] }),
    LiveEventActions.removedEvent(7),
    LiveEventActions.addedEvent({ id: 9, title: 'Surprise' }),
    LiveEventActions.removedEvent(10),
  ]);
  const { contents } = state.content;
  expect(Object.keys(contents).sort()).toEqual([
    'LIVE.7',
    'LIVE.8',
    'LIVE.9',
    'VOD.1',
    'VOD.2',
    'VOD.3',
    'VOD.4',
    'VOD.5',
  ]);
  expect(contents['LIVE.7']?.live).toBe(false);
  expect(contents['LIVE.9']).toEqual({ id: 9, type: 'LIVE', title: 'Surprise', live: true });
});

test('an opened video does not replace the stored item', () => {
  const opened = (id: number) =>
    VideoActions.createVideoSessionSuccess({ sessionId: '1', streamInfo: {}, video: video(id) });
  const state = reduce([opened(1), opened(99)], homeState);
  expect(state.content.contents['VOD.1']).toBe(homeState.content.contents['VOD.1']);
  expect(state.content.contents['VOD.99']).toMatchObject({ id: 99 });
});

test('watched videos are grouped by day, most recent first', () => {
  const watched = (id: number, day: number, hour: number) =>
    video(id, { watchedAt: new Date(2024, 4, day, hour).toISOString() });
  const state = reduce([
    ContentActions.fetchContentSuccess({
      section: 'history',
      vods: [watched(1, 1, 12), watched(2, 2, 1), watched(3, 2, 23)],
      paging,
    }),
  ]);
  const groups = ContentSelectors.makeGetDayGroups()(state, 'history');
  expect(groups.map(({ timestamp, videos }) => [timestamp, videos.map(({ id }) => id)])).toEqual([
    [new Date(2024, 4, 2).getTime(), [3, 2]],
    [new Date(2024, 4, 1).getTime(), [1]],
  ]);
});

test('the translate distance is the mean card height', () => {
  const buckets = (['VOD_VIDEO', 'PLAYLISTS', 'LIVE'] as const).map((type, index) => ({
    exid: String(index),
    type,
    contentList: [],
  }));
  const state = reduce([ContentActions.fetchContentSuccess({ section: 'home', buckets, paging })]);
  const getDistance = ContentSelectors.makeGetTranslateYDistance();
  expect(getDistance(state, 'home', 100, 160)).toBe(120);
  expect(getDistance(state, 'news', 100, 160)).toBe(0);
});
