import { startTransition, useCallback, useEffect, useState } from 'react';
import { navigation } from '@/platform/navigation';
import { ONE_MINUTE } from '@/services/dates';
import { getTimes } from '../layout';

/** The rounded time window, updated every minute while the screen is visible. */
export function useGuideClock(componentId: string) {
  const [times, setTimes] = useState(() => getTimes(true));
  const updateTimes = useCallback(() => setTimes(getTimes(true)), []);

  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    const stop = () => clearInterval(timer);
    function start() {
      stop();
      timer = setInterval(() => startTransition(updateTimes), ONE_MINUTE);
    }
    start();
    const events = navigation.bind(componentId, {
      didAppear() {
        updateTimes();
        start();
      },
      didDisappear: stop,
    });
    return () => {
      stop();
      events.remove();
    };
  }, [componentId, updateTimes]);

  return { times, updateTimes };
}
