import { convertToDay, ONE_DAY, ONE_HOUR } from '@/services/dates';
import { getCustomisation } from './customisation';
import { EPG_TIMESLOT_WIDTH, EPG_TIMESLOTS_PER_HOUR } from './sizes';

export const TIMESLOT_DURATION = ONE_HOUR / EPG_TIMESLOTS_PER_HOUR;

/** The width of a duration on the timeline. */
export const toWidth = (duration: number) => (duration / TIMESLOT_DURATION) * EPG_TIMESLOT_WIDTH;

/** The time window that a guide renders now. With `isRounded`, it starts at a full hour. */
export function getTimes(isRounded = false) {
  const { renderHoursAhead, renderHoursBehind } = getCustomisation();
  const now = Date.now();
  const start = new Date(now - renderHoursBehind * ONE_HOUR);
  // `setMinutes` would pick the wrong hour when a clock change repeats one.
  const pastHour = (start.getMinutes() * 60 + start.getSeconds()) * 1000 + start.getMilliseconds();
  const from = start.getTime() - (isRounded ? pastHour : 0);
  const to = now + renderHoursAhead * ONE_HOUR;
  const midnight = convertToDay(now);
  const renderDaysAhead = Math.max(1, Math.ceil((to - midnight) / ONE_DAY));
  return {
    now,
    from,
    to,
    midnight,
    /** The half-hour slot of `from` within its day. */
    firstTimeIndex: start.getHours() * EPG_TIMESLOTS_PER_HOUR,
    renderDaysBehind: Math.max(0, Math.ceil((midnight - from) / ONE_DAY)),
    /** Includes today. */
    renderDaysAhead,
    /** The end of the last rendered day. */
    toTillMidnight: midnight + renderDaysAhead * ONE_DAY,
  };
}
export type EPGTimes = ReturnType<typeof getTimes>;

/** The half-hour marks from today's midnight to `length` after the current hour. */
export function getWindowEPGTimes(length: number) {
  const hours = new Date().getHours() + length / ONE_HOUR;
  return Array.from({ length: Math.ceil(hours * EPG_TIMESLOTS_PER_HOUR) + 1 }, (_, index) =>
    new Date().setHours(0, index * (60 / EPG_TIMESLOTS_PER_HOUR), 0, 0),
  );
}
