/*
 * Checks the texts that the formatters produce for moments, durations, time zones, currencies and
 * grouped numbers. Most cases are tables of input and expected text, so a new locale or currency
 * usually needs just another row. The time zone tests replace device functions with mocks and
 * restore them at the end.
 */
import { dates } from '../../platform/dates';
import {
  formatWithCurrency,
  getDate,
  getDateFormat,
  getDateTime,
  getDateTimeLong,
  getDuration,
  getTime,
  getTimezoneOffset,
  getTimezoneOffsetInMs,
  groupNumberByThousands,
} from '.';

/**
 * Months count from zero, so this is 1 May 2024, 15:05 UTC.
 */
const AFTERNOON = Date.UTC(2024, 4, 1, 15, 5);
const ONE_HOUR = 3_600_000;

// The last row shows that the language must match exactly: "en-us" does not get the layout of
// "en_US" but the day-first, 24-hour one.
test.each([
  ['en_US', '05/01/2024', '3:05 PM', '3:05 PM, 05/01/24'],
  ['es_US', '05/01/2024', '3:05 PM', '3:05 PM, 05/01/24'],
  ['ru_RU', '01.05.2024', '15:05', '15:05, 01.05.24'],
  ['de_DE', '01/05/2024', '15:05', '15:05, 01/05/24'],
  ['en-us', '01/05/2024', '15:05', '15:05, 01/05/24'],
])('a moment in %s', (language, date, time, dateTime) => {
  expect(getDate(AFTERNOON, language)).toBe(date);
  expect(getTime(AFTERNOON, language)).toBe(time);
  expect(getDateTime(AFTERNOON, language)).toBe(dateTime);
});

test('Japanese dates are those of the locale', () => {
  expect(getDateFormat('ja_JP')).toEqual({
    formatDateTime: 'llll',
    formatDate: 'LL',
    formatTime: 'LT',
  });
});

// The offset is subtracted: 16 hours before 15:05 on 1 May is 23:05 on 30 April, so the date
// changes too.
test('an offset turns the clock back', () => {
  expect(getTime(AFTERNOON, 'de_DE', ONE_HOUR)).toBe('14:05');
  expect(getDateTimeLong(AFTERNOON, 'en_US', 16 * ONE_HOUR)).toContain('Tuesday, April 30, 2024');
});

// The rows around 3600 pin the point where hours appear. 90,000 seconds are 25 hours, of which the
// clock shows only the one past the full day.
test.each([
  [59, false, '00:59'],
  [3599, false, '59:59'],
  [3600, false, '01:00:00'],
  [3723, true, '01h 02m 03s'],
  [-75, true, '-01m 15s'],
  [90_000, false, '01:00:00'],
])('%d seconds (with letters: %p) last %s', (seconds, withCharacters, text) => {
  expect(getDuration(seconds, withCharacters)).toBe(text);
});

// The sign follows `Date.prototype.getTimezoneOffset`: minutes behind UTC, so zones east of it are
// negative and -330 reads "+05:30".
describe('the time zone', () => {
  test.each([
    [-60, '+01:00'],
    [300, '-05:00'],
    [-330, '+05:30'],
  ])('%d minutes behind UTC is %s', (minutes, text) => {
    expect(getTimezoneOffset(minutes)).toBe(text);
    expect(getTimezoneOffsetInMs(minutes)).toBe(minutes * 60_000);
  });

  test("has the device's name, or its offset when the device knows no name", () => {
    const timezone = jest.spyOn(dates, 'timezone').mockReturnValue('Europe/Madrid');
    expect(getTimezoneOffset()).toBe('Europe/Madrid');

    // Puts the device two hours ahead of UTC. An empty zone name and a thrown error must both lead
    // to this offset.
    jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-120);
    timezone.mockReturnValue('');
    expect(getTimezoneOffset()).toBe('+02:00');
    timezone.mockImplementation(() => {
      throw new RangeError();
    });
    expect(getTimezoneOffset()).toBe('+02:00');
    jest.restoreAllMocks();
  });
});

// The minus sign goes before the symbol, and an unknown code is itself put after the amount.
// "constructor" is a name that plain objects inherit, so it checks that the currency lookup does
// not mistake an inherited property for a currency.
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
