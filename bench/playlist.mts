// Long frames in a playlist of 1,000 videos: `npm run bench playlist`.
import { createBackend } from '../backend/server';
import { openCollections } from '../e2e/support/openCollections';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, openPhone, reportFrames } from './browser';

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();
const page = await openPhone(browser);
// Registered before the navigation, so that requests during the first load get the empty answer
// too.
await page.route('**/promo-notification*', route => route.fulfill({ status: 204 }));
await page.goto(`${origin}/app/?realm=vlk.sandbox`);
await openCollections(page);
await page.getByRole('button', { name: /^A Thousand Days/ }).click();
await page.getByText('Day 1: The Harbour').waitFor();
await page.waitForTimeout(1000);

/** Scrolls at flick speed to one end, and waits there until nothing further loads. */
const scroll = (step: number) =>
  page
    .getByTestId('SCROLLABLE_LIST')
    .last()
    .evaluate(async (list, step) => {
      // Counts the frames in a row without movement. When further videos make the list longer,
      // scrollTop moves again and the count returns to 0. After 60 still frames, about a second at
      // 60 Hz, the loop ends.
      for (let framesAtEnd = 0; framesAtEnd < 60; ) {
        const before = list.scrollTop;
        // The browser clamps scrollTop to its range, so at either end the value stays as it was.
        list.scrollTop += step;
        framesAtEnd = list.scrollTop === before ? framesAtEnd + 1 : 0;
        await new Promise(requestAnimationFrame);
      }
    }, step);

await reportFrames(page, 'Playlist of 1,000 videos, paging to the end', () => scroll(120));
// Fails the run if paging stopped before the last video.
await page.getByText('Day 1000: The Dunes').waitFor();
await reportFrames(page, 'Playlist of 1,000 videos, scrolling back', () => scroll(-120));
await browser.close();
process.exit();
