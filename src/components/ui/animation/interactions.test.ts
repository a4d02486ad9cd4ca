/*
 * Checks with fake timers that callbacks wait for overlapping interactions, run once each time
 * they are requested, and can be cancelled.
 */
import { afterInteractions, beginInteraction } from './interactions';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('callbacks run after the last interaction has ended', () => {
  const [called, cancelled] = [jest.fn(), jest.fn()];
  const ends = [beginInteraction(), beginInteraction()];
  afterInteractions(called);
  afterInteractions(cancelled)();
  // Moves the callback from its timer to the waiting set, so the end of the last interaction can
  // call it directly.
  jest.runAllTimers();
  ends[0]?.();
  expect(called).not.toHaveBeenCalled();
  ends[1]?.();
  expect(called).toHaveBeenCalledTimes(1);

  afterInteractions(called);
  expect(called).toHaveBeenCalledTimes(1);
  jest.runAllTimers();
  expect(called).toHaveBeenCalledTimes(2);
  expect(cancelled).not.toHaveBeenCalled();
});
