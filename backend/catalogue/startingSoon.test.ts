/** @jest-environment node */
import { createRealtime } from '../realtime/channels';
import { createStartingSoon } from './startingSoon';

// With the clock at 0, the first request gives a start of 60,000 and an end of 240,000.
test('the event starts a minute after its first request, and is rescheduled after its end', () => {
  jest.useFakeTimers({ now: 0 });
  const realtime = createRealtime();
  const publish = jest.spyOn(realtime, 'publish');
  const { schedule } = createStartingSoon(realtime);
  const getStart = () => schedule({ id: 1, type: 'LIVE' }).startDate;

  expect(getStart()).toBe(60_000);
  jest.advanceTimersByTime(60_000);
  expect(getStart()).toBe(60_000);
  // Matching the whole array also checks its length, so exactly one message has gone out by now.
  expect(publish.mock.calls).toMatchObject([
    ['vlk.sandbox_prod_events_live', { id: 1, live: true }],
  ]);

  // The clock reaches 240,000, which no longer counts as before the end, so the next request
  // schedules afresh: 240,000 + 60,000 = 300,000.
  jest.advanceTimersByTime(180_000);
  expect(publish.mock.lastCall).toMatchObject([
    'vlk.sandbox_prod_events_not_live',
    { live: false },
  ]);
  expect(getStart()).toBe(300_000);
  jest.useRealTimers();
});
