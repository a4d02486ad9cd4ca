import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { eventManager } from '.';

test('a listener that fails does not keep the others from hearing, and is reported', () => {
  const fault = new Error('Cannot rotate');
  const heard = jest.fn();
  const failing = eventManager.addListener('rotated', () => {
    throw fault;
  });
  eventManager.addListener('rotated', heard);

  eventManager.emit('rotated', 'left');
  failing.remove();
  eventManager.removeListener('rotated', heard);
  eventManager.emit('rotated', 'right');

  expect(heard.mock.calls).toEqual([['left']]);
  expect(crashReporter.reports).toEqual([{ what: fault }]);
});
