// What scrolling through 1,000 cards costs: `npx tsx bench/list.mts`.
import { chromium } from 'playwright-core';
import { createBackend } from '../backend/server';
import { serveFolder } from '../e2e/support/serveFolder';
import { findChromium } from '../scripts/chromium.mjs';
import { buildWeb } from '../scripts/webBuild.mjs';
import { countRenders } from './countRenders';

const gallery = await buildWeb({ project: 'e2e/gallery', out: 'dist/e2e/gallery' });
const address = await serveFolder(gallery);
const backend = `http://localhost:${await createBackend().listen()}`;
const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
const page = await browser.newPage({ viewport: { width: 390, height: 760 } });

await page.addInitScript('globalThis.__name = value => value');
await page.addInitScript(countRenders);
await page.goto(`${address}?page=list&backend=${backend}`);
await page.getByRole('button').first().waitFor();
await page.waitForTimeout(1000);

const figures = await page.evaluate(async () => {
  const renders = () => Number(Reflect.get(globalThis, 'renders'));
  const scroller = [...document.querySelectorAll('*')].find(
    ({ scrollHeight, clientHeight }) => scrollHeight > 100 * clientHeight && clientHeight > 0,
  );
  if (!scroller) throw new Error('The list is not there');
  let longTasks = 0;
  new PerformanceObserver(list => {
    longTasks += list.getEntries().length;
  }).observe({ type: 'longtask' });

  const before = renders();
  let frames = 0;
  // About as fast as a strong flick, all the way down.
  while (scroller.scrollTop + scroller.clientHeight < scroller.scrollHeight - 1) {
    scroller.scrollTop += 120;
    frames += 1;
    await new Promise(requestAnimationFrame);
  }
  await new Promise(resolve => setTimeout(resolve, 500));
  return { renders: renders() - before, longTasks, frames };
});
console.log(`Renders while 1,000 cards scroll by: ${figures.renders}`);
console.log(`Tasks over 50 ms meanwhile: ${figures.longTasks}`);
await browser.close();
process.exit();
