// Time to the first frame, renders during playback, mini player drag and leaks: `npm run bench video`.
import type { Page } from 'playwright-core';
import { createBackend } from '../backend/server';
import { buildWeb } from '../scripts/webBuild.mjs';
import {
  launchBrowser,
  measureData,
  measureMemory,
  median,
  openPhone,
  releaseClosedScreen,
  reportFrames,
} from './browser';
import { countRenders } from './countRenders';
import { report } from './report';

const RUNS = 7;
const VIDEOS = 30;
const LOADING_STEP = 250;
const FILM = /^Signal Fires, /;
const LIVE = /, Live$/;
const SHAKA = 'node_modules/shaka-player/dist/shaka-player.compiled-es2021.js';

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

// The measurements run one after another, so that they do not compete for the processor.
await measureFirstFrame('on demand', FILM);
await measureFirstFrame('live', LIVE);
await measurePlayback();
await measureLeaks();
await browser.close();
process.exit();

async function openHome(query = '', prepare?: (page: Page) => Promise<unknown>) {
  const page = await openPhone(browser);
  // Init scripts have to be added before the navigation, or they would miss the app's start.
  await prepare?.(page);
  await page.goto(`${origin}/app/${query}`);
  await page.getByRole('button', { name: LIVE }).first().waitFor();
  // Waits for the splash to go and the idle prefetches to finish.
  await page.waitForTimeout(3000);
  return page;
}

/** Taps a card and waits for the first frame. Times are in milliseconds. */
async function play(page: Page, name: RegExp) {
  const card = page.getByRole('button', { name }).first();
  // A trial click waits until the card can be clicked but does not click it. The real click
  // happens inside the page, so the time includes neither this wait nor the round trip to the
  // browser.
  await card.click({ trial: true });
  return card.evaluate(async (element: HTMLElement) => {
    // Drops earlier entries, so that the requests read below belong to this tap.
    performance.clearResourceTimings();
    const tappedAt = performance.now();
    // Set up before the click, so that the insertion of the video cannot be missed. The first
    // video in the document is taken, so an earlier player must be gone by now.
    const firstFrame = new Promise(resolve => {
      const observer = new MutationObserver(() => {
        const video = document.querySelector('video');
        if (!video) return;
        observer.disconnect();
        video.requestVideoFrameCallback(resolve);
      });
      observer.observe(document.body, { childList: true, subtree: true });
    });
    element.click();
    await firstFrame;
    // The frame counts only once the loading step has uncovered it.
    while (document.querySelector('[aria-hidden=true] video'))
      await new Promise(requestAnimationFrame);
    const total = performance.now() - tappedAt;

    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    // Adds up the time in which at least one matching request was running. Requests at 0–100,
    // 50–150 and 200–220 ms add 100, 50 and 20, so 170 ms. This relies on the entries being sorted
    // by start time, as the browser returns them.
    let backend = 0;
    let busyUntil = 0;
    for (const { name, startTime, responseEnd } of requests) {
      if (!/\/(vod|event)\/|(chapters|thumbnails)\.vtt/.test(name)) continue;
      // Parallel requests count once.
      backend += Math.max(0, responseEnd - Math.max(startTime, busyUntil));
      busyUntil = Math.max(busyUntil, responseEnd);
    }
    return { total, backend, stream: requests.find(it => it.name.includes('.m3u8'))?.name ?? '' };
  });
}

async function close(page: Page) {
  await page.goBack();
  // The trial click succeeds only once nothing covers the tab any more, so the next tap starts
  // from a usable home screen.
  await page.getByRole('tab', { name: 'HOME' }).click({ trial: true });
}

/**
 * Plays the app's stream with Shaka alone, as the baseline for the target. The clock stops at the
 * first frame, before the player is destroyed.
 */
function playInBareShaka(page: Page, stream: string) {
  return page.evaluate(async url => {
    const startedAt = performance.now();
    const video = document.body.appendChild(document.createElement('video'));
    // Browsers may block autoplay with sound, and then no frame would come.
    video.autoplay = video.muted = true;
    const firstFrame = new Promise<number>(resolve =>
      video.requestVideoFrameCallback(() => resolve(performance.now())),
    );
    const player = new (Reflect.get(globalThis, 'shaka').Player)();
    await player.attach(video);
    await player.load(url);
    const time = (await firstFrame) - startedAt;
    await player.destroy();
    video.remove();
    return time;
  }, stream);
}

async function measureFirstFrame(kind: string, card: RegExp) {
  const page = await openHome();
  const barePage = await openPhone(browser);
  await barePage.goto(`${origin}/health`);
  await barePage.addScriptTag({ path: SHAKA });

  const runs: { total: number; backend: number; bare: number }[] = [];
  for (let run = 0; run < RUNS; run++) {
    // The app's run supplies the stream address for the bare run, which starts after the app's
    // player has closed, so that the two do not load at the same time.
    const { stream, ...times } = await play(page, card);
    await close(page);
    runs.push({ ...times, bare: await playInBareShaka(barePage, stream) });
  }
  const reportRun = (name: string, { total, backend, bare }: (typeof runs)[number]) =>
    report(name, {
      value: total,
      unit: 'ms',
      atMost: LOADING_STEP + backend + 2 * bare,
      detail: `backend ${backend.toFixed(0)} ms, bare player ${bare.toFixed(0)} ms`,
    });
  // Each median is taken separately, so the three figures can come from different runs.
  const [total = 0, backend = 0, bare = 0] = (['total', 'backend', 'bare'] as const).map(field =>
    median(runs.map(run => run[field])),
  );
  reportRun(`Tap to the first frame, ${kind}`, { total, backend, bare });
  // The first run is also part of the medians. It is reported again because it alone includes what
  // the app loads only once.
  if (runs[0]) reportRun(`Tap to the first frame, ${kind}, first after launch`, runs[0]);
  await Promise.all([page.context().close(), barePage.context().close()]);
}

async function measurePlayback() {
  // Only the player view takes this prop.
  const page = await openHome('?lab.enableMiniPlayer=true', it =>
    it.addInitScript(countRenders, 'emit'),
  );
  const getRenders = () => page.evaluate(() => Number(Reflect.get(globalThis, 'renders')));
  await play(page, FILM);
  // Keeps the renders of the player's opening out of the count.
  await page.waitForTimeout(2000);
  const before = await getRenders();
  await page.waitForTimeout(13_000);
  const value = (await getRenders()) - before;
  report('Renders outside the player view in 13 s of playback', { value, atMost: 0 });

  await page.goBack();
  // Hovering puts the mouse on the mini player, so that the press below starts the drag there.
  await page.getByRole('button', { name: 'Expand player' }).hover();
  await reportFrames(page, 'Dragging the mini player', async () => {
    await page.mouse.down();
    await page.mouse.move(100, 150, { steps: 60 });
    await page.mouse.move(300, 300, { steps: 60 });
    await page.mouse.up();
    await page.waitForTimeout(300);
  });
  await page.context().close();
}

/** An init script that keeps the ids of the pending timers in `window.timers`. */
function trackTimers() {
  const timers = new Set<number>();
  // Takes the browser's own functions before they are replaced; otherwise the wrappers would call
  // themselves.
  const { setTimeout, setInterval, clearTimeout } = window;
  const add = (id: number) => timers.add(id) && id;
  // Acts only on ids that are still pending, so clearing a timer twice or after it fired does
  // nothing. Intervals can be cleared this way too, because browsers keep both kinds in one list
  // of ids.
  const clear = (id: number) => timers.delete(id) && clearTimeout(id);
  Object.assign(window, {
    timers,
    setTimeout(callback: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) {
      // A timeout leaves the set when it fires, whereas an interval stays until it is cleared.
      const id: number = setTimeout(() => timers.delete(id) && callback(...args), delay);
      return add(id);
    },
    setInterval: (callback: () => void, delay?: number) => add(setInterval(callback, delay)),
    clearTimeout: clear,
    clearInterval: clear,
  });
}

async function measureLeaks() {
  const page = await openHome('', it => it.addInitScript(trackTimers));
  const client = await page.context().newCDPSession(page);
  // Holds the media requests that have started but neither finished nor failed.
  const mediaRequests = new Set<unknown>();
  page.on('request', it => it.url().includes('/media/') && mediaRequests.add(it));
  page.on('requestfinished', it => mediaRequests.delete(it));
  page.on('requestfailed', it => mediaRequests.delete(it));

  async function openAndClose(count: number) {
    for (let video = 0; video < count; video++) {
      // Alternates between the film and a live event, so ten rounds play five of each.
      await play(page, video % 2 ? LIVE : FILM);
      await close(page);
    }
    await page.waitForTimeout(1000);
    // Longer than a live playlist takes to be reloaded.
    const lateRequest = await page.waitForRequest(/\/media\//, { timeout: 5000 }).catch(() => null);
    await releaseClosedScreen(page);
    const memory = await measureMemory(client);
    const data = await measureData(client);
    const { nodes, jsEventListeners } = await client.send('Memory.getDOMCounters');
    const timers = await page.evaluate(() => Reflect.get(globalThis, 'timers').size);
    // A request that began after the closing counts even if it has already finished, since a
    // closed player should load nothing.
    const requests = mediaRequests.size + (lateRequest ? 1 : 0);
    return { memory, data, nodes, listeners: jsEventListeners, timers, requests };
  }
  // By then, the crash reporter has loaded, which adds a listener.
  await page.waitForTimeout(20_000);
  // The first videos compile the player's code and fill the image cache.
  const before = await openAndClose(10);
  const after = await openAndClose(VIDEOS);
  const name = `After ${VIDEOS} more videos`;
  const heap = `whole heap ${before.memory.toFixed(1)} to ${after.memory.toFixed(1)} MB`;
  report(`${name}: data growth`, { value: after.data - before.data, unit: 'MB', detail: heap });
  for (const count of ['nodes', 'listeners', 'timers'] as const) {
    // A negative difference also meets the target: 1,200 nodes after 1,204 gives -4.
    report(`${name}: additional ${count}`, { value: after[count] - before[count], atMost: 0 });
  }
  // An absolute number, not a difference, because even one request left from the first round is
  // too many.
  report(`${name}: running media requests`, { value: after.requests, atMost: 0 });
}
