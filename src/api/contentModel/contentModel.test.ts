/*
 * Pins down the rules by which items and rows are classified: playback state, playback kind,
 * upcoming events, live channels and the look of a section's first row. The tests call pure
 * functions with small literal objects and need no setup. Only the test of upcoming events depends
 * on the clock.
 */
import {
  type ContentItem,
  getBucketsInfo,
  getContentType,
  getIsUpcomingEvent,
  getVideoPlaybackState,
  isBucketPoster,
  isContentEPGLive,
  isFirstBucketSpecial,
  isPlaylistImageTypeNone,
  type RowTypeData,
} from '.';

// Progress of 0 with a duration of 0 stays plain `vod`, because missing progress is tested before
// progress is compared with duration. Otherwise 0 === 0 would read as ended.
test.each<[string, Partial<ContentItem>]>([
  ['vod', { type: 'VOD', duration: 0, watchProgress: 0 }],
  ['vod', { type: 'PLAYLIST' }],
  ['vod_started', { type: 'VOD_VIDEO', duration: 60, watchProgress: 7 }],
  ['vod_ended', { type: 'VOD', duration: 60, watchProgress: 60 }],
  ['live_started', { type: 'LIVE', live: true }],
  ['live_upcoming', { type: 'LIVE_EVENT' }],
])('playback is %s for %j', (state, fields) => {
  // The defaults come first, so a row's own `type` replaces VOD.
  expect(getVideoPlaybackState({ id: 1, type: 'VOD', ...fields })).toBe(state);
});

test.each([
  ['VOD_VIDEO', 'VOD'],
  ['LIVE_EVENT', 'LIVE'],
  ['VOD_PLAYLIST', 'PLAYLIST'],
  ['UPCOMING', null],
  ['EPG', null],
])('%s plays as %s', (type, kind) => expect(getContentType(type)).toBe(kind));

test('an event is upcoming until its start has passed', () => {
  // A whole minute of distance keeps the results stable, since the function reads the clock again
  // after this call.
  const inMinutes = (minutes: number) => Date.now() + minutes * 60_000;
  expect(getIsUpcomingEvent('LIVE_EVENT', false, inMinutes(1))).toBe(true);
  expect(getIsUpcomingEvent('LIVE_EVENT', false, inMinutes(-1))).toBe(false);
  // An event already on air is not upcoming, even with a start still ahead.
  expect(getIsUpcomingEvent('LIVE_EVENT', true, inMinutes(1))).toBe(false);
  expect(getIsUpcomingEvent('VOD', false, inMinutes(1))).toBe(false);
});

test('only a live event with a channel id is a live channel', () => {
  const programmingInfo = { channelId: 12 };
  expect(isContentEPGLive({ id: 1, type: 'LIVE', programmingInfo })).toBe(true);
  expect(isContentEPGLive({ id: 1, type: 'LIVE', programmingInfo: {} })).toBe(false);
  // A channel of the guide itself is not a live event, although it carries the same programming
  // info.
  expect(isContentEPGLive({ id: 1, type: 'EPG', programmingInfo })).toBe(false);
});

test('a row shows posters when either setting requests them', () => {
  const rowTypeData: RowTypeData = { playlistImageType: 'TITLE', displayPosters: true };
  expect(isBucketPoster({ rowTypeData })).toBe(true);
  // `displayPosters` does not alter the image type, which remains TITLE.
  expect(isPlaylistImageTypeNone({ rowTypeData })).toBe(false);
  expect(isPlaylistImageTypeNone({})).toBe(true);
});

test('rows without items do not count as rendered', () => {
  const featured: RowTypeData = { rowType: 'FEATURED' };
  const empty = { contentList: [], rowTypeData: featured };
  const plain = { contentList: [1, 2] };
  // The empty first row is counted in the total but moves the first rendered index to 1.
  expect(getBucketsInfo([empty, plain, plain])).toEqual({
    totalBuckets: 3,
    renderedBuckets: 2,
    firstBucketIndex: 1,
  });
  expect(getBucketsInfo([empty]).firstBucketIndex).toBeNull();
  // The FEATURED row has no items, so the plain row after it decides the result.
  expect(isFirstBucketSpecial([empty, plain])).toBe(false);
  expect(isFirstBucketSpecial([{ ...plain, rowTypeData: featured }])).toBe(true);
  expect(isFirstBucketSpecial([])).toBe(false);
});
