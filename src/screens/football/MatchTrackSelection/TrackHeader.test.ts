/*
 * Checks that `getTracks` picks the streams of a live or coming match, and the videos if there are
 * no streams or the match is over.
 */
import type { ContentItem } from '@/api/contentModel';
import { getTracks } from './TrackHeader';

const streams: ContentItem[] = [{ id: 1, type: 'LIVE' }];
const videos: ContentItem[] = [{ id: 2, type: 'VOD' }];

test.each([
  ['LIVE', streams, streams],
  ['PRE_MATCH', streams, streams],
  ['LIVE', [], videos],
  ['FULL_TIME', streams, videos],
] as const)('the tracks of a %s match with the streams %j', (matchStatus, items, tracks) => {
  expect(
    getTracks({ matchStatus, events: { items: [...items] }, vods: { items: videos } }),
  ).toEqual(tracks);
});
