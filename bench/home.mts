// Home's start-up time, scrolling and memory: `npm run bench home`.
import type { Page } from 'playwright-core';
import { createBackend } from '../backend/server';
import { serveFolder } from '../e2e/support/serveFolder';
import { buildWeb } from '../scripts/webBuild.mjs';
import {
  launchBrowser,
  measureMemory,
  median,
  openPhone,
  RENDERED_BY_REACT,
  timeUntilRendered,
} from './browser';

const RUNS = 7;
const VISITS = 10;
/** The splash stays for this long after the services are built. */
const SPLASH_HOLD = 2000;
const FIRST_CARD = '[data-testid="HOME_SCREEN"] button[aria-label$=", Live"]';

const blank = await serveFolder(await buildWeb({ project: 'bench/blank', out: 'dist/blank' }));
await buildWeb({ out: 'dist/web' });
const app = `http://localhost:${await createBackend().listen()}/app/`;
const browser = await launchBrowser();

const runs = { blank: [] as number[], card: [] as number[] };
for (let run = 0; run < RUNS; run++) {
  runs.blank.push(await timeUntilRendered(browser, blank, RENDERED_BY_REACT));
  runs.card.push(await timeUntilRendered(browser, app, FIRST_CARD));
}
const card = median(runs.card);
const ratio = (card - SPLASH_HOLD) / median(runs.blank);
console.log(
  `Navigation to the first card: ${card.toFixed(0)} ms,`,
  `without the ${SPLASH_HOLD} ms of the splash ${ratio.toFixed(2)} of a blank app`,
);

const page = await openPhone(browser);
await page.goto(app);
await page.locator(FIRST_CARD).first().waitFor();
// Waits for the splash to go and the idle prefetches to finish.
await page.waitForTimeout(3000);
console.log(`Frames over 50 ms while all of home scrolls by: ${await countLongFrames(page)}`);

const client = await page.context().newCDPSession(page);
await visitTabs(page);
const before = await measureMemory(client);
for (let visit = 1; visit < VISITS; visit++) await visitTabs(page);
const after = await measureMemory(client);
console.log(
  `Memory after ${VISITS} visits of each tab: ${after.toFixed(1)} MB, ${before.toFixed(1)} after one`,
);
await browser.close();
process.exit();

function countLongFrames(home: Page) {
  return home.evaluate(async () => {
    const scroller = [...document.querySelectorAll('*')].find(
      ({ scrollHeight, clientHeight }) => clientHeight > 500 && scrollHeight > clientHeight + 500,
    );
    if (!scroller) throw new Error('Home does not scroll');
    const nextFrame = () => new Promise(requestAnimationFrame);
    let longFrames = 0;
    let atEnd = 0;
    let last = performance.now();
    // Scrolls at flick speed, and waits at the end until no further page loads.
    while (atEnd < 60) {
      scroller.scrollTop += 60;
      await nextFrame();
      const now = performance.now();
      if (now - last > 50) longFrames += 1;
      last = now;
      const isAtEnd = scroller.scrollTop + scroller.clientHeight >= scroller.scrollHeight - 1;
      atEnd = isAtEnd ? atEnd + 1 : 0;
    }
    return longFrames;
  });
}

async function visitTabs(visited: Page) {
  // The tab bar comes first in the page; a guide row's channel strip has tabs too.
  const tabBar = visited.getByRole('tablist').first();
  for (const tab of await tabBar.getByRole('tab').all()) {
    await tab.click();
    await visited.waitForTimeout(300);
  }
}
