/*
 * Queues tasks out of order under fake timers and steps through them.
 */
import { queueTask } from '.';

test('tasks run one per turn, by priority, unless they are cancelled', () => {
  jest.useFakeTimers();
  const runs: string[] = [];
  queueTask(() => runs.push('later'), 'later');
  const cancel = queueTask(() => runs.push('cancelled'), 'soon');
  queueTask(() => runs.push('soon'), 'soon');
  cancel();

  // Runs only the timers that are already pending, which makes exactly one turn.
  jest.runOnlyPendingTimers();
  expect(runs).toEqual(['soon']);
  jest.runAllTimers();
  expect(runs).toEqual(['soon', 'later']);
  jest.useRealTimers();
});
