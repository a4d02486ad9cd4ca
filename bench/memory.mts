// Heap, DOM nodes and listeners over ten rounds through all areas: `npm run bench memory`.
import type { CDPSession } from 'playwright-core';
import { createBackend } from '../backend/server';
import { makeVisit, type Tour, tours } from '../e2e/support/tours';
import { buildWeb } from '../scripts/webBuild.mjs';
import {
  launchBrowser,
  measureData,
  measureMemory,
  openPhone,
  releaseClosedScreen,
} from './browser';
import { report } from './report';

/** The first rounds load the chunks and fill the caches. */
const WARM_UP_ROUNDS = 2;
const ROUNDS = 10;
/**
 * The share by which a level figure may grow, because the history and the live data change. On the full
 * hour, Home can change by more than that.
 */
const TOLERANCE = { data: 0.03, nodes: 0.01, listeners: 0 };

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

// Each tour has its own page and realm, and nothing here is timed.
const names = ['broadcaster', 'football', 'basketball', 'golf', 'fight'] as const;
await Promise.all(names.map(name => measureTour(name, tours[name])));
await browser.close();
process.exit();

async function measureTour(name: string, { query, arrival, round }: Tour) {
  const page = await openPhone(browser);
  const session = await page.context().newCDPSession(page);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto(`${origin}/app/${query}`);
  for (const visit of arrival) await makeVisit(page, visit);
  // By then, the crash reporter has loaded, which takes half a megabyte and a listener.
  await page.waitForTimeout(20_000);

  async function measureAfter(rounds: number) {
    for (let count = 0; count < rounds; count++) {
      for (const visit of round) await makeVisit(page, visit);
    }
    // Lets the last screen close and the lists finish rendering.
    await page.waitForTimeout(3000);
    await releaseClosedScreen(page);
    return measure(session);
  }
  const early = await measureAfter(WARM_UP_ROUNDS);
  const late = await measureAfter(ROUNDS - WARM_UP_ROUNDS);
  await page.context().close();

  for (const [figure, title, unit] of [
    ['data', 'heap without compiled code', 'MB'],
    ['nodes', 'DOM nodes', ''],
    ['listeners', 'listeners', ''],
  ] as const) {
    const wholeHeap = `; whole heap ${early.heap.toFixed(1)} to ${late.heap.toFixed(1)}`;
    report(`${name} tour, round ${ROUNDS}: ${title}`, {
      value: late[figure],
      unit,
      atMost: early[figure] * (1 + TOLERANCE[figure]),
      detail: `${Number(early[figure].toFixed(2))} after round ${WARM_UP_ROUNDS}${figure === 'data' ? wholeHeap : ''}`,
    });
  }
}

async function measure(session: CDPSession) {
  const heap = await measureMemory(session);
  const data = await measureData(session);
  const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters');
  return { heap, data, nodes, listeners: jsEventListeners };
}
