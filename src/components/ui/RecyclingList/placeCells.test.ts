/*
 * Checks cell placement for seven items in two lines, with each cell written as item, slot, column
 * and line.
 */
import { placeCells } from './placeCells';

const items = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];
const placed = (first: number, renderedCount: number) =>
  placeCells(items, { lines: 2, first, renderedCount }).map(
    ({ item, slot, column, line }) => `${item}${slot}: ${column}.${line}`,
  );

test('two lines are filled column by column, and slots are reused as the list scrolls', () => {
  expect(placed(0, 2)).toEqual(['a0: 0.0', 'b1: 0.1', 'c2: 1.0', 'd3: 1.1']);
  expect(placed(1, 2)).toEqual(['c2: 1.0', 'd3: 1.1', 'e0: 2.0', 'f1: 2.1']);
  // Item g has index 6, so its slot is 6 % 4 = 2.
  expect(placed(2, 2)).toEqual(['e0: 2.0', 'f1: 2.1', 'g2: 3.0']);
});
