/*
 * Drives the browser alerts through the DOM. Two are opened at once: the first must survive Escape
 * and back and close by its button, and the second must close on back by way of its cancel button.
 */
import { pressBack } from '@/platform/back/handlers';
import { alert } from '.';

const flush = () => new Promise(resolve => setTimeout(resolve));
const getTitles = () => [...document.querySelectorAll('dialog h2')].map(node => node.textContent);
const pressEscape = () => document.querySelector('dialog')?.dispatchEvent(new Event('cancel'));

test('alerts are queued, and Escape and back dismiss only a cancelable one', async () => {
  const [onDelete, onCancel] = [jest.fn(), jest.fn()];
  alert('First');
  alert(
    '<b>Second</b>',
    'Delete it?',
    [
      { text: 'Cancel', style: 'cancel', onPress: onCancel },
      { text: 'Delete', style: 'destructive', onPress: onDelete },
    ],
    { cancelable: true },
  );
  // Each dialog opens in a promise callback, so it is there only after a turn of the timer.
  await flush();
  pressEscape();
  expect(pressBack()).toBe(true);
  expect(getTitles()).toEqual(['First']);

  document.querySelector('button')?.click();
  await flush();
  expect(getTitles()).toEqual(['<b>Second</b>']);
  // Focus goes to the last button that is not destructive, so to Cancel although Delete comes
  // after it.
  expect(document.activeElement?.textContent).toBe('Cancel');

  expect(pressBack()).toBe(true);
  expect(getTitles()).toEqual([]);
  expect(pressBack()).toBe(false);
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(onDelete).not.toHaveBeenCalled();
});
