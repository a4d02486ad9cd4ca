import { dates } from '.';

const time = Date.UTC(2024, 4, 1, 15, 7, 9);

beforeAll(() => dates.loadLanguages());

test.each([
  ['en_US', 'dddd MMMM Do', 'Wednesday May 1st'],
  ['xx_XX', 'dddd Do MMMM', 'Wednesday 1st May'],
  ['es_CL', 'dddd Do MMMM', 'miércoles 1º mayo'],
  ['ru_RU', 'dddd Do MMMM', 'среда 1 мая'],
  ['tr_TR', 'DD MMMM dddd', '01 Mayıs Çarşamba'],
  ['ja_JP', 'LL', '2024年5月1日'],
  ['ja_JP', 'LT', '15:07'],
  ['pt_BR', 'LLLL', 'quarta-feira, 1 de maio de 2024 às 15:07'],
  ['en_GB', 'HH[h] mm[m] ss[s], h:mm A, MM/DD/YY', '15h 07m 09s, 3:07 PM, 05/01/24'],
  ['en_GB', 'llll', 'Wed, 1 May 2024 15:07'],
])('%s formats %s as %s', (locale, pattern, text) => {
  expect(dates.format(time, pattern, { locale, utc: true })).toBe(text);
});

test('a week starts on Monday, and days are counted by the calendar', () => {
  const sunday = new Date(2024, 4, 5, 23, 30).getTime();
  expect(dates.startOfWeek(sunday)).toBe(new Date(2024, 3, 29).getTime());
  expect(dates.addDays(sunday, 1)).toBe(new Date(2024, 4, 6, 23, 30).getTime());
  expect(dates.startOfDay(sunday)).toBe(new Date(2024, 4, 5).getTime());
});
