/*
 * Checks the countdown's digits and its expiry callback for start times ahead of and behind the
 * clock.
 */
import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/renderInApp';
import { EventCountdown } from './EventCountdown';

const getDigits = () =>
  screen
    .getAllByText(/^\d+$/)
    .flatMap(({ children }) => children)
    .join(' ');

afterEach(() => jest.useRealTimers());

test.each([
  [((24 + 2) * 3600 + 3 * 60 + 4) * 1000, '01 02 03 04', 0],
  [120 * 86_400_000, '120 00 00 00', 0],
  [1500, '00 00 00 01', 1],
  [-1, '00 00 00 00', 1],
])('a start in %i ms shows %s', async (remaining, digits, expiries) => {
  const onExpiry = jest.fn();
  await renderInApp(<EventCountdown />);
  expect(screen.queryByTestId('EVENT_STARTS_IN_TEXT')).toBeNull();
  // Freezes the clock, so that the component reads the same Date.now() as the prop and the digits
  // are exact.
  jest.useFakeTimers();
  // The new key forces a remount, as the component computes its first digits on mounting only.
  await screen.rerender(
    <EventCountdown key="timed" startDate={Date.now() + remaining} onExpiry={onExpiry} />,
  );
  expect(getDigits()).toBe(digits);
  expect(onExpiry).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(5000));
  expect(onExpiry).toHaveBeenCalledTimes(expiries);
});
