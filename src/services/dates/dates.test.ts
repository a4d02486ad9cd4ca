import { selectedLanguage } from '../translations';
import {
  convertArrayToDate,
  getBasketballMatchTime,
  getDate,
  getDatesArray,
  getDateTime,
  getDateTimeFormatted,
  getScheduleTitle,
  getTimeOrMatchStatus,
  isToday,
  ONE_DAY,
} from '.';

const EVENING = new Date(2021, 2, 7, 18, 30).getTime();
const select = (setLanguage: string) =>
  selectedLanguage.fill(() => ({ setLanguage, translations: {} }));

test.each([
  ['en_US', '03/07/2021', '6:30 PM, 03/07/21', 'Sunday March 7th'],
  ['ru_RU', '07.03.2021', '18:30, 07.03.21', 'Sunday 7th March'],
  ['de_DE', '07/03/2021', '18:30, 07/03/21', 'Sunday 7th March'],
])('in %s moments are written in the way of the place', (language, date, dateTime, title) => {
  select(language);
  expect(getDate(EVENING)).toBe(date);
  expect(convertArrayToDate(['2021', '03', 7])).toBe(date);
  expect(getDateTime(EVENING)).toBe(dateTime);
  expect(getScheduleTitle([{ startDate: EVENING }], 'Schedule')).toBe(title);
  expect(getDateTimeFormatted(EVENING)).toBe('Mar 7, 6:30PM');
});

test('a schedule without a first date keeps its name', () => {
  expect(getScheduleTitle([], 'Schedule')).toBe('Schedule');
  expect(getScheduleTitle([{}], 'Schedule')).toBe('Schedule');
});

test('the days to pick from have today after those behind', () => {
  jest.useFakeTimers({ now: EVENING });
  select('en_GB');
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

test('a match that is not played says so in place of its time', () => {
  select('en_GB');
  expect(getTimeOrMatchStatus(EVENING, 'POSTPONED')).toBe('P-P');
  expect(getTimeOrMatchStatus(EVENING, 'PLAYED')).toBe('18:30');
});

test.each([
  [754_000, '12:34'],
  [0, '00:00'],
  [59_600, '01:00'],
  ['PT5S', '00:05'],
  ['PT1H2M3.4S', '62:03'],
])('a clock of %p reads %s', (duration, text) => {
  expect(getBasketballMatchTime(duration)).toBe(text);
});
