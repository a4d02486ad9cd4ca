/*
 * Plays films, live streams and ads from the local backend in a real browser and checks how the
 * video engine behaves. Each test opens its own page with `openEngine`, renders a source with
 * `play`, and waits with `until` for a condition inside the page. The page's global `engine` takes
 * the commands and holds the state, progress and recorded events, while `video` gives the
 * content's actual element. What the engine reports to servers is checked by polling the backend's
 * `__dev` endpoints.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import type { EngineSource, VideoEngineProps } from '@/platform/videoEngine/types';
import { mediaUrls } from '../../backend/media/urls';
import { getBackendUrl } from '../support/backendUrl';
import { openPage } from '../support/openPage';
import { serveFolder } from '../support/serveFolder';
import type { EngineProbe } from './Engine';

declare const engine: EngineProbe;
/** The content's element; an ad has a second one. */
declare const video: HTMLVideoElement | undefined;

const folder = process.env.GALLERY_FOLDER ?? 'dist/e2e/gallery';

/**
 * Resolves once the page has set its global `engine`, so tests can use it at once. Errors that a
 * test provokes must match `expectedErrors`.
 */
async function openEngine(journey: TestContext, expectedErrors?: RegExp) {
  const backend = await getBackendUrl();
  const galleryUrl = await serveFolder(folder, backend);
  const page = await openPage(journey, `${galleryUrl}?page=engine&idle`, { expectedErrors });
  page.setDefaultTimeout(15_000);
  await page.waitForFunction(() => 'engine' in globalThis);
  await page.evaluate(() => {
    // A getter looks the element up at each access, so checks see the current one after the engine
    // replaces or removes it.
    Object.defineProperty(globalThis, 'video', { get: () => document.querySelector('video') });
  });
  // Renders a source, the long film unless `source` has another `uri`. The id stays '1' unless
  // given, so a second call with the same id stands for the same source with new props.
  const play = (source: Partial<EngineSource>, props?: Partial<VideoEngineProps>) =>
    page.evaluate(
      next => {
        // Cleared before rendering, so later checks see only the events that follow this call.
        engine.events = [];
        engine.render(next);
      },
      { ...props, source: { id: '1', uri: mediaUrls.film(backend, 'long-light'), ...source } },
    );
  // The check is sent to the browser as text, so it can use page globals such as `engine` and
  // `video`, but no variables of the test.
  return { page, backend, play, until: (check: () => unknown) => page.waitForFunction(check) };
}

const getEvents = (page: Page) => page.evaluate(() => engine.events.map(({ type }) => type));
const hasStarted = () => engine.events.some(({ type }) => type === 'started');

/**
 * Polls up to 101 times, 100 ms apart, because reports arrive some time after the action. The last
 * attempt also goes through `assert.match`, so a timeout fails with the body in its message.
 */
async function waitForBackend(url: string, expected: RegExp) {
  for (let attempt = 0; ; attempt++) {
    const body = await (await fetch(url)).text();
    if (expected.test(body) || attempt === 100) return assert.match(body, expected);
    await new Promise(resolve => setTimeout(resolve, 100));
  }
}

test('a film resumes, switches tracks while playing, replays, and is released', async journey => {
  const { page, backend, play, until } = await openEngine(journey);
  const requests: string[] = [];
  page.on('request', request => requests.push(request.url()));
  const source = {
    startPosition: 23,
    audioLanguage: 'spa',
    subtitles: [{ language: 'en', format: 'vtt', uri: mediaUrls.subtitles(backend, 'en') }],
    muxData: { envKey: 'key', videoTitle: 'The Long Light' },
  };
  await play(source);
  // The upper limit tells a start at 23 from one that began elsewhere and happened to pass that
  // point.
  await until(() => video && video.currentTime > 23.1 && video.currentTime < 28);
  assert.ok(!requests.some(url => url.includes('audio-en')));
  assert.deepEqual(await page.evaluate(() => engine.state.textTracks.map(it => it.language)), [
    'en',
    'es',
    'fr',
  ]);

  // Seeks back to 23 first, so that each language is checked against the same line of the film. An
  // index of -1 finds no track and gives null, which turns the subtitles off.
  const selectText = (index: number) =>
    page.evaluate(at => {
      engine.handle.seekTo(23);
      engine.handle.selectTextTrack(engine.state.textTracks[at]?.id ?? null);
    }, index);
  await selectText(0);
  await until(() => engine.state.cueText.startsWith('Nobody spoke.'));
  await selectText(2);
  await until(() => engine.state.cueText.startsWith('Personne ne parlait.') && !video?.paused);
  await selectText(-1);
  assert.equal(await page.evaluate(() => engine.state.cueText), '');

  // The wait is set up before the switch, so a fast request cannot be missed.
  await Promise.all([
    page.waitForRequest(/audio-en\.m4s/),
    page.evaluate(() => engine.handle.selectAudioTrack(engine.state.audioTracks[0]?.id ?? '')),
  ]);
  // Still just one `loaded`: switching tracks has not loaded the film again.
  assert.deepEqual(await getEvents(page), ['loaded', 'started']);

  await play(source, { rate: 2, resizeMode: 'cover' });
  // Far past the end, so the film ends at once.
  await page.evaluate(() => engine.handle.seekTo(999));
  await until(() => engine.state.status === 'ended');
  await page.evaluate(() => engine.handle.play());
  await until(() => video?.playbackRate === 2 && video.currentTime > 0 && video.currentTime < 20);
  // `play` cleared the events, so this covers both the new props and the replay: neither loads the
  // source again.
  assert.ok(!(await getEvents(page)).includes('loaded'));

  await page.evaluate(() => engine.render(null));
  await until(() => !video);
  await waitForBackend(`${backend}/__dev/video-analytics`, /The Long Light.*"playing".*"viewend"/);
});

test('a seek while a stream loads takes the place of its start position', async journey => {
  const { page, play, until } = await openEngine(journey);
  // The seek follows without waiting for the film to load. A position below 20 shows that 0 has
  // won over 63.
  await play({ startPosition: 63 });
  await page.evaluate(() => engine.handle.seekTo(0));
  await until(() => video && video.currentTime > 0.3 && video.currentTime < 20);
});

test('a live stream starts at a date, goes live, and survives a loss of network', async journey => {
  const { page, backend, play, until } = await openEngine(journey, /ERR_INTERNET_DISCONNECTED/);
  const startDate = Date.now() - 120_000;
  await play({ uri: mediaUrls.live(backend), isLive: true, startDate });
  await until(hasStarted);
  const { date, behind } = await page.evaluate(() => ({
    date: engine.progress?.date ?? 0,
    behind: (engine.progress?.seekable.end ?? 0) - (video?.currentTime ?? 0),
  }));
  // The stream was asked to start 120 seconds ago, so the end of the seekable range should be
  // about that far ahead; 90 to 130 leaves room for segment lengths and loading.
  assert.ok(Math.abs(date - startDate) < 5000 && behind > 90 && behind < 130, `${date} ${behind}`);

  // The new id makes this another source. Its date lies an hour before the first one, further back
  // than the stream reaches.
  await play({
    id: '2',
    uri: mediaUrls.live(backend),
    isLive: true,
    startDate: startDate - 3_600_000,
  });
  await until(hasStarted);
  const getDelay = () => page.evaluate(() => Date.now() - (engine.progress?.date ?? 0));
  assert.ok((await getDelay()) > 200_000, 'A date before the live window started live');

  await page.context().setOffline(true);
  // Going to the live edge needs segments that are not buffered, so a request has to fail while
  // offline.
  await Promise.all([
    page.waitForEvent('requestfailed'),
    page.evaluate(() => engine.handle.seekToLiveEdge()),
  ]);
  await until(() => engine.state.isBuffering);
  await page.context().setOffline(false);
  await until(
    () => !engine.state.isBuffering && Date.now() - (engine.progress?.date ?? 0) < 40_000,
  );
  const resumedAt = await page.evaluate(() => video?.currentTime ?? 0);
  // Buffering that has ended is not enough: the position must also move on.
  await page.waitForFunction(time => video && video.currentTime > time + 0.2, resumedAt);
});

test('what is buffered keeps playing while requests fail', async journey => {
  const { page, play, until } = await openEngine(journey, /ERR_FAILED/);
  // At double speed the buffer is used up sooner, which keeps the test short.
  await play({}, { rate: 2 });
  await until(() => engine.progress && engine.progress.bufferedPosition > 10);
  // Keeps this very element, to tell later whether it is still the one in the page.
  const element = await page.locator('video').elementHandle();
  await page.route('**/media/**', route => route.abort());
  // With all media requests aborted, playback can get past 8 seconds only from the buffer, which
  // reached beyond 10.
  await until(() => video && video.currentTime > 8);
  await page.unrouteAll();
  await until(() => engine.progress && engine.progress.bufferedPosition > 20);
  assert.ok(await element?.evaluate(it => it.isConnected), 'The stream was loaded again');
});

test('a missing segment fails, and a retry continues at the same position', async journey => {
  const { page, play, until } = await openEngine(journey, /404/);
  await play({});
  await until(hasStarted);
  await page.route(/\.m4s/, route => route.fulfill({ status: 404 }));
  // Position 50 is not buffered yet, so the seek requests segments and gets the 404.
  await page.evaluate(() => engine.handle.seekTo(50));
  await until(() => engine.events.some(it => it.type === 'error' && it.error.kind === 'source'));
  await page.unrouteAll();
  await page.evaluate(() => engine.handle.retry());
  await until(() => video && video.currentTime > 50.1 && engine.state.status === 'ready');
});

test('a pod of ads plays first and is tracked, and a broken ad is dropped', async journey => {
  const { page, backend, play, until } = await openEngine(journey, /500/);
  await play({ adTagUrl: mediaUrls.adTag(backend, 'pod') });
  for (const check of [
    () => engine.state.ad?.position === 1,
    () => engine.state.ad?.position === 2,
  ]) {
    await until(check);
    // Neither the seek nor the early skip may have an effect. The content is still at 0
    // afterwards, and the first ad is tracked as complete. Speeding up the ad's own element, the
    // second one, shortens the wait.
    await page.evaluate(() => {
      engine.handle.seekTo(30);
      engine.handle.skipAd();
      const ad = document.querySelectorAll('video')[1];
      if (ad) ad.playbackRate = engine.state.ad?.position === 1 ? 8 : 2;
    });
  }
  await until(() => engine.adProgress?.skippableIn === 0);
  assert.equal(await page.evaluate(() => video?.currentTime), 0);
  await page.evaluate(() => engine.handle.skipAd());
  await until(hasStarted);
  assert.equal(
    (await getEvents(page)).join(' '),
    'loaded adStarted adEnded adStarted adEnded started',
  );
  const trackingUrl = `${backend}/__dev/ad-tracking`;
  for (const call of ['wrapper/impression', 'first/midpoint', 'first/complete', 'second/skip']) {
    await waitForBackend(trackingUrl, new RegExp(call));
  }

  // None of these ads may show up in the events: the film starts as if there were no ad.
  for (const kind of ['failing', 'hanging', 'hanging-media'] as const) {
    await play({ id: kind, adTagUrl: mediaUrls.adTag(backend, kind) });
    await until(hasStarted);
    assert.deepEqual(await getEvents(page), ['loaded', 'started'], kind);
  }
  await waitForBackend(trackingUrl, /coast\/error-402/);
});
