import assert from 'node:assert/strict';
import { test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';

const LOGO = '/assets/images/vlk.tarn/logo-large.png';

test('a theme whose download fails is fetched by a retry, and is there at the next start', async journey => {
  await backend.answer({ path: LOGO, status: 503, times: 1 });
  const app = await openApp(journey, { query: '?realm=vlk.tarn', expectedErrors: /logo-large/ });
  const retry = app.getByRole('button', { name: 'Retry' });
  await retry.waitFor({ timeout: 15_000 });

  const fetched: string[] = [];
  app.on('request', request => {
    const { pathname } = new URL(request.url());
    if (pathname.startsWith('/assets/images')) fetched.push(pathname);
  });
  await retry.click();
  await app.getByTestId('SPLASH_SCREEN').waitFor({ state: 'hidden' });
  // The theme of last time does not wait for the realm.
  await backend.answer({ path: '/realm-settings/realm/vlk.tarn', delayMs: 10_000, times: 1 });
  await app.reload();
  await app.locator('img[src^="blob:"]').first().waitFor({ state: 'attached' });
  assert.deepEqual(fetched, [LOGO]);
});

test('a change of the network closes no screen for the theme', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.tarn', expectedErrors: /ERR_INTERNET/ });
  await app.getByTestId('SPLASH_SCREEN').first().waitFor();
  await app.waitForFunction(() => !document.querySelector('[data-testid="SPLASH_SCREEN"]'));
  const screen = await app.evaluateHandle(() => document.elementFromPoint(195, 400));
  const realm = app.waitForResponse(/realm-settings/);
  await app.context().setOffline(true);
  await app.context().setOffline(false);
  await realm;
  assert.ok(await screen.evaluate(element => element?.isConnected));
});
