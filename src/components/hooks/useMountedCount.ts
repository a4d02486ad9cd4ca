import { useEffect, useState } from 'react';
import { queueTask } from '@/platform/tasks';

interface Counts {
  initial: number;
  /** The columns that fit the window; they mount before any list's other columns. */
  visible: number;
  total: number;
}

/**
 * The number of columns to mount. It grows by one per task, so that no render blocks a scroll. A
 * transition would not do, because a scroll keeps restarting it.
 */
export function useMountedCount({ initial, visible, total }: Counts) {
  const [count, setCount] = useState(initial);

  useEffect(() => {
    if (count >= total) return;
    return queueTask(() => setCount(count + 1), count < visible ? 'soon' : 'later');
  }, [count, visible, total]);

  return Math.min(count, total);
}
