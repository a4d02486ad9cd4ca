import { useEffect, useRef, useState } from 'react';
import { convertToDay, ONE_DAY } from '@/services/dates';
import { EPG_DAY_WIDTH, type EPGTimes, getCustomisation, getTimes, toWidth } from '../layout';
import { getDayAt, getNowOffset } from './geometry';
import type { EPGProps } from './types';

/** The share of a limited programme window after which the next days are requested. */
const WINDOW_THRESHOLD = 0.75;

/**
 * A day is remembered by its date, because its index changes at midnight. The last day is requested
 * only up to the end of the window, so it gets another key once it is no longer the last.
 */
function getDayKey({ midnight, renderDaysAhead }: EPGTimes, day: number) {
  const date = convertToDay(midnight + (day + 0.5) * ONE_DAY);
  return day + 1 === renderDaysAhead ? `${date}.last` : `${date}`;
}

/** Requests the programmes one day at a time, and each day once. */
export function useProgrammeRequests(
  { fetch, channels, fetchCount, hasFailed, isBucketEPG, maxProgrammeWindow }: EPGProps,
  times: EPGTimes,
) {
  const [requestedDays] = useState(() => new Set<string>());
  const [hasInitialData] = useState(channels.length > 0);
  const isHistoryFetched = useRef(false);
  const reachedWindowThreshold = useRef(false);
  const lastPosition = useRef<number>(undefined);

  // A bucket's further pages and refreshes arrive without the days that were requested so far.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when they have arrived
  useEffect(() => {
    if (!isBucketEPG) return;
    requestedDays.clear();
    isHistoryFetched.current = false;
    reachedWindowThreshold.current = false;
    if (lastPosition.current !== undefined) fetchForPosition(lastPosition.current);
  }, [fetchCount]);

  // The days of a failed request are still empty.
  useEffect(() => {
    if (hasFailed) requestedDays.clear();
  }, [hasFailed, requestedDays]);

  /** Day 0 is today. Its request also covers the hours behind and tomorrow. */
  function fetchByDayIndex(day: number, append = day > 0) {
    const current = getTimes(true);
    const { from, to, midnight, renderDaysAhead } = current;
    if (day >= renderDaysAhead || requestedDays.has(getDayKey(current, day))) return;
    requestedDays.add(getDayKey(current, day));
    if (day === 0) requestedDays.add(getDayKey(current, 1));

    const start = day === 0 ? from : midnight + day * ONE_DAY;
    const end = day + 1 === renderDaysAhead ? to : midnight + Math.max(2, day + 1) * ONE_DAY;
    fetch(start, end, append);
  }

  /** Converts a day counted from the first rendered day. */
  const toFetchIndex = (renderedDay: number) => Math.max(0, renderedDay - times.renderDaysBehind);

  /** Requests the day in view, unless it has been prefetched, and the next one. */
  function fetchAround(renderedDay: number) {
    const day = toFetchIndex(renderedDay);
    fetchByDayIndex(day, true);
    fetchByDayIndex(day + 1);
  }

  /** Requests what the position needs. Returns false while a bucket is still in its first window. */
  function fetchForPosition(x: number) {
    lastPosition.current = x;
    const isInHistory =
      x < times.renderDaysBehind * EPG_DAY_WIDTH ||
      (getCustomisation().renderHoursBehind > 0 && x < getNowOffset(times));
    if (isBucketEPG && isInHistory && !isHistoryFetched.current) {
      isHistoryFetched.current = true;
      fetch(times.from, times.now, false);
      return false;
    }
    if (hasInitialData && maxProgrammeWindow && !reachedWindowThreshold.current) {
      reachedWindowThreshold.current = x > WINDOW_THRESHOLD * toWidth(maxProgrammeWindow);
      if (reachedWindowThreshold.current) fetchByDayIndex(0);
      return false;
    }
    // After a failure, the end of the scroll requests the days again, not each of its events.
    if (!hasFailed) fetchAround(getDayAt(times, x));
    return true;
  }

  function refetch(renderedDay = 0) {
    // A refresh returns to now, which after days in the background was never requested.
    const hasToday = requestedDays.has(getDayKey(getTimes(true), 0));
    requestedDays.clear();
    fetchByDayIndex(hasToday ? toFetchIndex(renderedDay) : 0);
  }

  return { fetchForPosition, fetchAround, refetch };
}
