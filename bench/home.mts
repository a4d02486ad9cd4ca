// Launch, Home's scrolling and the first opening of Browse: `npm run bench home`.
import type { Page } from 'playwright-core';
import { createBackend } from '../backend/server';
import { serveFolder } from '../e2e/support/serveFolder';
import { buildWeb } from '../scripts/webBuild.mjs';
import {
  CPUS,
  launchBrowser,
  median,
  openPhone,
  RENDERED_BY_REACT,
  reportTasks,
  slowDown,
  timeUntilRendered,
} from './browser';
import { report } from './report';

const RUNS = 5;
/** The time that the targets allow for the splash. */
const SPLASH_HOLD = 2000;
const FIRST_CARD = '[data-testid="HOME_SCREEN"] button[aria-label$=", Live"]';
const BROWSE_CARD = '[data-testid="BROWSE_SCREEN"] button img';
const TARGETS = { 1: { launch: 1.12, browse: 150 }, 4: { launch: 1.35, browse: 600 } };

const blank = await serveFolder(await buildWeb({ project: 'bench/blank', out: 'dist/blank' }));
await buildWeb({ out: 'dist/web' });
const app = `http://localhost:${await createBackend().listen()}/app/`;
const browser = await launchBrowser();

for (const { slowdown, suffix } of CPUS) {
  const runs = { blank: [] as number[], card: [] as number[], browse: [] as number[] };
  // Interleaved, so that machine noise affects all of them equally.
  for (let run = 0; run < RUNS; run++) {
    runs.blank.push(await timeUntilRendered(browser, blank, RENDERED_BY_REACT, slowdown));
    runs.card.push(await timeUntilRendered(browser, app, FIRST_CARD, slowdown));
    runs.browse.push(await onHome(slowdown, timeBrowse));
  }
  const [card, floor] = [median(runs.card), median(runs.blank) + SPLASH_HOLD];
  report(`Launch to the first card, against a blank app plus the splash${suffix}`, {
    value: card / floor,
    unit: '×',
    atMost: TARGETS[slowdown].launch,
    detail: `${card.toFixed(0)} ms against ${floor.toFixed(0)} ms`,
  });
  report(`First opening of the Browse tab${suffix}`, {
    value: median(runs.browse),
    unit: 'ms',
    atMost: TARGETS[slowdown].browse,
  });
  await onHome(slowdown, page =>
    reportTasks(page, `Scrolling through all of Home${suffix}`, () => scrollToEnd(page)),
  );
}
await reportRealSlowdown();
await browser.close();
process.exit();

/** Chromium slows the CPU by interrupting it, which costs more than its rate on a virtual machine. */
async function reportRealSlowdown() {
  const [, { slowdown }] = CPUS;
  const ratios: number[] = [];
  for (let run = 0; run < RUNS; run++)
    ratios.push((await timeLayouts(slowdown)) / (await timeLayouts(1)));
  report(`Measured effect of slowing the CPU ${slowdown}×`, { value: median(ratios), unit: '×' });
}

/** Milliseconds for a fixed amount of script and layout. */
async function timeLayouts(slowdown: number) {
  const page = await openPhone(browser);
  await slowDown(page, slowdown);
  const time = await page.evaluate(() => {
    const startedAt = performance.now();
    for (let round = 0; round < 200; round++) {
      document.body.innerHTML = `<p>Line ${round}</p>`.repeat(100);
      document.body.getBoundingClientRect();
    }
    return performance.now() - startedAt;
  });
  await page.context().close();
  return time;
}

async function onHome<Result>(slowdown: number, run: (page: Page) => Promise<Result>) {
  const page = await openPhone(browser);
  await page.goto(app);
  await page.locator(FIRST_CARD).first().waitFor();
  // Waits for the splash to go and the idle prefetches to finish.
  await page.waitForTimeout(3000);
  await slowDown(page, slowdown);
  const result = await run(page);
  await page.context().close();
  return result;
}

/** Milliseconds from the tap until the first card has been painted. */
function timeBrowse(page: Page) {
  return page.getByRole('tab', { name: 'BROWSE' }).evaluate(async (tab: HTMLElement, card) => {
    const tappedAt = performance.now();
    tab.click();
    while (!document.querySelector(card)) await new Promise(requestAnimationFrame);
    // A task that is queued in an animation frame runs after that frame's paint.
    await new Promise(resolve => setTimeout(resolve));
    return performance.now() - tappedAt;
  }, BROWSE_CARD);
}

/** Scrolls at flick speed, and waits at the end until no further page loads. */
function scrollToEnd(page: Page) {
  return page.evaluate(async () => {
    const scroller = [...document.querySelectorAll('*')].find(
      ({ scrollHeight, clientHeight }) => clientHeight > 500 && scrollHeight > clientHeight + 500,
    );
    if (!scroller) throw new Error('Home does not scroll');
    for (let framesAtEnd = 0; framesAtEnd < 60; ) {
      const before = scroller.scrollTop;
      scroller.scrollTop += 60;
      framesAtEnd = scroller.scrollTop === before ? framesAtEnd + 1 : 0;
      await new Promise(requestAnimationFrame);
    }
  });
}
