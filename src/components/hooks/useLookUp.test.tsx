/*
 * Steps useLookUp through fake time, with the random delay pinned to a known value.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLookUp } from './useLookUp';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a look-up waits for a random moment, and is repeated only while it is needed', () => {
  jest.useFakeTimers();
  // With this value the first request comes 10 seconds after the need arises.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const request = jest.fn();
  const { rerender } = renderHook<void, boolean>(isNeeded => useLookUp(isNeeded, request), {
    initialProps: true,
  });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  wait(9);
  // Ending the need at 9 seconds cancels the request, and the later need starts a full new wait.
  rerender(false);
  wait(60);
  rerender(true);
  wait(9);
  expect(request).not.toHaveBeenCalled();
  wait(1);
  expect(request).toHaveBeenCalledTimes(1);

  // The response was right, but the next message contradicts it again.
  rerender(false);
  rerender(true);
  // The renewed need does not bring a quick request: none comes within 59 seconds, and two more
  // have come after 120.
  wait(59);
  expect(request).toHaveBeenCalledTimes(1);
  wait(61);
  expect(request).toHaveBeenCalledTimes(3);
});
