// A download's time, memory and renders, and Home's frames meanwhile: `npm run bench downloads`.
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';
import { createBackend } from '../backend/server';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, measureMemory, openPhone, reportFrames } from './browser';
import { countRenders } from './countRenders';
import { report } from './report';

/** Milliseconds until each segment's response, as from a nearby CDN. */
const LATENCY = 30;
/** As many requests as the engine keeps in flight. */
const PARALLEL = 5;
/**
 * The number that measureRenders divides by. It belongs to that function's second 2000 ms wait, so
 * the two have to change together.
 */
const REPORTS_IN_2_S = 8;
const FILM = readFileSync('backend/media/files/signal-fires/360p.m4s');
/**
 * The first two "length@offset" ranges in the playlist, used as the init section and one media
 * segment. If nothing matches, both are undefined and slice returns an empty buffer.
 */
const [INIT_RANGE, SEGMENT_RANGE] =
  readFileSync('backend/media/files/signal-fires/360p.m3u8', 'utf8').match(/\d+@\d+/g) ?? [];

/**
 * A range of "1000@500" gives bytes 500 to 1499. The subarray is a view of FILM, so answering a
 * request copies nothing here.
 */
function slice(range = '') {
  const [length = 0, offset = 0] = range.split('@').map(Number);
  return FILM.subarray(offset, offset + length);
}

/** Serves "/<count>/master.m3u8", a film that repeats one segment so many times. */
const cdn = createServer((request, response) => {
  // "/300/film.m3u8" splits into an empty string, "300" and "film.m3u8". The playlists use
  // relative names, so the requests for segments keep the count in their path.
  const [, count, name = ''] = request.url?.split('/') ?? [];
  // The page comes from another port, so it needs the CORS header. Without no-store, the download
  // could take from the cache the segments that the direct fetch has just requested.
  response.setHeader('access-control-allow-origin', '*').setHeader('cache-control', 'no-store');
  const playlists: Record<string, () => string> = {
    'master.m3u8': () =>
      '#EXT-X-STREAM-INF:BANDWIDTH=320000,RESOLUTION=640x360,CODECS="avc1.4D401F,mp4a.40.2"\nfilm.m3u8',
    'film.m3u8': () =>
      [
        '#EXT-X-TARGETDURATION:4\n#EXT-X-PLAYLIST-TYPE:VOD\n#EXT-X-MAP:URI="init.mp4"',
        ...Array.from({ length: Number(count) }, (_, index) => `#EXTINF:4,\n${index}.m4s`),
        '#EXT-X-ENDLIST',
      ].join('\n'),
  };
  // Playlists are answered at once, and only media waits for LATENCY. With 5 requests in flight,
  // 300 segments take at least 60 rounds of 30 ms, or 1800 ms.
  if (playlists[name]) response.end(`#EXTM3U\n#EXT-X-VERSION:7\n${playlists[name]()}\n`);
  else
    setTimeout(
      () => response.end(slice(name === 'init.mp4' ? INIT_RANGE : SEGMENT_RANGE)),
      LATENCY,
    );
}).listen(0);
const cdnUrl = `http://localhost:${(cdn.address() as AddressInfo).port}`;

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

// The functions below are hoisted, but they read `origin` and `browser`, so these calls have to
// come after both constants. The runs follow one another, so that they don't compete for the CPU.
for (const count of [300, 1200]) await measureDownload(count);
await measureRenders();
for (const isDownloading of [false, true]) await measureScrolling(isDownloading);
await browser.close();
// The CDN server is still listening and would keep the process alive.
process.exit();

/** Opens Home, where every video is a film of `count` segments. */
async function openHome(count: number, prepare?: (page: Page) => Promise<unknown>) {
  const page = await openPhone(browser);
  // Runs before the navigation, because an init script only affects documents that load after it
  // was added.
  await prepare?.(page);
  await page.goto(`${origin}/app/?lab.D2G=true`);
  const button = page.getByRole('button', { name: /^Download: / }).first();
  await button.scrollIntoViewIfNeeded();
  // Waits for the splash to go and the idle prefetches to finish.
  await page.waitForTimeout(3000);
  // Only playback requests get the film's address, and all others go to the original fetch. The
  // address is passed as an argument because the function runs in the page and can't see this
  // module's variables.
  await page.evaluate(url => {
    const { fetch } = window;
    window.fetch = async (...request) =>
      String(request[0]).includes('/playback/vod/')
        ? Response.json({ hls: [{ url }] })
        : fetch(...request);
  }, `${cdnUrl}/${count}/master.m3u8`);
  // The click is left to the caller, so that baselines can be taken on a settled Home first.
  return { page, start: () => button.click() };
}

async function measureDownload(count: number) {
  const { page, start } = await openHome(count);
  // The baseline fetches the same segments in the same page, with as many requests in flight, so
  // that the ratio shows what the app adds to the network's time.
  const direct = await page.evaluate(
    async ({ base, total, parallel }) => {
      const startedAt = performance.now();
      let next = 0;
      async function work() {
        // The workers share `next`. It is read and raised before the await, so no two of them
        // fetch the same segment.
        while (next < total) await (await fetch(`${base}/${next++}.m4s`)).arrayBuffer();
      }
      await Promise.all(Array.from({ length: parallel }, work));
      return performance.now() - startedAt;
    },
    { base: `${cdnUrl}/${count}`, total: count, parallel: PARALLEL },
  );

  const client = await page.context().newCDPSession(page);
  const before = await measureMemory(client);
  const startedAt = performance.now();
  await start();
  // Samples memory while the download is under way: after a direct fetch of 2000 ms, this is 1600
  // ms from the click. A download no faster than the direct fetch can't have ended by then.
  await page.waitForTimeout(0.8 * direct);
  const heap = (await measureMemory(client)) - before;
  // This is the total at the moment of sampling, whereas `heap` is the growth since before the
  // click.
  const { backingStorageSize } = await client.send('Runtime.getHeapUsage');
  await page.waitForFunction(() => document.querySelector('[aria-label^="Delete Download"]'));
  const time = performance.now() - startedAt;
  const megabytes = (count * slice(SEGMENT_RANGE).length) / 2 ** 20;
  const name = `Download of ${megabytes.toFixed(0)} MB`;
  const detail = `${time.toFixed(0)} ms against ${direct.toFixed(0)} ms`;
  report(`${name}: time over a direct fetch`, { value: time / direct, atMost: 1.5, detail });
  report(`${name}: heap growth`, { value: heap, unit: 'MB' });
  report(`${name}: buffers`, { value: backingStorageSize / 2 ** 20, unit: 'MB' });
  await page.context().close();
}

async function measureRenders() {
  // The download has to outlast both waits. At 30 ms for each round of 5 requests, 3000 segments
  // take at least 18 seconds.
  const { page, start } = await openHome(3000, it => it.addInitScript(countRenders));
  const getRenders = () => page.evaluate(() => Number(Reflect.get(globalThis, 'renders')));
  await start();
  await page.waitForTimeout(2000);
  // The first two seconds leave out the renders that the click itself causes. If 40 more follow in
  // the next two, the result is 40 / 8 = 5.
  const before = await getRenders();
  await page.waitForTimeout(2000);
  const value = ((await getRenders()) - before) / REPORTS_IN_2_S;
  report('Components rendered per download progress report', { value });
  await page.context().close();
}

/** CPU time shows the download's share even on a busy machine, where frames are late anyway. */
async function measureScrolling(isDownloading: boolean) {
  const { page, start } = await openHome(3000);
  const client = await page.context().newCDPSession(page);
  await client.send('Performance.enable', { timeDomain: 'threadTicks' });
  async function getCpuTime() {
    const { metrics } = await client.send('Performance.getMetrics');
    // The metric is a running total in seconds, so callers subtract two readings. If it is
    // missing, NaN shows up in the report instead of a believable zero.
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
  }
  if (isDownloading) await start();
  await page.waitForTimeout(2000);

  // Wheel events go to whatever is under the pointer, so it is placed over the page's content
  // first.
  await page.mouse.move(195, 500);
  const before = await getCpuTime();
  const activity = `Scrolling Home ${isDownloading ? 'during' : 'without'} a download`;
  await reportFrames(page, activity, async () => {
    for (let step = 0; step < 100; step++) await page.mouse.wheel(0, 60);
  });
  report(`${activity}: main thread CPU`, { value: (await getCpuTime()) - before, unit: 'ms' });
  // The button for deleting appears when a download is complete. Had that happened during the
  // scrolling, part of the figure would describe an idle app.
  if (await page.locator('[aria-label^="Delete Download"]').count()) {
    throw new Error('The download ended before the measurement');
  }
  await page.context().close();
}
