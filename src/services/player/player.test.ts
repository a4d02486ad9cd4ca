import {
  getIMAConfig,
  isIMAStream,
  normalizeString,
  sanitiseAdTagParams,
  sanitizeAdTagParameters,
} from './ads';
import { getAnnotations, vttToJson } from './vtt';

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
  const fetch = async (url: string) => ({ text: async () => files[url] ?? 'Not found' });
  const urls = { chaptersUrl: 'chapters', thumbnailsUrl: 'thumbnails' };
  const cues = await getAnnotations(urls, fetch);
  expect(cues.map(cue => cue.thumbnailUrl)).toEqual(['b.jpg#xywh=0', null]);

  const broken = { ...urls, thumbnailsUrl: 'missing' };
  await expect(getAnnotations(broken, fetch)).rejects.toEqual({ error: 'invalid vtt string' });
  expect(await getAnnotations({ ...broken, errorHandler: () => [] }, fetch)).toEqual([]);
});

test.each([
  [
    '/ondemand/hls/content/12/vid/ab/master.m3u8?auth-token=t%7E1%3D%3D',
    { contentSourceId: '12', videoId: 'ab', authToken: 't~1==' },
  ],
  ['/ondemand/hls/content/12/vid/ab/master.m3u8', {}],
  ['/linear/hls/event/KEY/master.m3u8', { assetKey: 'KEY' }],
])('the stream ids in %s', (path, ids) => {
  expect(isIMAStream(`https://dai.google.com${path}`)).toBe(true);
  expect(getIMAConfig(`https://dai.google.com${path}`)).toEqual(ids);
});

test.each([
  [undefined, 'cremebrulee'],
  [{ removeNonEnglishChars: false }, 'creme brulee 2'],
  [{ removeNonEnglishChars: false, removeEmptyChars: true, toLowerCase: false }, 'CremeBrulee2'],
])('a string normalised with %j', (options, expected) => {
  expect(normalizeString('Crème Brûlée 2', options)).toBe(expected);
});

test('the two parameter cleaners differ in the ad unit and in nested objects', () => {
  const parameters = { iu: '/1//A b?', cust_params: { row: 'A b' }, other: { row: 'A b' }, n: 1 };
  const cleaned = { ...parameters, cust_params: { row: 'ab' } };
  expect(sanitizeAdTagParameters(parameters)).toEqual({ ...cleaned, iu: '/1/ab' });
  expect(sanitiseAdTagParams(parameters)).toEqual({
    ...cleaned,
    iu: '/1//ab?',
    other: { row: 'ab' },
  });
});
