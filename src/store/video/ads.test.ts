/*
 * Covers how stream ids are read from a URL, how text is normalised and how the two cleaners of ad
 * parameters differ.
 */
import {
  getIMAConfig,
  isIMAStream,
  normalizeString,
  sanitiseAdTagParams,
  sanitizeAdTagParameters,
} from './ads';

// The second URL is an on-demand one without a token, which gives no ids at all, although two of
// them are in its path.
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

// With no options the space and the digit go too, because everything outside a to z is removed.
test.each([
  [undefined, 'cremebrulee'],
  [{ removeNonEnglishChars: false }, 'creme brulee 2'],
  [{ removeNonEnglishChars: false, removeEmptyChars: true, toLowerCase: false }, 'CremeBrulee2'],
])('a string normalised with %j', (options, expected) => {
  expect(normalizeString('Crème Brûlée 2', options)).toBe(expected);
});

test('the two parameter cleaners differ in the ad unit and in nested objects', () => {
  // The number n passes through both cleaners unchanged.
  const parameters = { iu: '/1//A b?', cust_params: { row: 'A b' }, other: { row: 'A b' }, n: 1 };
  const cleaned = { ...parameters, cust_params: { row: 'ab' } };
  expect(sanitizeAdTagParameters(parameters)).toEqual({ ...cleaned, iu: '/1/ab' });
  expect(sanitiseAdTagParams(parameters)).toEqual({
    ...cleaned,
    iu: '/1//ab?',
    other: { row: 'ab' },
  });
});
