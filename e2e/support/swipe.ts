import type { Page } from 'playwright-core';

const STEPS = 5;
/** A finger that rests this long before it lifts causes no fling. */
const REST_MS = 150;

/** Drags a finger across the screen. */
export async function swipe(page: Page, [x, y]: [number, number], [right, down]: [number, number]) {
  const session = await page.context().newCDPSession(page);
  for (let step = 0; step <= STEPS; step++) {
    await session.send('Input.dispatchTouchEvent', {
      type: step === 0 ? 'touchStart' : 'touchMove',
      touchPoints: [{ x: x + (right * step) / STEPS, y: y + (down * step) / STEPS }],
    });
  }
  await page.waitForTimeout(REST_MS);
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await session.detach();
}
