import assert from 'node:assert/strict';
import { after, type TestContext } from 'node:test';
import { type Browser, chromium } from 'playwright-core';

const DEVICES = {
  phone: { viewport: { width: 390, height: 844 }, hasTouch: true },
  tablet: { viewport: { width: 1180, height: 820 }, hasTouch: true },
};

export interface PageOptions {
  device?: keyof typeof DEVICES;
  /** Expected console errors. Any other error fails the test. */
  expectedErrors?: RegExp;
  /** The page's clock starts at this time, and `page.clock` controls it. */
  time?: number;
}

let browser: Promise<Browser> | undefined;
const getBrowser = () =>
  (browser ??= chromium.launch({
    executablePath: process.env.CHROMIUM_PATH || undefined,
    // Chromium's sandbox does not run as root, the usual user in a container.
    chromiumSandbox: process.getuid?.() !== 0,
  }));
after(async () => (await browser)?.close());

/** The sample content has broken images on purpose, which any page may happen to load. */
const MISSING_SAMPLE_IMAGE = /404 .*\/gone\//;

/** Opens a page in a fresh browser context. */
export async function openPage(
  journey: TestContext,
  url: string,
  { device = 'phone', expectedErrors, time }: PageOptions = {},
) {
  const context = await (await getBrowser()).newContext({
    ...DEVICES[device],
    // Animations would only slow the tests down.
    reducedMotion: 'reduce',
  });
  const page = await context.newPage();
  page.setDefaultTimeout(5000);
  const errors: string[] = [];
  const recordError = (text: string) => {
    if (MISSING_SAMPLE_IMAGE.test(text) || expectedErrors?.test(text)) return;
    errors.push(text);
    journey.diagnostic(`The page's console: ${text}`);
  };
  page.on('pageerror', error => recordError(error.stack || error.message));
  page.on('console', message => {
    const { url } = message.location();
    // Browsers request a favicon on their own.
    if (message.type() === 'error' && !url.endsWith('/favicon.ico')) {
      recordError(`${message.text()} (${url})`);
    }
  });
  journey.after(async () => {
    await context.close();
    assert.deepEqual(errors, [], 'The console shows errors');
  });
  // tsx wraps functions in this helper, which the page lacks.
  await page.addInitScript('globalThis.__name = value => value');
  if (time) await page.clock.install({ time });
  await page.goto(url);
  return page;
}
