/*
 * Checks the date, duration and time zone helpers against fixed moments and literal texts. Helpers
 * that format in the selected language read it from the store, so their tests first dispatch a
 * language through `select`, which needs the services set up beforehand. Tests that depend on the
 * current time or the device's zone replace the clock or the zone and restore them at the end.
 */
import { dates } from '@/platform/dates';
import { getStore } from '@/store';
import { LanguageActionTypes } from '@/store/language/actions';
import { setupServices } from '@/testing/setupServices';
import {
  convertArrayToDate,
  convertISOToUnix,
  convertToDay,
  convertUnixToISO,
  getBasketballMatchTime,
  getDate,
  getDateFormat,
  getDatesArray,
  getDateTime,
  getDateTimeFormatted,
  getDateTimeLong,
  getDuration,
  getEventStartDateTime,
  getScheduleTitle,
  getTimezoneOffset,
  getTimezoneOffsetInMs,
  isToday,
  ONE_DAY,
} from '.';

/**
 * Month 2 is March, as months count from 0. The moment is built in local time, so the expected
 * 18:30 holds in whatever zone the tests run.
 */
const EVENING = new Date(2021, 2, 7, 18, 30).getTime();
const select = (setLanguage: string) =>
  getStore().dispatch({ type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage });

beforeAll(setupServices);

test.each([
  ['en_US', '03/07/2021', '6:30 PM, 03/07/21', 'Sunday March 7th'],
  ['ru_RU', '07.03.2021', '18:30, 07.03.21', 'Sunday 7th March'],
  ['de_DE', '07/03/2021', '18:30, 07/03/21', 'Sunday 7th March'],
])('%s uses its regional date formats', (language, date, dateTime, title) => {
  select(language);
  expect(getDate(EVENING)).toBe(date);
  expect(convertArrayToDate(['2021', '03', 7])).toBe(date);
  expect(getDateTime(EVENING)).toBe(dateTime);
  expect(getScheduleTitle([{ startDate: EVENING }], 'Schedule')).toBe(title);
  // The day keeps the same order in each language and only the time varies: cutting "6:30 PM,
  // 03/07/21" at the comma leaves "6:30 PM".
  expect(getEventStartDateTime(EVENING)).toBe(`Sunday 7th March ${dateTime.split(',')[0]}`);
  expect(getDateTimeFormatted(EVENING)).toBe('Mar 7, 6:30PM');
});

// The region is matched in upper case, so "es_US" gets US formats but "en-us" falls back to the
// European ones.
test.each([
  ['es_US', 'MM/DD/YYYY', 'h:mm A'],
  ['ja_JP', 'LL', 'LT'],
  ['en-us', 'DD/MM/YYYY', 'HH:mm'],
])('the formats of %s are %s, %s', (language, formatDate, formatTime) => {
  expect(getDateFormat(language)).toMatchObject({ formatDate, formatTime });
});

test('converts between ISO strings and timestamps', () => {
  expect(convertISOToUnix('1970-01-01T00:00:01Z')).toBe(1000);
  expect(convertUnixToISO(1000)).toBe('1970-01-01T00:00:01.000Z');
  expect(convertToDay(EVENING)).toBe(new Date(2021, 2, 7).getTime());
});

test('a schedule without a first date keeps its name', () => {
  expect(getScheduleTitle([], 'Schedule')).toBe('Schedule');
  expect(getScheduleTitle([{}], 'Schedule')).toBe('Schedule');
});

test('the day picker lists past days, today and future days', () => {
  jest.useFakeTimers({ now: EVENING });
  select('en_GB');
  // Today counts among the days ahead: 2 + 3 gives five entries, from two days back to two days
  // on, with today at index 2.
  expect(getDatesArray(2, 3)).toEqual([
    'FRI, 5TH MAR',
    'SAT, 6TH MAR',
    'SUN, 7TH MAR',
    'MON, 8TH MAR',
    'TUE, 9TH MAR',
  ]);
  expect([EVENING, EVENING - ONE_DAY].map(isToday)).toEqual([true, false]);
  jest.useRealTimers();
});

// The clock rounds to whole seconds and has no hours: 59,600 ms is 59.6 s and reads 01:00, and
// 3600 + 120 + 3.4 s rounds to 3723 s, or 62:03.
test.each([
  [754_000, '12:34'],
  [0, '00:00'],
  [59_600, '01:00'],
  ['PT5S', '00:05'],
  ['PT1H2M3.4S', '62:03'],
])('a clock of %p reads %s', (duration, text) => {
  expect(getBasketballMatchTime(duration)).toBe(text);
});

// Hours appear from 3600 seconds on and wrap after a day: 90,000 - 86,400 leaves 3600, or
// 01:00:00. A negative value is formatted by its size and then gets its sign back.
test.each([
  [59, false, '00:59'],
  [3599, false, '59:59'],
  [3600, false, '01:00:00'],
  [3723, true, '01h 02m 03s'],
  [-75, true, '-01m 15s'],
  [90_000, false, '01:00:00'],
  [1e15, false, '01:46:40'],
])('%d seconds (with units: %p) format as %s', (seconds, withCharacters, text) => {
  expect(getDuration(seconds, withCharacters)).toBe(text);
});

describe('the time zone', () => {
  test.each([
    [-60, '+01:00'],
    [300, '-05:00'],
    [-330, '+05:30'],
  ])('%d minutes behind UTC is %s', (minutes, text) => {
    expect(getTimezoneOffset(minutes)).toBe(text);
  });

  test("is the device's zone name, or its offset when there is no name", () => {
    const timezone = jest.spyOn(dates, 'timezone').mockReturnValue('Europe/Madrid');
    expect(getTimezoneOffset()).toBe('Europe/Madrid');

    // Two hours ahead of UTC. Both an empty zone name and a thrown error must fall back to this
    // offset.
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

test('the long form shows the wall-clock time at an offset', () => {
  // 300 minutes behind UTC turns 02:30 on March 5 into 21:30 on March 4, so the weekday changes
  // too.
  expect(getDateTimeLong(Date.UTC(2024, 2, 5, 2, 30), 'en_US', getTimezoneOffsetInMs(300))).toBe(
    'Monday, March 4, 2024 9:30 PM',
  );
});
