/*
 * Starts the web app in a browser, once normally through its tab bar and once with its scripts
 * blocked.
 */
import { test } from 'node:test';
import { openApp } from '../support/openApp';

test('the app starts on the realm’s first tab, and the others open', async journey => {
  const app = await openApp(journey, {
    query: '?realm=vlk.ostrel',
  });
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor({ timeout: 15_000 });
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await app.getByRole('tab', { name: 'BROWSE', selected: true }).waitFor();
});

test('the launch screen shows before any script, and offers a retry when the bundle fails', async journey => {
  const app = await openApp(journey, { expectedErrors: /ERR_FAILED/ });
  // The page was already loaded by openApp, so the block takes effect with the reload below.
  await app.route('**/*.js', request => request.abort());
  await app.reload();
  await app.getByRole('img', { name: 'Ostrel' }).waitFor();
  await app.getByText('could not be loaded').waitFor();

  // Unblocking has to come before the click, or the retry would request the same scripts and fail
  // again.
  await app.unroute('**/*.js');
  await app.getByRole('button', { name: 'Try again' }).click();
  await app.getByRole('tab', { selected: true }).waitFor({ timeout: 15_000 });
  await app.locator('#launch-screen').waitFor({ state: 'detached' });
});
