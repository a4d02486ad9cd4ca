import { useEffect, useRef, useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { appState } from '@/platform/appState';
import { backendReconnected } from '@/services/backendReconnected';
import { BACK_TO_NOW_DISTANCE } from '../EPGSidebar';
import type { EPGTimeSelectorHandle } from '../EPGTimeSelector';
import { getCustomisation } from '../layout';
import type { TimelineHandle } from './EPGTimeline';
import { getDayAt, getDayPosition, getNowOffset, getNowPosition } from './geometry';
import type { EPGProps } from './types';
import { useGuideClock } from './useGuideClock';
import { useProgrammeRequests } from './useProgrammeRequests';
import { useThrottled } from './useThrottled';

const REFRESH_SCROLL_DELAY = 200;
const SCROLL_INTERVAL = 500;

/** Keeps the timeline, the day selector, the back-to-now button and the requests in step. */
export function useGuideNavigation(props: EPGProps) {
  const { times, updateTimes } = useGuideClock(props.componentId);
  const requests = useProgrammeRequests(props, times);
  const timelineRef = useRef<TimelineHandle>(null);
  const selectorRef = useRef<EPGTimeSelectorHandle>(null);
  const [isFarFromNow, setIsFarFromNow] = useState(false);
  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const showDay = (day: number) => selectorRef.current?.setScrollIndex(day, false);
  const getDayInView = () => getDayAt(times, timelineRef.current?.getPosition() ?? 0);

  const userScroll = useThrottled((x: number) => {
    if (!requests.fetchForPosition(x)) return;
    setIsFarFromNow(x > getNowOffset(times) + BACK_TO_NOW_DISTANCE);
    showDay(getDayAt(times, x));
  }, SCROLL_INTERVAL);

  function scrollToDay(day: number) {
    userScroll.cancel();
    const isToday = day === times.renderDaysBehind;
    const x = isToday ? getNowPosition(times) : getDayPosition(times, day);
    timelineRef.current?.scrollTo(x);
  }

  const showNow = useStableCallback(() => {
    scrollToDay(times.renderDaysBehind);
    showDay(times.renderDaysBehind);
  });

  const selectDay = useStableCallback((day: number) => {
    scrollToDay(day);
    setIsFarFromNow(day > times.renderDaysBehind);
    requests.fetchAround(day);
  });

  const scrollToNow = useStableCallback(() => {
    selectDay(times.renderDaysBehind);
    showDay(times.renderDaysBehind);
  });

  const refresh = useStableCallback(() => {
    requests.refetch(getDayInView());
    updateTimes();
    setIsFarFromNow(false);
    clearTimeout(scrollTimer.current);
    scrollTimer.current = setTimeout(showNow, REFRESH_SCROLL_DELAY);
  });

  const retry = useStableCallback(() => requests.refetch());

  useOnMount(() => {
    const isUpToDate = props.channels.some(({ programmes }) =>
      programmes.some(({ endDate }) => endDate > times.now),
    );
    if (!isUpToDate) retry();
  });
  // Without channels, the empty state repeats the request.
  const fetchMissing = useStableCallback(() => {
    if (props.hasFailed && props.channels.length > 0) requests.fetchAround(getDayInView());
  });
  useEffect(() => backendReconnected.listen(fetchMissing), [fetchMissing]);
  const endUserScroll = useStableCallback((x: number) => {
    userScroll.call(x);
    fetchMissing();
  });
  useEffect(() => () => clearTimeout(scrollTimer.current), []);
  useEffect(() => appState.onChange(state => state === 'active' && refresh()), [refresh]);

  // Every full hour moves the content under the scroll position, possibly into another day.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the window has moved
  useEffect(() => showDay(getDayInView()), [times.from]);

  return {
    times,
    timelineRef,
    selectorRef,
    showNowButton: isFarFromNow && getCustomisation().showBackToNow && !props.isBucketEPG,
    onUserScroll: userScroll.call,
    onUserScrollEnd: endUserScroll,
    selectDay,
    scrollToNow,
    refresh,
    retry,
  };
}
