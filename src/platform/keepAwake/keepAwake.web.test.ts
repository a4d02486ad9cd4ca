/*
 * Takes a hold on a fake wake lock and simulates page returns before and after its end.
 */
import { keepAwake } from './index.web';

test('the lock is requested again when the page returns, and released with the hold', async () => {
  const release = jest.fn();
  const request = jest.fn(async () => ({ release }));
  Object.assign(navigator, { wakeLock: { request } });
  const returnToPage = () => document.dispatchEvent(new Event('visibilitychange'));

  const endHold = keepAwake.hold();
  returnToPage();
  endHold();
  returnToPage();
  await new Promise(resolve => setTimeout(resolve));

  // One request comes from the hold and one from the first return.
  expect(request).toHaveBeenCalledTimes(2);
  expect(release).toHaveBeenCalledTimes(1);
});
