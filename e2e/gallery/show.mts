// A picture of each page: `npx tsx e2e/gallery/show.mts buttons "splashInProgress&errors=1"`.
// "cards&device=tablet&size=1180x820" is drawn in a window of that size.
// A command given in `RUN` is run first: RUN="commands.showToast('Saved')" … show.mts shell
import '../../scripts/settings.mjs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { createBackend } from '../../backend/server';
import { findChromium } from '../../scripts/chromium.mjs';
import { buildWeb } from '../../scripts/webBuild.mjs';
import { serveFolder } from '../support/serveFolder';

const out = join(tmpdir(), 'velk-gallery');
const address = await serveFolder(await buildWeb({ project: import.meta.dirname, out }));
const backend = `http://localhost:${await createBackend().listen()}`;
const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });

function sizeOf(page: string) {
  const [width, height] = (page.match(/size=(\d+x\d+)/)?.[1] ?? '390x760').split('x');
  return { width: Number(width), height: Number(height) };
}

for (const page of process.argv.slice(2)) {
  const tab = await browser.newPage({
    viewport: sizeOf(page),
    deviceScaleFactor: 2,
  });
  tab.on('console', message => message.type() === 'error' && console.log(message.text()));
  tab.on('pageerror', error => console.log(error));
  // The app asks its own host for what the backend serves.
  await tab.route(/\/(api|assets\/fonts)\//, route =>
    route.continue({ url: `${backend}/${route.request().url().slice(address.length)}` }),
  );
  await tab.goto(`${address}?page=${page}&backend=${backend}`);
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
process.exit();
