import { formatRatio } from './formats';

test.each([
  [0.5005, '50.1%'],
  ['0.5', '50%'],
  [undefined, '-'],
])('the ratio %p reads %s', (ratio, text) => {
  expect(formatRatio(ratio)).toBe(text);
});
