import type { QueueTask } from './types';

/** Runs the task at once, so that a render is complete when a test looks at it. */
export const queueTask: QueueTask = task => {
  task();
  return () => {};
};
