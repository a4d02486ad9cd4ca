import '../../scripts/testSettings.mjs';
import { chromium, type Page } from 'playwright-core';
import { createBackend } from '../../backend/server';
import { findChromium } from '../../scripts/chromium.mjs';
import { buildWeb } from '../../scripts/webBuild.mjs';
import { serveFolder } from '../support/serveFolder';

function getViewport(page: string) {
  const [width, height] = (page.match(/size=(\d+x\d+)/)?.[1] ?? '390x760').split('x');
  return { width: Number(width), height: Number(height) };
}

/** Builds the gallery and starts a browser and a backend for it. */
export async function openGallery() {
  const folder = await buildWeb({ project: 'e2e/gallery', out: 'dist/e2e/gallery' });
  const galleryUrl = await serveFolder(folder);
  const backend = `http://localhost:${await createBackend().listen()}`;
  const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });

  /** `prepare` runs before the page loads. */
  return async function openPage(page: string, prepare?: (tab: Page) => Promise<void>) {
    const tab = await browser.newPage({ viewport: getViewport(page), deviceScaleFactor: 2 });
    tab.on('console', message => message.type() === 'error' && console.log(message.text()));
    tab.on('pageerror', error => console.log(error));
    // The app sends API and font requests to its own origin, so they are forwarded.
    await tab.route(/\/(api|assets\/fonts)\//, route =>
      route.continue({ url: `${backend}/${route.request().url().slice(galleryUrl.length)}` }),
    );
    await prepare?.(tab);
    await tab.goto(`${galleryUrl}?page=${page}&backend=${backend}`);
    return tab;
  };
}
