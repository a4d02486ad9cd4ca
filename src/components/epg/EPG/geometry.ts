import { ONE_DAY } from '@/services/dates';
import {
  EPG_30MIN_TIMESLOTS_PER_DAY,
  EPG_DAY_WIDTH,
  EPG_TIMESLOT_WIDTH,
  type EPGTimes,
  getWindowEPGTimes,
  toWidth,
} from '../layout';

/** The x of the current time. The timeline starts at `from`, at x = 0. */
export const getNowOffset = ({ now, from }: EPGTimes) => toWidth(now - from);

/** The width of the past that is in view when the guide opens. */
const PAST_IN_VIEW = 30;

/** The scroll position that shows the current time just inside the timeline. */
export const getNowPosition = (times: EPGTimes) => Math.max(0, getNowOffset(times) - PAST_IN_VIEW);

/** Days count from the first rendered day, which starts before x = 0. */
export const getDayPosition = ({ firstTimeIndex }: EPGTimes, day: number) =>
  day * EPG_DAY_WIDTH - firstTimeIndex * EPG_TIMESLOT_WIDTH;

export const getDayAt = (times: EPGTimes, x: number) =>
  // That past does not count, so just after midnight the day in view is today.
  Math.max(0, Math.floor((x + PAST_IN_VIEW - getDayPosition(times, 0)) / EPG_DAY_WIDTH));

/** The length of the timeline in half hours. */
export function getSlotCount(times: EPGTimes, maxProgrammeWindow?: number) {
  const { firstTimeIndex, renderDaysAhead, renderDaysBehind } = times;
  const slots =
    maxProgrammeWindow && maxProgrammeWindow < renderDaysAhead * ONE_DAY
      ? getWindowEPGTimes(renderDaysBehind * ONE_DAY + maxProgrammeWindow).length
      : (renderDaysBehind + renderDaysAhead) * EPG_30MIN_TIMESLOTS_PER_DAY;
  return Math.max(1, slots - firstTimeIndex);
}
