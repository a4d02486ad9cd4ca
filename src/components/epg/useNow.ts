import { useEffect, useState } from 'react';
import { ONE_MINUTE } from '@/services/dates';

/** The current time, with a re-render every minute. */
export function useNow() {
  const [, setLastTick] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setLastTick(Date.now()), ONE_MINUTE);
    return () => clearInterval(timer);
  }, []);
  return Date.now();
}
