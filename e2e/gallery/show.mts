// A picture of each page: `npx tsx e2e/gallery/show.mts buttons "splashInProgress&errors=1"`.
// A command given in `RUN` is run first: RUN="commands.showToast('Saved')" … show.mts shell
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.mjs';
import { buildWeb } from '../../scripts/webBuild.mjs';
import { serveFolder } from '../support/serveFolder';

const out = join(tmpdir(), 'velk-gallery');
const address = await serveFolder(await buildWeb({ project: import.meta.dirname, out }));
const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });

for (const page of process.argv.slice(2)) {
  const tab = await browser.newPage({
    viewport: { width: 390, height: 760 },
    deviceScaleFactor: 2,
  });
  tab.on('console', message => message.type() === 'error' && console.log(message.text()));
  tab.on('pageerror', error => console.log(error));
  await tab.goto(`${address}?page=${page}`);
  await tab.waitForTimeout(1500);
  if (process.env.RUN) {
    await tab.evaluate(process.env.RUN);
    await tab.waitForTimeout(800);
  }
  const picture = join(tmpdir(), `gallery-${page.replaceAll(/\W+/g, '-')}.png`);
  await tab.screenshot({ path: picture });
  console.log(picture);
}
await browser.close();
