/*
 * Makes the app's lazily loaded script files fail in different ways and checks that it shows an
 * error, recovers, or carries on without them. `openWithout` starts the app with a route that
 * breaks the matching files, and the tests later remove that route to let a new attempt succeed.
 * The last test checks instead that the first bundle stays small and free of lazy code.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { setTimeout as delay } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import type { Page, Route } from 'playwright-core';
import { FIRST_BUNDLE_LIMIT } from '../../scripts/webBuild.mjs';
import { openApp } from '../support/openApp';

/**
 * The last alternative is the syntax error a browser raises when it runs an HTML page as a script,
 * as `respondWithPage` provokes.
 */
const expectedErrors = /\/_expo\/static\/js\/|ERR_INTERNET_DISCONNECTED|Unexpected token '<'/;
const timeout = 15_000;

const respondNotFound = (route: Route) => route.fulfill({ status: 404 });
const respondWithPage = (route: Route) => route.fulfill({ body: '<html>' });
const abort = (route: Route) => route.abort();

/** Starts the app with the matching chunks failing, and returns the URLs that were requested. */
async function openWithout(
  journey: TestContext,
  chunk: RegExp,
  fail: (route: Route) => unknown,
  query = '',
) {
  const app = await openApp(journey, { query, expectedErrors });
  const requests: string[] = [];
  // Leaving the page and going back starts the app a second time, now with the route in place, so
  // failures and counts cover that whole start.
  await app.goto('about:blank');
  await app.route(chunk, route => {
    requests.push(route.request().url());
    return fail(route);
  });
  await app.goBack();
  return { app, requests };
}

const getRetry = (app: Page) => app.getByRole('button', { name: 'Retry' }).first();
const waitForHome = (app: Page) =>
  app.getByRole('heading', { name: 'THE LONG LIGHT' }).first().waitFor({ timeout });

for (const [failure, chunk, fail] of [
  ['an area that returns 404', /\/browse-\w+\.js$/, respondNotFound],
  ['an area that returns an HTML page', /\/browse-\w+\.js$/, respondWithPage],
  ['a shared chunk whose request is aborted', /\/shared-\w+\.js$/, abort],
] as const) {
  test(`${failure} shows an error after a few requests, and Retry loads it`, async journey => {
    const { app, requests } = await openWithout(journey, chunk, fail);
    await getRetry(app).waitFor({ timeout });
    // Gives late attempts time to show up before they are counted. The limit grows with the number
    // of distinct files: 18 requests for one URL, 36 for two.
    await delay(1000);
    // The prefetch and the screens have three attempts for each area that needs the file.
    assert.ok(requests.length <= 18 * new Set(requests).size, `${requests.length} requests`);

    // The route has to go first, or Retry would run into the same failure.
    await app.unroute(chunk);
    await getRetry(app).click();
    await waitForHome(app);

    // The drawer navigates from the tab that appeared last, so the late screen got `didAppear`.
    await app.getByRole('button', { name: 'Menu' }).click();
    await app
      .getByRole('navigation')
      .getByRole('button', { name: 'PREFERENCES' })
      .click({ timeout });
    await app.getByRole('button', { name: 'Back' }).first().waitFor();
  });
}

test('a chunk that was lost offline loads without Retry when the network is back', async journey => {
  const chunk = /\/browse-\w+\.js$/;
  const { app } = await openWithout(journey, chunk, abort);
  await getRetry(app).waitFor({ timeout });
  // Going offline before the route is removed makes the next attempt fail because of the network.
  await app.context().setOffline(true);
  await app.unroute(chunk);
  await getRetry(app).click();
  await getRetry(app).waitFor();

  // No click follows: the app must notice the connection and load the chunk itself.
  await app.context().setOffline(false);
  await waitForHome(app);
});

test('a chunk whose request hangs times out into an error', async journey => {
  // The handler never answers, so the request stays pending.
  const { app } = await openWithout(journey, /\/browse-\w+\.js$/, () => {});
  // The fake clock must exist before the reload, so that the app's timeouts are set on it.
  await app.clock.install();
  await app.reload();
  await app.getByRole('tab', { name: 'HOME' }).waitFor({ timeout });
  // Each attempt may have its own timeout, so time moves in steps until the error appears, by at
  // most 20 × 15 s, or five minutes.
  for (let step = 0; step < 20 && !(await getRetry(app).isVisible()); step++) {
    await app.clock.fastForward(15_000);
  }
  await getRetry(app).waitFor();
});

test('the cookie notice and its Markdown are requested again after a failure', async journey => {
  const [notice, markdown] = [/\/CookieNotification-\w+\.js$/, /\/Document-\w+\.js$/];
  const { app, requests } = await openWithout(journey, notice, abort, '?realm=vlk.corvel');
  await app.route(markdown, respondNotFound);
  // Three failed attempts have to pass before the notice is let through; only then does its text
  // get requested, and fail in turn.
  while (requests.length < 3) await app.waitForEvent('requestfailed', { timeout });
  await app.unroute(notice);

  await app.waitForResponse(markdown, { timeout: 2 * timeout });
  const close = app.getByRole('button', { name: 'Close' });
  // A notice without its text must not be shown, not even as an empty box with a Close button.
  assert.equal(await close.count(), 0, 'The notice is shown without its text');

  await getRetry(app).waitFor({ timeout: 2 * timeout });
  await app.unroute(markdown);
  await getRetry(app).click();
  await app
    .getByText(/cookies/i)
    .first()
    .waitFor();
});

test('a promotion that cannot load leaves the app usable', async journey => {
  const chunk = /\/popUps-\w+\.js$/;
  const { app, requests } = await openWithout(journey, chunk, abort, '?realm=vlk.sandbox');
  while (requests.length < 3) await app.waitForEvent('requestfailed', { timeout });
  await app.getByRole('button', { name: 'Menu' }).click();
  await app.getByRole('navigation').waitFor();
  // The failure stays silent, since a promotion is not worth an error on the screen.
  assert.equal(await getRetry(app).count(), 0);
});

test('the page loads only the first bundle, which is small and holds none of the lazy code', async journey => {
  const app = await openApp(journey, { expectedErrors });
  const urls = await app
    .locator('script[defer]')
    .evaluateAll(scripts => scripts.map(script => script.getAttribute('src') ?? ''));
  assert.equal(urls.length, 1);
  const bundle = await (await app.request.get(new URL(String(urls[0]), app.url()).href)).text();
  // Measured after compression and in units of 1024 bytes, so 102400 bytes count as 100.0 KB.
  const size = gzipSync(bundle).length / 1024;
  assert.ok(size <= FIRST_BUNDLE_LIMIT, `The first bundle has ${size.toFixed(1)} KB`);
  // `SizeAnimation` is shared by several areas.
  assert.ok(!bundle.includes('should be set for SizeAnimation'));
});
