// Typing in the longest forms, and the country list: `npm run bench forms`.
import type { Page } from 'playwright-core';
import { createBackend } from '../backend/server';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, openPhone } from './browser';

/** The sandbox realm has the longest sign-up form. */
const FORMS = [
  {
    name: 'Flow',
    query: 'lab.enableNewAuthflow=true',
    input: 'FORM_FIRSTNAME',
    countries: 'FORM_ADDRESSCOUNTRYCODE',
  },
  {
    name: 'Legacy',
    query: 'lab.enableNewAuthflow=false',
    input: 'FORM_FIRSTNAME',
    countries: 'FORM_PHONECOUNTRYCODE',
  },
];
const TEXT = 'The quick brown fox jumps over the lazy dog';

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

for (const { name, query, input, countries } of FORMS) {
  const page = await openSignUp(query);
  const times = await timeKeystrokes(page, input);
  const p95 = times.sort((a, b) => a - b)[Math.floor(0.95 * times.length)] ?? Number.NaN;
  console.log(
    `${name} form, script and layout per keystroke: ${p95.toFixed(1)} ms at the 95th percentile`,
  );
  const frames = await timeListFrames(page, countries);
  console.log(
    `${name} form, country list: ${frames.filter(time => time > 50).length} of ${frames.length} frames over 50 ms,`,
    `the longest ${Math.max(...frames).toFixed(0)} ms`,
  );
  await page.context().close();
}
await browser.close();
process.exit();

async function openSignUp(query: string) {
  const page = await openPhone(browser);
  // The promotion would cover the form.
  await page.route(/promo-notification/, route => route.fulfill({ status: 204 }));
  await page.goto(`${origin}/app/?realm=vlk.sandbox&${query}`);
  for (const testID of ['SIDE_MENU_BUTTON', 'LOGIN_BUTTON', 'SIGN_UP_BUTTON']) {
    await page.getByTestId(testID).filter({ visible: true }).click();
  }
  await page.waitForTimeout(1500);
  return page;
}

/** Uses the browser's own counters, so that deferred renders count too. */
async function timeKeystrokes(page: Page, testID: string) {
  const client = await page.context().newCDPSession(page);
  await client.send('Performance.enable');
  const getBusyTime = async () =>
    (await client.send('Performance.getMetrics')).metrics
      .filter(({ name }) => /^(Script|Layout|RecalcStyle)Duration$/.test(name))
      .reduce((sum, { value }) => sum + 1000 * value, 0);

  await page.getByTestId(testID).click();
  const times: number[] = [];
  for (const key of [...TEXT, ...Array.from(TEXT, () => 'Backspace')]) {
    const before = await getBusyTime();
    await page.keyboard.press(key);
    await page.waitForTimeout(50);
    times.push((await getBusyTime()) - before);
  }
  return times;
}

/** The frame times from the tap until the list has scrolled to its end at flick speed. */
async function timeListFrames(page: Page, testID: string) {
  return page.getByTestId(testID).evaluate(async (box: HTMLElement) => {
    const frames: number[] = [];
    let last = await new Promise(requestAnimationFrame);
    const nextFrame = async () => {
      const now = await new Promise(requestAnimationFrame);
      frames.push(now - last);
      last = now;
    };
    box.click();
    for (let frame = 0; frame < 40; frame++) await nextFrame();
    const list = document.querySelector('[data-testid="ACTION_SHEET_SELECTION_LIST"]');
    if (!list) throw new Error('The list did not open');
    for (let atEnd = 0; atEnd < 30; ) {
      list.scrollTop += 60;
      await nextFrame();
      atEnd = list.scrollTop + list.clientHeight >= list.scrollHeight - 1 ? atEnd + 1 : 0;
    }
    return frames;
  });
}
