import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { eventManager } from '.';

test('a listener that throws is reported, and the other listeners still run', () => {
  const error = new Error('Cannot rotate');
  const listener = jest.fn();
  const failing = eventManager.addListener('rotated', () => {
    throw error;
  });
  eventManager.addListener('rotated', listener);

  eventManager.emit('rotated', 'left');
  failing.remove();
  eventManager.removeListener('rotated', listener);
  eventManager.emit('rotated', 'right');

  expect(listener.mock.calls).toEqual([['left']]);
  expect(crashReporter.reports).toEqual([{ error }]);
});
