/*
 * Emits once to a throwing and a working listener, then again after both are removed.
 */
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { EventManager } from '.';

test('a listener that throws is reported, and the other listeners still run', () => {
  const error = new Error('Cannot rotate');
  const listener = jest.fn();
  const failing = EventManager.addListener('rotated', () => {
    throw error;
  });
  EventManager.addListener('rotated', listener);

  EventManager.emit('rotated', 'left');
  failing.remove();
  EventManager.removeListener('rotated', listener);
  EventManager.emit('rotated', 'right');

  // Only the first payload arrives, because by the second emit each listener is gone, one through
  // its handle and one by name.
  expect(listener.mock.calls).toEqual([['left']]);
  expect(crashReporter.reports).toEqual([{ error }]);
});
