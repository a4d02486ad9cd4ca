import { type Browser, chromium } from 'playwright-core';
import { findChromium } from '../scripts/chromium.mjs';

/** The blank app marks its text in the same way. */
export const DRAWN_BY_REACT = '[data-testid="SPLASH_SCREEN"]';

export const launchBrowser = () =>
  chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });

/** A phone that has never been there. */
export async function openPhone(browser: Browser) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  // The compiler of these files marks functions with this helper, which the page does not have.
  await page.addInitScript('globalThis.__name = value => value');
  return page;
}

/** From the address opened until something has been drawn, in milliseconds. */
export async function timeUntilDrawn(browser: Browser, address: string, selector: string) {
  const page = await openPhone(browser);
  await page.addInitScript(wanted => {
    const look = () => {
      if (!document.querySelector(wanted)) return requestAnimationFrame(look);
      return requestAnimationFrame(() => Reflect.set(window, 'drawnAt', performance.now()));
    };
    look();
  }, selector);
  await page.goto(address, { waitUntil: 'commit' });
  const drawn = await page.waitForFunction(() => Reflect.get(window, 'drawnAt'));
  const time = Number(await drawn.jsonValue());
  await page.context().close();
  return time;
}

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
