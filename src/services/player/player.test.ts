/*
 * Checks how cues are parsed and how chapters are paired with thumbnails, using an in-memory
 * fetch.
 */
import { getAnnotations, vttToJson } from './vtt';

// Fractions are dropped, so 01:05.500 is 65,000. A lone field counts as hours: 5 × 3,600,000 is
// 18,000,000.
test.each([
  ['01:05.500 --> 01:10.000\nA\nB', [{ start: 65_000, end: 70_000, part: ['A', 'B'] }]],
  [
    'id\n01:00:00.000 --> 01:00:10.000 align:start\nA\n\nNOTE',
    [{ start: 3_600_000, end: 3_610_000, part: ['A'] }],
  ],
  ['5.000 -->', [{ start: 18_000_000, end: Number.NaN, part: [] }]],
  ['', []],
])('the cues of %j', async (body, cues) => {
  expect(await vttToJson(`WEBVTT title\n\n${body}`)).toEqual(cues);
});

test('a chapter gets the thumbnail that starts with it, and both files must be WebVTT', async () => {
  const files: Record<string, string> = {
    chapters: 'WEBVTT\n\n00:12.000 --> 00:20.000\nOne\n\n00:20.000 --> 00:30.000\nTwo',
    thumbnails: 'WEBVTT\n\n00:10.000 --> 00:12.000\na.jpg\n\n00:12.900 --> 00:30.000\nb.jpg#xywh=0',
  };
  // An unknown URL yields text without the WebVTT header, which makes parsing reject.
  const fetch = async (url: string) => ({ text: async () => files[url] ?? 'Not found' });
  const urls = { chaptersUrl: 'chapters', thumbnailsUrl: 'thumbnails' };
  const cues = await getAnnotations(urls, fetch);
  // 12.000 and 12.900 both become 12,000 and match. No thumbnail starts at 20 seconds, hence null.
  expect(cues.map(cue => cue.thumbnailUrl)).toEqual(['b.jpg#xywh=0', null]);

  const broken = { ...urls, thumbnailsUrl: 'missing' };
  await expect(getAnnotations(broken, fetch)).rejects.toEqual({ error: 'invalid vtt string' });
  expect(await getAnnotations({ ...broken, errorHandler: () => [] }, fetch)).toEqual([]);
});
