import { setImmediate, setTimeout as sleep } from 'node:timers/promises';

interface Timer {
  due: number;
  interval?: number;
  task: () => void;
}

/**
 * The clock of an app under test. Its timers run only during `advance`, which skips the time between
 * them, so that neither animations nor a busy machine make a test slow.
 */
export function createClock(reportError: (error: unknown) => void) {
  const timers = new Map<number, Timer>();
  let skipped = 0;
  let lastId = 0;

  const now = () => Date.now() + skipped;
  function start(timer: Timer) {
    timers.set(++lastId, timer);
    return lastId;
  }

  return {
    now,
    setTimeout: (task: () => void, ms = 0) => start({ due: now() + ms, task }),
    setInterval: (task: () => void, ms = 0) => start({ due: now() + ms, task, interval: ms }),
    clear: (id: number) => void timers.delete(id),

    /** Runs the timers of the next `ms`. The time stands still while `isWaiting`. */
    async advance(ms: number, isWaiting: () => boolean) {
      const end = now() + ms;
      for (;;) {
        // Lets promises settle and responses arrive.
        await setImmediate();
        while (isWaiting()) await sleep(1);
        const [next] = [...timers].sort(([, a], [, b]) => a.due - b.due);
        if (!next || next[1].due > end) return;
        const [id, timer] = next;
        skipped += Math.max(0, timer.due - now());
        if (timer.interval === undefined) timers.delete(id);
        else timer.due = now() + timer.interval;
        try {
          timer.task();
        } catch (error) {
          reportError(error);
        }
      }
    },
  };
}
