import type { EPGProgrammeItem } from '@/api/contentModel';
import { epgTimes, fillGaps, getProgrammesWithinTimeRange } from './programmes';

const at = (time: string) => Date.parse(`2024-05-01T${time}:00Z`);
const programme = (start: string, end: string): EPGProgrammeItem => ({
  id: start,
  startDate: at(start),
  endDate: at(end),
});

/** "10:00–11:00", with an ellipsis for a filler. */
const formatTimes = (programmes: EPGProgrammeItem[]) =>
  programmes.map(({ startDate, endDate, placeholder }) => {
    const [start, end] = [startDate, endDate].map(time =>
      new Date(time).toISOString().slice(11, 16),
    );
    return `${start}${placeholder ? '…' : '–'}${end}`;
  });

test.each([
  [
    'before, between and after programmes',
    [programme('10:00', '11:00'), programme('11:30', '12:00')],
    ['09:00…10:00', '10:00–11:00', '11:00…11:30', '11:30–12:00', '12:00…13:00'],
  ],
  [
    'except one-minute gaps and overlaps',
    [programme('09:01', '11:00'), programme('11:01', '12:00'), programme('11:50', '13:00')],
    ['09:01–11:00', '11:01–12:00', '11:50–13:00'],
  ],
])('gaps are filled %s', (_, programmes, expected) => {
  const filled = fillGaps(programmes, at('09:00'), at('13:00'));
  expect(formatTimes(filled)).toEqual(expected);
  expect(new Set(filled.map(({ id }) => id)).size).toBe(expected.length);
});

test('onlyNear fills only the gaps near the window', () => {
  const day = [
    programme('02:00', '03:00'),
    programme('08:00', '08:30'),
    programme('15:00', '16:00'),
  ];
  expect(formatTimes(fillGaps(day, at('09:00'), at('13:00'), true))).toEqual([
    '08:00–08:30',
    '08:30…13:00',
  ]);
  expect(fillGaps(day, 0, at('13:00'))).toBe(day);
});

test('a range includes the programmes that overlap it', () => {
  const programmes = [programme('10:00', '11:00'), programme('11:30', '12:00')];
  const shown = (start: string, end: string) =>
    formatTimes(
      getProgrammesWithinTimeRange(programmes, [at(start), at(end)], at('09:00'), at('13:00')),
    );
  expect(shown('10:59', '11:30')).toEqual(['10:00–11:00', '11:00…11:30']);
  expect(shown('11:00', '11:31')).toEqual(['11:00…11:30', '11:30–12:00']);
});

test('the day has 48 half hours', () => {
  const clock = epgTimes.map(time => new Date(time).toTimeString().slice(0, 5));
  expect(clock).toHaveLength(48);
  expect([clock[0], clock[1], clock[47]]).toEqual(['00:00', '00:30', '23:30']);
});
