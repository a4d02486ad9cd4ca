/*
 * Starts the app in a browser, waits until HOME is selected, then opens BROWSE and waits until
 * that tab is selected.
 */
import { test } from 'node:test';
import { openApp } from '../support/openApp';

test('the app starts on the realm’s first tab, and the others open', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.ostrel' });
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor({ timeout: 15_000 });
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await app.getByRole('tab', { name: 'BROWSE', selected: true }).waitFor();
});
