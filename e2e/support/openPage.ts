import assert from 'node:assert/strict';
import { after, type TestContext } from 'node:test';
import { type Browser, chromium } from 'playwright-core';

const DEVICES = {
  phone: { viewport: { width: 390, height: 844 }, hasTouch: true },
  tablet: { viewport: { width: 1180, height: 820 }, hasTouch: true },
};

interface PageOptions {
  device?: keyof typeof DEVICES;
  /** Errors that belong to the journey. Any other one in the console makes it fail. */
  expectedErrors?: RegExp;
}

let browser: Promise<Browser> | undefined;
const launched = () =>
  (browser ??= chromium.launch({
    executablePath: process.env.CHROMIUM_PATH || undefined,
    // Chromium's sandbox refuses to run as root, which is who runs things in a container.
    chromiumSandbox: process.getuid?.() !== 0,
  }));
after(async () => (await browser)?.close());

/** A page on a device of its own: nothing is stored there yet. */
export async function openPage(
  journey: TestContext,
  address: string,
  { device = 'phone', expectedErrors }: PageOptions = {},
) {
  const context = await (await launched()).newContext({
    ...DEVICES[device],
    // Long movements make journeys slower, not truer.
    reducedMotion: 'reduce',
  });
  const page = await context.newPage();
  page.setDefaultTimeout(5000);
  const errors: string[] = [];
  const note = (text: string) => {
    if (expectedErrors?.test(text)) return;
    errors.push(text);
    journey.diagnostic(`The page's console: ${text}`);
  };
  page.on('pageerror', error => note(error.stack ?? error.message));
  page.on('console', message => {
    const { url } = message.location();
    // Browsers ask for an icon of their own accord.
    if (message.type() === 'error' && !url.endsWith('/favicon.ico')) {
      note(`${message.text()} (${url})`);
    }
  });
  journey.after(async () => {
    await context.close();
    assert.deepEqual(errors, [], 'The console shows errors');
  });
  // The journeys' own compiler marks functions with this helper, which the page does not have.
  await page.addInitScript('globalThis.__name = value => value');
  await page.goto(address);
  return page;
}
