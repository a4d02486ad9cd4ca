/** @jest-environment node */
import { settings } from '@/config/settings';
import { brands } from './brands';

/**
 * Relative luminance as WCAG defines it, from 0 for black to 1 for white. The input must be "#"
 * and six hex digits.
 */
function luminance(colour: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map(at => Number.parseInt(colour.slice(at, at + 2), 16) / 255)
    .map(part => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}
function contrast(first: string, second: string) {
  // Sorting makes the order of the arguments irrelevant. Black and white give 1.05 / 0.05 = 21,
  // the highest ratio.
  const [dark = 0, bright = 0] = [luminance(first), luminance(second)].sort((a, b) => a - b);
  return (bright + 0.05) / (dark + 0.05);
}

test.each(Object.values(brands))(
  'the colours of $name have enough contrast',
  ({ primary, background }) => {
    expect(contrast(primary, '#FFFFFF')).toBeGreaterThan(4.5);
    expect(contrast(primary, background)).toBeGreaterThan(3);
  },
);

test('every asset that a realm document links to is served', async () => {
  const headers = { 'x-api-key': settings.api.keys.ANDROID_PHONE };
  const url = `${settings.api.url.production}/v2/realm-settings/realm/vlk.sandbox`;
  const document = await (await fetch(url, { headers })).json();
  // Settings and language entries mix links with other strings, so only values that begin with
  // "http" are fetched.
  const files = [document.settings, ...document.realmLanguages]
    .flatMap(Object.values)
    .filter(value => value.startsWith('http'));
  // Without this check, a document with no links at all would pass, since an empty list contains
  // no wrong type.
  expect(files).toContainEqual(expect.stringContaining('Cairo'));
  const types = await Promise.all(
    files.map(async file => (await fetch(file, { method: 'HEAD' })).headers.get('content-type')),
  );
  // A missing header becomes the string "null", which fails the pattern too.
  expect(types.filter(type => !/^(image\/|font\/|application\/xml)/.test(String(type)))).toEqual(
    [],
  );
});
