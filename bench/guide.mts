// Long frames in the programme guides: `npm run bench guide`.
import type { Page } from 'playwright-core';
import { createBackend } from '../backend/server';
import { signIn } from '../e2e/support/signIn';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, openPhone, reportFrames } from './browser';

const TIMELINE = '[data-testid="EPG_TIMELINE"]';
const NOW_PLAYING_CHANNEL = 'vlk.sandbox_prod_epg_now_playing';

interface Guide {
  name: string;
  query: string;
  /** Leads from the app's start to the guide, with all of its channels loaded. */
  open(page: Page): Promise<void>;
  /** The guide subscribes to now-playing messages. */
  isRealtime: boolean;
}

const GUIDES: Guide[] = [
  {
    name: 'Guide screen of 20 channels',
    query: 'realm=vlk.dunmorebl&language=en_US',
    isRealtime: false,
    async open(page) {
      await signIn(page);
      // Counts from zero, so this is the fourth tab.
      await page.getByRole('tab').nth(3).click();
      await page.locator(TIMELINE).waitFor();
    },
  },
  {
    name: 'Section guide of 100 channels',
    query: 'realm=vlk.corvel',
    isRealtime: true,
    async open(page) {
      await page.locator(TIMELINE).waitFor();
      // Decoding video without a GPU would dominate the figures.
      await page.waitForFunction(() => document.querySelector('video')?.currentTime);
      // Pausing only after playback has begun matters twice: publishNowPlaying looks for the event
      // request that the player made.
      await page.evaluate(() => document.querySelector('video')?.pause());
      // Paging is measured here, while the channels load for the first time. The later scrolling
      // then finds them loaded.
      await reportFrames(page, 'Section guide, paging to 100 channels', () =>
        scroll(page, 'top', 1),
      );
      await page.getByRole('button', { name: 'Glengate', exact: true }).waitFor();
    },
  },
];

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

for (const { name, query, open, isRealtime } of GUIDES) {
  const page = await openPhone(browser);
  // Has to be installed before the app loads, since only timers created through the replaced
  // setInterval can be ticked.
  await page.addInitScript(exposeMinuteTick);
  await page.goto(`${origin}/app/?${query}`);
  await open(page);
  // Waits for the first scroll to now.
  await page.waitForTimeout(2000);

  await reportFrames(page, `${name}, scrolling down and up`, async () => {
    // The second call returns to the start, so the next measurement begins from the same place.
    await scroll(page, 'top', 1);
    await scroll(page, 'top', -1);
  });
  await reportFrames(page, `${name}, scrolling through time`, async () => {
    await scroll(page, 'left', 1);
    await scroll(page, 'left', -1);
  });
  await reportFrames(page, `${name}, 60 minute ticks`, async () => {
    for (let minute = 0; minute < 60; minute++) {
      // Passed as a string, because TypeScript knows no `tickMinute` on the page's window. The
      // wait that follows gives each tick time to render.
      await page.evaluate('tickMinute()');
      await page.waitForTimeout(80);
    }
  });
  if (isRealtime) {
    await reportFrames(page, `${name}, 10 now-playing messages`, async () => {
      for (let message = 0; message < 10; message++) await publishNowPlaying(page, message);
    });
  }
  await page.context().close();
}
await browser.close();
process.exit();

/** Scrolls at flick speed to one end, and waits there until nothing further loads. */
function scroll(page: Page, edge: 'left' | 'top', direction: 1 | -1) {
  return page.locator(TIMELINE).evaluate(
    async (timeline, { edge, step }) => {
      let scroller: Element | null = timeline;
      // The timeline itself scrolls sideways, but an ancestor scrolls vertically. The walk up ends
      // at null if none does, which leads to the error below.
      while (edge === 'top' && scroller && getComputedStyle(scroller).overflowY !== 'auto') {
        scroller = scroller.parentElement;
      }
      if (!scroller) throw new Error('The guide does not scroll');
      const offset = edge === 'top' ? 'scrollTop' : 'scrollLeft';
      // Needs 60 frames in a row without movement. Rows that load in the meantime let it move
      // again, which resets the count.
      for (let framesAtEnd = 0; framesAtEnd < 60; ) {
        const before = scroller[offset];
        scroller[offset] += step;
        // The browser limits the offset to the valid range. With an end at 1000, a step from 980
        // still moves to 1000, and the next one stays there and counts as the first frame at the
        // end.
        framesAtEnd = scroller[offset] === before ? framesAtEnd + 1 : 0;
        await new Promise(requestAnimationFrame);
      }
    },
    { edge, step: 60 * direction },
  );
}

/** Adds `tickMinute()`, which moves the clock on by a minute and runs the minute timers. */
function exposeMinuteTick() {
  // The originals are kept because the replacements call them. This function is sent to the page
  // as source text, so it can't use anything from the module around it.
  const { now } = Date;
  const { setInterval, clearInterval } = window;
  const timers = new Map<number | undefined, () => void>();
  let skipped = 0;
  Date.now = () => now() + skipped;
  Object.assign(window, {
    setInterval(handler: () => void, interval: number) {
      const id = setInterval(handler, interval);
      // Only intervals of exactly one minute are recorded. They also keep running in real time,
      // like all the others.
      if (interval === 60_000) timers.set(id, handler);
      return id;
    },
    clearInterval(id?: number) {
      // Otherwise a tick would run the handler of a timer that the app has already cleared.
      timers.delete(id);
      clearInterval(id);
    },
    tickMinute() {
      if (timers.size === 0) throw new Error('No minute timer is running');
      // The clock moves before the handlers run, so that they read the new minute. After 60 ticks
      // it is 3,600,000 ms, or one hour, ahead.
      skipped += 60_000;
      for (const handler of timers.values()) handler();
    },
  });
}

async function publishNowPlaying(page: Page, number: number) {
  const episode = `Breaking news ${number}`;
  // The inline player has requested the first channel's event, and the others follow it in order.
  const firstEventId = await page.evaluate(() => {
    const urls = performance.getEntriesByType('resource').map(({ name }) => name);
    // Takes the first event ID among the requested URLs. Without a match, Number(undefined) is
    // NaN, which the check below turns into an error.
    return Number(/\/event\/(\d+)/.exec(urls.join())?.[1]);
  });
  if (!firstEventId) throw new Error('No channel is playing');
  // Pairs channels 101 to 200 with consecutive events: if the first event is 5000, channel 103
  // gets 5002.
  const programmingInfo = Array.from({ length: 100 }, (_, index) => ({
    channelId: 101 + index,
    liveEventId: firstEventId + index,
    currentProgramme: { episode: { localisedValues: { en_US: episode } } },
  }));
  // Starts listening before the message is published, so that a quick delivery isn't missed. The
  // number in the title tells this delivery from the earlier ones.
  const delivery = page.waitForResponse(
    async response =>
      response.url().includes('/subscribe/') && (await response.text()).includes(episode),
  );
  await page.request.post(`${origin}/__dev/publish`, {
    data: { channel: NOW_PLAYING_CHANNEL, message: JSON.stringify({ programmingInfo }) },
  });
  await delivery;
  // The response has arrived by now, but the guide still has to render it within the measured
  // time.
  await page.waitForTimeout(200);
}
