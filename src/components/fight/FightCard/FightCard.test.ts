/*
 * Checks that only exactly two defined ids give a pair, and that `fm` is removed only from the
 * start of an id.
 */
import { getIdsFromMatchup } from './FightCard';

test.each([
  [
    ['fm42', 77],
    ['42', 77],
  ],
  [
    ['afm1', '2'],
    ['afm1', '2'],
  ],
  [['fm42'], []],
  [[1, 2, 3], []],
  [[1, undefined], []],
])('a bout of %j compares %j', (ids, expected) => {
  const participants = ids.map(fighterId => ({ fighterId, name: '' }));
  expect(
    getIdsFromMatchup({ id: 1, title: '', details: { type: 'PARTICIPANTS', participants } }),
  ).toEqual(expected);
});
