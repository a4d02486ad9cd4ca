/*
 * Checks the conversions between ISO text and milliseconds, the day titles and the division of a
 * schedule into weeks.
 */
import {
  convertISOToUnix,
  convertToDay,
  convertUnixToISO,
  getFormatedStartDate,
  getScheduleBucketSubSection,
} from '.';

/**
 * Built in local time, as the expected midnight below is, so the test holds in whatever zone it
 * runs.
 */
const WEDNESDAY = new Date(2024, 4, 1, 15, 5).getTime();

test('moments are texts in the API and numbers in the app', () => {
  expect(convertISOToUnix('1970-01-01T00:00:01Z')).toBe(1000);
  expect(convertUnixToISO(1000)).toBe('1970-01-01T00:00:01.000Z');
  expect(convertToDay(WEDNESDAY)).toBe(new Date(2024, 4, 1).getTime());
});

test.each([
  ['en_US', 'Wednesday May 1st'],
  ['en_GB', 'Wednesday 1st May'],
])('a day of the schedule in %s is %s', (language, title) => {
  expect(getFormatedStartDate(language, WEDNESDAY)).toBe(title);
});

// Weeks start on Monday here: Sunday 5 May still belongs to Wednesday's week, and Monday 6 May
// opens the next. Day -2 is 28 April, in the week before, which falls under "later".
test.each([
  ['the coming Sunday', 5, 'liveThisWeek'],
  ['the Monday after', 6, 'nextWeek'],
  ['the Monday in two weeks', 13, 'later'],
  ['a day of the week before', -2, 'later'],
])('on a Wednesday, %s is %3$s', (_, day, subSection) => {
  jest.spyOn(Date, 'now').mockReturnValue(WEDNESDAY);
  expect(getScheduleBucketSubSection(new Date(2024, 4, day, 12).getTime())).toBe(subSection);
  jest.restoreAllMocks();
});
