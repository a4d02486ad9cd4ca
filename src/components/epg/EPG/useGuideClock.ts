import { startTransition, useCallback, useEffect, useRef, useState } from 'react';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { ONE_MINUTE } from '@/services/dates';
import { getTimes } from '../layout';

/** The rounded time window, updated every minute while the screen is visible. */
export function useGuideClock(componentId: string) {
  const [times, setTimes] = useState(() => getTimes(true));
  const updateTimes = useCallback(() => setTimes(getTimes(true)), []);

  const isVisible = useRef(true);
  useScreenEvents(componentId, {
    didAppear() {
      isVisible.current = true;
      updateTimes();
    },
    didDisappear() {
      isVisible.current = false;
    },
  });
  useEffect(() => {
    const timer = setInterval(() => {
      if (isVisible.current) startTransition(updateTimes);
    }, ONE_MINUTE);
    return () => clearInterval(timer);
  }, [updateTimes]);

  return { times, updateTimes };
}
