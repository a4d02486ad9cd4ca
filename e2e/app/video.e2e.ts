/*
 * Plays films, playlists, live events and a channel, and checks that playback survives resuming,
 * turning, shrinking and changing tabs. The helpers take an `App`, so they work on a page as well
 * as on the frame inside the device page. Where a test must prove that the same video goes on, it
 * keeps a handle to the element, because a locator would also accept a new one. Each test starts
 * from a reset backend.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { backend } from '../support/backend';
import { getBackendUrl } from '../support/backendUrl';
import { openApp } from '../support/openApp';
import { openPage } from '../support/openPage';
import {
  type App,
  getPosition,
  openPlayerSection,
  pressControl,
  START,
  waitUntilClosed,
  waitUntilPlaying,
} from '../support/playback';
import { pressBack } from '../support/pressBack';

beforeEach(() => backend.reset());

/** Some streams of the catalogue are broken on purpose. */
const expectedErrors = /\/missing\//;

/**
 * `exact` matters for a text name only; a pattern is matched as it is written.
 */
const button = (app: App, name: string | RegExp) =>
  app.getByRole('button', { name, exact: true }).first();

/**
 * The function runs in the page and cannot see `width`, so the value is passed as an argument.
 */
const waitForVideoWidth = (app: App, width: number) =>
  app.waitForFunction(expected => document.querySelector('video')?.clientWidth === expected, width);

/** Rows render only near the viewport. */
async function scrollTo(app: Page, target: Locator) {
  await app.getByRole('heading').first().waitFor(START);
  await app.mouse.move(195, 500);
  // Stops after 100 turns without an error, which leaves a missing target to the caller's next
  // action. Waiting for a frame gives the page a chance to render new rows.
  for (let steps = 0; steps < 100 && !(await target.isVisible()); steps++) {
    await app.mouse.wheel(0, 300);
    await app.evaluate(() => new Promise(requestAnimationFrame));
  }
}

test('a film resumes where it was left, and a live event plays', async journey => {
  const app = await openApp(journey, { expectedErrors });
  await button(app, /^Signal Fires, /).click(START);
  assert.ok((await waitUntilPlaying(app)) < 10);
  await pressControl(app, 'Forward 10 seconds');
  await pressControl(app, 'Forward 10 seconds');
  // `played` has a separate range for each stretch that was played, so a second range shows that
  // the video runs again after the jump. Without a video the value is NaN and the test is false.
  await app.waitForFunction(() => Number(document.querySelector('video')?.played.length) > 1);
  // The text is compared as a prefix: after two jumps of ten seconds it matches a progress such as
  // 21. The wait precedes Back, which sends this beacon.
  const lastBeacon = app.waitForResponse(
    it => it.request().postData()?.includes('"progress":2') === true,
  );
  await pressControl(app, 'Back');
  await lastBeacon;
  await waitUntilClosed(app);

  await button(app, /^Signal Fires, /).click();
  // The film was left at 20 or later; 19 allows a second of tolerance.
  assert.ok((await waitUntilPlaying(app)) >= 19);
  await pressBack(app);
  await waitUntilClosed(app);

  await button(app, /, Live$/).click();
  await waitUntilPlaying(app);
  const duration = await app
    .locator('video')
    .first()
    .evaluate((it: HTMLVideoElement) => it.duration);
  assert.ok(duration > 3600, 'A live stream has no end');
});

test('a playlist moves on to the next video, and broken sources are skipped', async journey => {
  const app = await openPlayerSection(journey, expectedErrors);
  await button(app, /^Play all$/i).click();
  await waitUntilPlaying(app);
  // The handle stays with this one element, which makes it possible to check below that it left
  // the page.
  const first = await app.locator('video').first().elementHandle();
  await pressControl(app, 'Next');
  await app.getByRole('heading', { name: 'Starts in Spanish' }).first().waitFor();
  await waitUntilPlaying(app);
  assert.equal(await first?.evaluate(it => it.isConnected), false);
  await pressBack(app);
  await waitUntilClosed(app);

  const card = button(app, /^The first sources fail/);
  await scrollTo(app, card);
  await card.click();
  await waitUntilPlaying(app);
});

test('turning the phone shows the same playback in full screen', async journey => {
  const page = await openPage(journey, await getBackendUrl(), { device: 'tablet', expectedErrors });
  await page
    .frameLocator('#screen')
    .getByRole('button', { name: /^Signal Fires, / })
    .click(START);
  // The main frame comes first in the list, the app's frame second. A real frame is needed here
  // because a frame locator cannot evaluate functions.
  const [, app] = page.frames();
  assert.ok(app);
  await waitUntilPlaying(app);
  const video = await app.locator('video').first().elementHandle();
  const portraitWidth = await app.evaluate(() => innerWidth);

  await page.getByRole('checkbox', { name: 'Turned' }).check();
  await app.waitForFunction(() => {
    // Without a video the sizes are undefined and equal to nothing, so the wait goes on.
    const { clientWidth, clientHeight } = document.querySelector('video') ?? {};
    return innerWidth > innerHeight && clientWidth === innerWidth && clientHeight === innerHeight;
  });
  await pressControl(app, 'Exit full screen');
  await waitForVideoWidth(app, portraitWidth);
  // The element from before the turn is still in the page and running, so playback was not set up
  // anew.
  assert.ok(await video?.evaluate((it: HTMLVideoElement) => it.isConnected && !it.paused));

  await page.getByRole('radio', { name: 'Cellular' }).check();
  await app.getByText('You are not connected to Wi-Fi').waitFor();
  await waitUntilClosed(app);
});

test('the mini player keeps playing, snaps to a corner, expands and closes', async journey => {
  const app = await openApp(journey, { query: '?lab.enableMiniPlayer=true', expectedErrors });
  await button(app, /^Signal Fires, /).click(START);
  const startedAt = await waitUntilPlaying(app);
  await pressControl(app, 'Mini player');
  await waitForVideoWidth(app, 196);
  await app.getByRole('tab', { name: 'BROWSE' }).click();

  const miniPlayer = button(app, 'Expand player');
  await miniPlayer.hover();
  await app.mouse.down();
  // The drop point is in the upper left part of the page, and the player then moves on to the
  // corner by itself: 12 from the left edge and less than 100 from the top.
  await app.mouse.move(100, 200, { steps: 5 });
  await app.mouse.up();
  await app.waitForFunction(() => {
    const { x, y } = document.querySelector('video')?.getBoundingClientRect() ?? {};
    return x === 12 && Number(y) < 100;
  });

  await miniPlayer.click();
  await waitForVideoWidth(app, 390);
  // Having passed the position from before the shrinking, the film was not started again.
  assert.ok((await getPosition(app)) > startedAt);
  // The keyboard and screen readers must not reach the covered tabs.
  await app.locator('[inert] [role=tablist]').first().waitFor({ state: 'attached' });
  await pressBack(app);
  await button(app, 'Close').click();
  await waitUntilClosed(app);
  await app.getByRole('tab', { name: 'BROWSE', selected: true }).waitFor();
});

test('a channel plays inline, fills the page in full screen and stops on another tab', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.corvel', expectedErrors });
  // Nothing is clicked before this, so the channel has to start by itself.
  await waitUntilPlaying(app);
  await pressControl(app, 'Enter full screen');
  await app.getByRole('tab', { name: 'HOME' }).waitFor({ state: 'hidden' });
  await app.waitForFunction(() => document.querySelector('video')?.clientHeight === innerHeight);
  await pressControl(app, 'Exit full screen');

  await app.getByRole('tab', { name: 'BROWSE' }).click();
  // Leaving the tab has to remove the video, not just hide it, and returning starts it again
  // without a click.
  await waitUntilClosed(app);
  await app.getByRole('tab', { name: 'HOME' }).click();
  await waitUntilPlaying(app);
});
