/*
 * Opens the app through links and checks which screen each one lands on. A link arrives in the
 * hash of the first address, in a hash set while the app runs, or through the device page. In the
 * first two cases the page is the app itself, while the device page holds the app in the frame
 * `#screen`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getBackendUrl } from '../support/backendUrl';
import { openApp } from '../support/openApp';
import { openPage } from '../support/openPage';

const START = { timeout: 15_000 };

test('a launch link that needs an account opens after the sign-in', async journey => {
  const app = await openApp(journey, { query: '#ostrel://favourites' });
  await app.getByRole('textbox', { name: /email/i }).fill('robin@velk.example', START);
  const password = app.locator('input[type=password]');
  await password.fill('Robin-1234');
  await password.press('Enter');
  await app.getByRole('heading', { name: 'FAVORITES' }).waitFor(START);
});

test('a search link works twice, and a link to a section keeps the tab of another one', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.brae' });
  // Setting the hash changes the address without reloading the page, so the link reaches the app
  // that is already running.
  const openLink = (path: string) =>
    app.evaluate(link => {
      location.hash = link;
    }, `brae://${path}`);
  await app.getByRole('tab', { name: 'HOME' }).waitFor(START);
  const field = app.getByRole('searchbox');
  // Setting a hash equal to the current one fires no event, so the second round also shows that a
  // handled link does not stay in the way of the same link.
  for (const _ of [1, 2]) {
    await openLink('search?query=sea');
    await app.waitForFunction(() => document.querySelector('input')?.value === 'sea');
    // With `sea` still in the field, the wait of the next round would pass at once, even if the
    // link did nothing.
    await field.fill('');
  }
  await openLink('section/browse');
  await app.getByRole('button', { name: 'Back' }).click();
  await app.getByRole('tab', { name: 'SEARCH', selected: true }).waitFor();
});

test('the device page starts a SharePlay session, and opens links in a running and a closed app', async journey => {
  const page = await openPage(journey, `${await getBackendUrl()}/?os=ios`, {
    device: 'tablet',
  });
  // A frame locator looks up the frame again for each action, so `app` stays usable if opening the
  // closed app replaces the frame's content.
  const app = page.frameLocator('#screen');
  const openLink = async (link: string, state: 'running' | 'closed') => {
    await page.getByLabel('Link', { exact: true }).fill(link);
    await page.getByRole('button', { name: `Open in the ${state} app` }).click();
  };

  await page.getByText('Links and SharePlay').click();
  await page.getByRole('button', { name: /Start a SharePlay session/ }).click(START);
  await app.getByText('WATCHING NOW').waitFor(START);

  await openLink('https://link.ostrel.example/browse', 'running');
  await app.getByRole('tab', { name: 'BROWSE', selected: true }).waitFor();
  await app.locator('video').waitFor({ state: 'detached' });

  // This link has neither scheme nor host, unlike the full web address above.
  await openLink('history', 'closed');
  await app.getByRole('heading', { name: 'HISTORY', exact: true }).waitFor(START);
});

test('a promo opens its video, and the backend gets the response', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.sandbox' });
  const promo = app.getByTestId('PROMO_POP_UP_SCREEN');
  await promo.waitFor(START);
  const [request] = await Promise.all([
    app.waitForRequest(/promo-notification\/1$/),
    promo.getByRole('button', { name: 'Watch now' }).click(),
  ]);
  assert.equal(request.method(), 'PUT');
  await app.getByText('WATCHING NOW').waitFor(START);
});
