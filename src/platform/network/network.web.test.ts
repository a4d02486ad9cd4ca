/*
 * Fakes `navigator.onLine` and dispatches window events to check what a listener hears before and
 * after it unsubscribes.
 */
import { network } from '.';

test('reports going offline and online until unsubscribed', () => {
  const onLine = jest.spyOn(navigator, 'onLine', 'get');
  const states: boolean[] = [];
  const unsubscribe = network.onChange(({ isConnected }) => states.push(isConnected));
  const change = (event: 'online' | 'offline') => {
    // Set before the event, because the adapter reads it while handling the event.
    onLine.mockReturnValue(event === 'online');
    dispatchEvent(new Event(event));
  };

  change('offline');
  change('online');
  unsubscribe();
  change('offline');
  expect(states).toEqual([false, true]);
});
