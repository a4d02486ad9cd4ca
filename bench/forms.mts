// Typing in the longest forms, and the country list: `npm run bench forms`.
import type { Page } from 'playwright-core';
import { createBackend } from '../backend/server';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, openPhone, reportKeystrokes, reportLongFrames } from './browser';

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

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

for (const { name, query, input, countries } of FORMS) {
  // A new page for each form keeps the state of one sign-up out of the next.
  const page = await openSignUp(query);
  await reportKeystrokes(page, `${name} sign-up form`, input);
  reportLongFrames(`${name} sign-up form, country list`, await timeListFrames(page, countries));
  await page.context().close();
}
await browser.close();
process.exit();

async function openSignUp(query: string) {
  const page = await openPhone(browser);
  // The promotion would cover the form.
  await page.route(/promo-notification/, route => route.fulfill({ status: 204 }));
  await page.goto(`${origin}/app/?realm=vlk.sandbox&${query}`);
  // The order matters, as each tap leads to the next button. The filter skips matches with the
  // same test ID that are in the document but not visible.
  for (const testID of ['SIDE_MENU_BUTTON', 'LOGIN_BUTTON', 'SIGN_UP_BUTTON']) {
    await page.getByTestId(testID).filter({ visible: true }).click();
  }
  await page.waitForTimeout(1500);
  return page;
}

/** The frame times from the tap until the list has scrolled to its end at flick speed. */
async function timeListFrames(page: Page, testID: string) {
  // The whole loop runs inside the page, so that no round trip to the test process adds to the
  // frame times.
  return page.getByTestId(testID).evaluate(async (box: HTMLElement) => {
    const frames: number[] = [];
    // The promise resolves with the frame's timestamp. It is taken before the tap, so the first
    // measured frame includes the work of the tap itself.
    let last = await new Promise(requestAnimationFrame);
    const nextFrame = async () => {
      const now = await new Promise(requestAnimationFrame);
      frames.push(now - last);
      last = now;
    };
    box.click();
    // These 40 frames cover the opening of the list, which has to be in the document by the time
    // they are over.
    for (let frame = 0; frame < 40; frame++) await nextFrame();
    const list = document.querySelector('[data-testid="ACTION_SHEET_SELECTION_LIST"]');
    if (!list) throw new Error('The list did not open');
    // Stops after 30 frames in a row at the end. If the list grows meanwhile, the count starts
    // again from 0.
    for (let atEnd = 0; atEnd < 30; ) {
      list.scrollTop += 60;
      await nextFrame();
      // The tolerance of one pixel is needed because scrollTop can be fractional while the two
      // heights are rounded.
      atEnd = list.scrollTop + list.clientHeight >= list.scrollHeight - 1 ? atEnd + 1 : 0;
    }
    return frames;
  });
}
