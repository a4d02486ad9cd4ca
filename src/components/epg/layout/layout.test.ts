import type { EPGChannelItem } from '@/api/contentModel';
import { ONE_HOUR } from '@/services/dates';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupServices } from '@/testing/setupServices';
import { getCellLayout } from '../EPGProgramme';
import { getTimes, getWindowEPGTimes, layOutRows } from '.';

const at = (day: number, hour: number, minute = 0) =>
  new Date(2030, 0, day, hour, minute).getTime();

afterEach(() => jest.useRealTimers());

test.each([
  [0, at(10, 14, 50), at(10, 14), 28, 0, 4],
  [0, at(10, 0), at(10, 0), 0, 0, 3],
  [12, at(10, 11, 59), at(9, 23), 46, 1, 4],
  [12, at(10, 13), at(10, 1), 2, 0, 4],
  [36, at(10, 10), at(8, 22), 44, 2, 4],
])(
  'the window with %d hours behind at %d',
  async (epgDvrHoursLive, now, from, firstTimeIndex, renderDaysBehind, renderDaysAhead) => {
    await setupServices();
    await overrideRealm({ epgDvrHoursLive });
    jest.useFakeTimers({ now });
    expect(getTimes(true)).toMatchObject({
      from,
      firstTimeIndex,
      renderDaysBehind,
      renderDaysAhead,
      toTillMidnight: at(10 + renderDaysAhead, 0),
    });
    expect(getTimes().from).toBe(now - epgDvrHoursLive * ONE_HOUR);
  },
);

test('a limited window has marks from midnight to its end', () => {
  jest.useFakeTimers({ now: at(10, 14, 50) });
  const marks = getWindowEPGTimes(3 * ONE_HOUR);
  expect([marks.length, marks[0], marks.at(-1)]).toEqual([35, at(10, 0), at(10, 17)]);
});

test.each([
  ['two categories leave a gap between them', [1, 2], false, [0, 60, 160], 2],
  ['a single category has no heading', [1], false, [0, 60, 120], 0],
  ['spaced rows have margins', undefined, true, [10, 90, 170], 0],
])('%s', (_, categoryIds, withRowSpacing, tops, headings) => {
  const channels = [1, 1, 2].map(
    (categoryId, channelId): EPGChannelItem => ({
      id: `${categoryId}.${channelId}`,
      type: 'EPG',
      categoryId,
      channelId,
      name: '',
      programmes: [],
    }),
  );
  const categories = categoryIds?.map(categoryId => ({ categoryId, title: null }));
  const { rows } = layOutRows(categories, channels, withRowSpacing);
  expect(rows.map(({ top }) => top)).toEqual(tops);
  expect(rows.filter(({ hasHeading }) => hasHeading)).toHaveLength(headings);
});

test.each([
  [0, 90, false, { x: 0, width: 360, inset: 8 }],
  [-45, 45, false, { x: -180, width: 360, inset: 180 }],
  [-45, 45, true, { x: -180, inset: 8 }],
  [0, 27, false, { width: 108, hasRoomForIcon: false }],
  [0, 27.25, false, { width: 109, hasRoomForIcon: true }],
  [0, 1e9, false, { width: 2 * 5760 }],
])('the cell from minute %d to %d (placeholder: %s)', (start, end, placeholder, layout) => {
  const from = at(10, 0);
  const programme = { startDate: from + start * 60_000, endDate: from + end * 60_000, placeholder };
  expect(getCellLayout(programme, from, at(11, 0))).toMatchObject(layout);
});
