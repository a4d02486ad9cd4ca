/*
 * Checks the height, result, status and image helpers, mostly at their edges: missing input,
 * unknown names and repeated images.
 */
import { getFighterImage } from './fighterImage';
import { getHeightInFeet } from './fighterMeasures';
import { getFightResult, mapFightStatus } from './fightLabels';

test.each([
  [undefined, '-'],
  [0, `0' 0"`],
  [71, `5' 11"`],
  [72, `6' 0"`],
  [71.96, `5' 12"`],
])('a height of %s inches reads %s', (inches, text) => {
  expect(getHeightInFeet(inches)).toBe(text);
});

// "KO" isn't a win method, so only the outcome is left; without an outcome the method is dropped
// too.
test.each([
  ['WIN', 'KO_TKO', 'win - koTko'],
  ['DRAW', undefined, 'draw'],
  ['LOSS', 'KO', 'loss'],
  [undefined, 'DQ', '-'],
])('the result of %s by %s is "%s"', (outcome, method, result) => {
  expect(getFightResult(outcome, method)).toBe(result);
});

// "constructor" is a property that every plain object inherits, so it shows that only a table's
// own keys count.
test('an unknown status has no label', () => {
  expect(['ROUND_PAUSE', 'ROUND_PAUSE_GENERIC', 'constructor'].map(mapFightStatus)).toEqual([
    'fightRoundPauseGeneric',
    undefined,
    undefined,
  ]);
});

test('the first image of a type is used', () => {
  const gallery = ['a', 'b'].map(imgUrl => ({ mediaType: 'PROFILE_PHOTO', imgUrl }));
  expect(getFighterImage(gallery, 'PROFILE_PHOTO')).toBe('a');
  expect(getFighterImage(gallery, 'RED_CORNER')).toBe('');
});
