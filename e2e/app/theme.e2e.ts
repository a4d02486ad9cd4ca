/*
 * Checks how the app gets the name and logo of its realm: built in, downloaded, taken from the
 * cache, or replaced while it runs. The tests make the backend fail, delay or change an answer,
 * always before the step that requests it. Image addresses and the splash screen then show which
 * path the app took.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';

const LOGO = '/assets/images/vlk.tarn/logo-large.png';

test('a realm without a downloaded theme has its own name and logo', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.kest' });
  await app
    .locator('#root img[src$="/realms/vlk.kest/largeLogo.png"]')
    .first()
    .waitFor({ state: 'attached' });
  assert.equal(await app.title(), 'Kest');
});

test('a failed theme download can be retried, and the theme is cached for the next start', async journey => {
  // Only the first request for the logo fails, so the retry gets the real file.
  await backend.override({ path: LOGO, status: 503, times: 1 });
  const app = await openApp(journey, { query: '?realm=vlk.tarn', expectedErrors: /logo-large/ });
  const retry = app.getByRole('button', { name: 'Retry' });
  await retry.waitFor({ timeout: 15_000 });

  // Recording starts after the failed download. One logo in the list at the end therefore means
  // that the retry fetched it and the reload did not.
  const fetched: string[] = [];
  app.on('request', request => {
    const { pathname } = new URL(request.url());
    if (pathname.startsWith('/assets/images')) fetched.push(pathname);
  });
  await retry.click();
  await app.getByTestId('SPLASH_SCREEN').waitFor({ state: 'hidden' });
  // The cached theme applies without waiting for the realm.
  await backend.override({ path: '/realm-settings/realm/vlk.tarn', delayMs: 10_000, times: 1 });
  await app.reload();
  // A `blob:` address means that the image is made from data the page holds, not loaded from the
  // server.
  await app.locator('img[src^="blob:"]').first().waitFor({ state: 'attached' });
  assert.deepEqual(fetched, [LOGO]);
});

test('the theme of a changed realm is set up when the network returns, and then gives way to the app', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.tarn', expectedErrors: /ERR_INTERNET/ });
  // The reload is used to catch a real answer, which is the basis for the changed realm below.
  const [response] = await Promise.all([app.waitForResponse(/realm-settings/), app.reload()]);
  const realm = await response.json();
  const waitForSplashToEnd = () =>
    app.waitForFunction(() => !document.querySelector('[data-testid="SPLASH_SCREEN"]'));
  // The splash of this start has to be gone before the observer is set, or it would be taken for
  // the later one.
  await app.getByTestId('SPLASH_SCREEN').first().waitFor();
  await waitForSplashToEnd();

  // With every file in the cache, it is too short for `waitFor`.
  const splash = app.evaluate(
    () =>
      new Promise<void>(resolve => {
        // Runs on each change of the document; resolving a promise again has no effect.
        const checkSplash = () =>
          document.querySelector('[data-testid="SPLASH_SCREEN"]') && resolve();
        new MutationObserver(checkSplash).observe(document, { childList: true, subtree: true });
      }),
  );
  // Pointing the large logo at the small one is enough to make this theme differ from the stored
  // one.
  const body = { ...realm, settings: { ...realm.settings, LARGE_LOGO: realm.settings.LOGO } };
  await backend.override({ path: '/realm-settings/realm/vlk.tarn', body });
  await app.context().setOffline(true);
  await app.context().setOffline(false);
  // Awaited only now, because the splash follows from the network's return, while the observer had
  // to be running before it.
  await splash;
  await waitForSplashToEnd();
});
