/*
 * Checks how raw buckets, channels and items are reshaped for the store and for cards. Most cases
 * call a transformer with a small literal and compare the result. The schedule test also needs a
 * state, because bucket lists there hold content keys, and a fixed clock, because labels depend on
 * the current week.
 */
import type { ContentItem, OriginalBucketType, RawBucket } from '@/api/contentModel';
import { initialState } from '@/store/slices';
import { ContentTransformers } from './transformers';
import { getTvDayRows } from './unused';

/**
 * Supplies the required fields, so each case states only those that matter to it.
 */
const bucket = (fields: Partial<RawBucket>): RawBucket => ({
  type: 'VOD_VIDEO',
  contentList: [],
  ...fields,
});

// The rows show the precedence: `bucketId` wins over `exid`, and type with name is used when both
// are missing. Numbers become strings.
test.each<[string, Partial<RawBucket>]>([
  ['UPCOMING.Now', { type: 'UPCOMING', name: 'Now' }],
  ['77', { exid: 77 }],
  ['5', { bucketId: 5, exid: 77 }],
])('%s is the key of the bucket %j', (key, fields) => {
  expect(ContentTransformers.normalizeData([bucket(fields)]).buckets.allIds).toEqual([key]);
});

// VOD_PLAYLIST is both a result and an input: PLAYLISTS becomes VOD_PLAYLIST, which would become
// VOD if converted again. So a type may be converted only once.
test.each<[OriginalBucketType, string]>([
  ['PLAYLISTS', 'VOD_PLAYLIST'],
  ['UPCOMING', 'LIVE'],
  ['VOD_PLAYLIST', 'VOD'],
  ['SEASONS', 'SEASONS'],
  ['AD_SOURCE', 'AD_SOURCE'],
])('a bucket of type %s is stored as %s', (raw, stored) => {
  expect(ContentTransformers.transformBucketType(raw)).toBe(stored);
});

test('of two buckets with the same key the second wins', () => {
  const buckets = ['One', 'Two'].map(name => bucket({ exid: 'a', name }));
  const normalized = ContentTransformers.normalizeData(buckets).buckets;
  // `allIds` has one entry for each received bucket, so the key repeats, while `byId` can hold
  // only one bucket for it.
  expect(normalized.allIds).toEqual(['a', 'a']);
  expect(normalized.byId.a?.name).toBe('Two');
});

test('a channel converts to the videos of its programmes, without duplicates', () => {
  const programme = { startDate: 0, endDate: 0, episode: 'Final', duration: 5_400_000 };
  // The second 7 is a duplicate and the third programme has no video, so only 7 and 8 remain.
  const programmes = [7, 7, undefined, 8].map((vodId, id) => ({ ...programme, id, vodId }));
  const channel = { id: '3.12', type: 'EPG', categoryId: 3, channelId: 12, name: '' } as const;
  // `toMatchObject` requires arrays of equal length, so extra videos would fail here. The duration
  // is divided by 1000: 5,400,000 becomes 5400.
  expect(ContentTransformers.transformEPGContentToVods({ ...channel, programmes })).toMatchObject([
    { id: 7, type: 'VOD', title: 'Final', duration: 5400, favourite: false },
    { id: 8 },
  ]);
});

// The last row has a poster but expects '', because a section link never shows its own.
test.each<[Partial<ContentItem>, object]>([
  [
    { type: 'VOD', posterUrl: 'a.jpg' },
    { state: 'vod', watchProgress: 0, posterUrl: 'a.jpg' },
  ],
  [
    { type: 'LIVE', live: true },
    { state: 'live_started', posterUrl: '' },
  ],
  [{ type: 'SECTION_LINK', posterUrl: 'a.jpg' }, { posterUrl: '' }],
])('the card of %j', (fields, card) => {
  const item: ContentItem = { id: 1, type: 'VOD', ...fields };
  expect(ContentTransformers.transformBucketToVideoInfo(item)).toEqual(
    expect.objectContaining({ id: 1, ...card }),
  );
});

test('a playlist card prefers videosCount, even when it is 0', () => {
  const playlist: ContentItem = { id: 1, type: 'PLAYLIST', vodCount: 9, smallCoverUrl: 'a.jpg' };
  const { transformBucketToPlaylistInfo } = ContentTransformers;
  expect(transformBucketToPlaylistInfo(playlist)).toMatchObject({ count: 9, coverUrl: 'a.jpg' });
  // A fallback with `||` instead of `??` would give 9 here.
  expect(transformBucketToPlaylistInfo({ ...playlist, videosCount: 0 }).count).toBe(0);
});

test('the first bucket of each part of a schedule gets its label', () => {
  // Months count from 0, so this is 1 May 2024, at 15:00.
  const wednesday = new Date(2024, 4, 1, 15).getTime();
  jest.spyOn(Date, 'now').mockReturnValue(wednesday);
  // Days of May 2024, in the order in which the buckets are passed. Sunday the 5th is still in the
  // week of the 1st, so weeks must start on Monday. It comes before `today` and takes the label
  // for this week.
  const days = {
    sunday: 5,
    today: 1,
    'next monday': 6,
    'monday in two weeks': 13,
    'last monday': -2,
  };
  const events = Object.values(days).map(
    (day): ContentItem => ({ id: day, type: 'LIVE', startDate: new Date(2024, 4, day).getTime() }),
  );
  // Stores the events under keys such as 'LIVE.5', the same strings that the buckets list below.
  const contents = ContentTransformers.normalizeContentList(events).entities;
  const state = { ...initialState, content: { ...initialState.content, contents } };
  const buckets = Object.entries(days).map(([bucketId, day]) => ({
    bucketId,
    contentList: [`LIVE.${day}`],
  }));
  // The empty bucket comes first to show that it is skipped without using up a label.
  const subSections = ContentTransformers.getScheduleSubSections(state, [
    { bucketId: 'empty', contentList: [] },
    ...buckets,
  ]);
  expect(subSections).toEqual({
    sunday: { label: 'liveThisWeek' },
    'next monday': { label: 'nextWeek' },
    'monday in two weeks': { label: 'later' },
  });
  jest.restoreAllMocks();
});

test('a schedule bucket is titled with the first start date, in the given language', () => {
  const undated: ContentItem = { id: 1, type: 'VOD' };
  const event: ContentItem = { id: 2, type: 'LIVE', startDate: new Date(2024, 4, 1).getTime() };
  const { getScheduleBucketTitle } = ContentTransformers;
  // The undated item comes first and must be passed over.
  expect(getScheduleBucketTitle('en_GB', [undated, event])).toBe('Wednesday 1st May');
  expect(getScheduleBucketTitle('en_GB', [undated])).toBe('');
});

test('the rows of a day hold one video less than the row size', () => {
  const videos = Array.from({ length: 7 }, (_, id): ContentItem => ({ id, type: 'VOD' }));
  // With a row size of 4 a row holds 3 videos, so 7 videos fill rows of 3, 3 and 1.
  const [day] = getTvDayRows([{ timestamp: 0, videos }], 4);
  expect(day?.videos.map(row => row.length)).toEqual([3, 3, 1]);
});
