import assert from 'node:assert/strict';
import { test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';

const LOGO = '/assets/images/vlk.tarn/logo-large.png';

test('a failed theme download can be retried, and the theme is cached for the next start', async journey => {
  await backend.override({ path: LOGO, status: 503, times: 1 });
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
  // The cached theme applies without waiting for the realm.
  await backend.override({ path: '/realm-settings/realm/vlk.tarn', delayMs: 10_000, times: 1 });
  await app.reload();
  await app.locator('img[src^="blob:"]').first().waitFor({ state: 'attached' });
  assert.deepEqual(fetched, [LOGO]);
});

test('a network change does not replace the screen with the theme loader', async journey => {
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
