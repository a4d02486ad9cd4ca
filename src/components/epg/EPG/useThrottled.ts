import { useEffect, useState } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';

function throttle<Value>(handler: (value: Value) => void, interval: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pending: [Value] | undefined;

  function flush() {
    const args = pending;
    pending = undefined;
    timer = args && setTimeout(flush, interval);
    if (args) handler(...args);
  }
  return {
    call(value: Value) {
      pending = [value];
      if (timer === undefined) flush();
    },
    cancel() {
      clearTimeout(timer);
      timer = undefined;
      pending = undefined;
    },
  };
}

/** Calls the handler at once, and then at most once per interval with the latest value. */
export function useThrottled<Value>(handler: (value: Value) => void, interval: number) {
  const latest = useStableCallback(handler);
  const [throttled] = useState(() => throttle(latest, interval));
  useEffect(() => throttled.cancel, [throttled]);
  return throttled;
}
