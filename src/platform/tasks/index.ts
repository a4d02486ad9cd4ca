/*
 * Keeps two sets of waiting tasks and at most one scheduled callback, which runs the first task of
 * the most urgent set that is not empty. Each change to the sets calls schedule to keep that
 * callback right.
 */
import { runTask } from './runTask';
import type { QueueTask, Task } from './types';

/** A long scroll leaves no idle time, so a `later` task waits at most this long for it. */
const IDLE_TIMEOUT = 300;

const queues = { soon: new Set<Task>(), later: new Set<Task>() };
let scheduled: { queue: Set<Task>; cancel(): void } | undefined;

function schedule() {
  const queue = [queues.soon, queues.later].find(({ size }) => size > 0);
  if (queue === scheduled?.queue) return;
  // A soon task that arrives during an idle wait replaces it; the later task stays in its set.
  scheduled?.cancel();
  const wait = queue === queues.soon ? nextTurn : nextIdleTime;
  scheduled = queue && { queue, cancel: wait(() => runFirst(queue)) };
}

function runFirst(queue: Set<Task>) {
  const [task] = queue;
  if (task) queue.delete(task);
  scheduled = undefined;
  // The next turn is arranged before the task runs, so a task that throws does not stall the
  // others.
  schedule();
  if (task) runTask(task);
}

function nextTurn(run: () => void) {
  const timer = setTimeout(run);
  return () => clearTimeout(timer);
}

function nextIdleTime(run: () => void) {
  // Safari has no idle callback.
  if (typeof requestIdleCallback !== 'function') return nextTurn(run);
  const handle = requestIdleCallback(run, { timeout: IDLE_TIMEOUT });
  return () => cancelIdleCallback(handle);
}

export const queueTask: QueueTask = (task, priority) => {
  queues[priority].add(task);
  schedule();
  return () => {
    queues[priority].delete(task);
    schedule();
  };
};
