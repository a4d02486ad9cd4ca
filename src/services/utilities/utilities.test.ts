/*
 * Tests the string, object, range and style helpers with one table of results and expected values,
 * plus a random check of `generateId`.
 */
import {
  capitalizeFirstLetters,
  convertAlignmentToFlex,
  convertToPascalCase,
  generateId,
  getOrdinal,
  getRemainingTime,
  parseUrlParams,
  range,
  sanitizeObject,
  setDeviceStyle,
  slugify,
  toTitleCase,
} from '.';

const plain = { flex: 1 };

// The results are computed while the table is built, before the tests run. In `slugify('Rock &
// Roll')` hyphens are collapsed before "&" is removed, so 'rock-&-roll' ends as 'rock--roll'.
test.each<[unknown, unknown]>([
  [toTitleCase('hELLO wORLD'), 'Hello World'],
  [convertToPascalCase('hELLO wORLD'), 'Hello world'],
  [capitalizeFirstLetters('hELLO wORLD'), 'HELLO WORLD'],
  [slugify('Rock & Roll'), 'rock--roll'],
  [slugify('!'), null],
  [
    [1, 2, 3, 4, 11, 12, 13, 21, 22, 101, 111, 112].map(getOrdinal).join(' '),
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 101st 111th 112th',
  ],
  [getRemainingTime('4:10', 5), '00:50'],
  [getRemainingTime('5:10', 5), '00:00'],
  [getRemainingTime('KO', 5), 'KO'],
  [parseUrlParams('page?a=1&b=x=y'), { a: '1', b: 'x' }],
  [parseUrlParams('page'), undefined],
  [
    sanitizeObject({ a: '', b: 'b', c: [], d: [0], e: {}, f: null, g: { h: 0 } }),
    { b: 'b', d: [0], g: { h: 0 } },
  ],
  [range(2, 5), [2, 3, 4]],
  [convertAlignmentToFlex('RIGHT'), 'flex-end'],
  [convertAlignmentToFlex('toString'), undefined],
  [setDeviceStyle<object>({ mobile: plain, tablet: {} }), plain],
  [setDeviceStyle({ tablet: plain }), {}],
])('case %#: %p', (result, expected) => expect(result).toEqual(expected));

test('an id has at most the requested number of digits', () => {
  // With evenly spread digits, 500 draws are practically sure to include each of the ten, so the
  // exact comparison should not fail by chance.
  const ids = range(0, 500).map(() => generateId(1));
  expect(new Set(ids)).toEqual(new Set(range(0, 10)));
});
