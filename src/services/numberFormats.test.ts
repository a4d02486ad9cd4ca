/*
 * Checks sign and symbol placement, unknown codes, unparsable amounts and digit grouping.
 */
import { formatWithCurrency, groupNumberByThousands } from './numberFormats';

// The 'constructor' row guards against finding a member that plain objects inherit.
test.each([
  ['12.50', 'EUR', '€12.50'],
  ['-3', 'GBP', '-£3'],
  ['-3', 'SEK', '-3kr'],
  ['7', 'XYZ', '7XYZ'],
  ['7', 'constructor', '7constructor'],
  ['free', 'EUR', '€NaN'],
])('%s %s reads %s', (amount, code, text) => {
  expect(formatWithCurrency(amount, code)).toBe(text);
});

test.each([
  [999, '999'],
  [1_234_567, '1,234,567'],
])('%d is grouped as %s', (number, text) => {
  expect(groupNumberByThousands(number)).toBe(text);
});
