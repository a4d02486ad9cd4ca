/*
 * Covers the home screen: its rows and shortcuts, refreshing, lost connections, failing or
 * malformed responses, blocked events and a right-to-left layout. Most steps find a row by its
 * heading and then check its place on screen or the number of requests to /content/home. That
 * count starts afresh with the backend's reset, and openHome returns only once the HOME tab is
 * selected.
 */
import assert from 'node:assert/strict';
import { beforeEach, type TestContext, test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import type { PageOptions } from '../support/openPage';
import { waitUntilClosed, waitUntilPlaying } from '../support/playback';
import { pressBack } from '../support/pressBack';

beforeEach(() => backend.reset());

const BROKEN_IMAGE = '/gone/';

async function openHome(journey: TestContext, options?: PageOptions) {
  const app = await openApp(journey, options);
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor({ timeout: 15_000 });
  return app;
}

/**
 * Exact names are also case-sensitive, so the capitals matter: a row sent as "Row" is found under
 * "ROW".
 */
const title = (app: Page, name: string) => app.getByRole('heading', { name, exact: true });

/** Waits until the target is on screen, at most `lowest` pixels from the top. */
async function waitUntilScrolledTo(lowest: number, target: Locator) {
  await target.waitFor();
  const end = Date.now() + 5000;
  // NaN fails both comparisons, so the loop runs at least once, and it goes on while the target
  // has no box.
  let top = Number.NaN;
  // Being visible isn't enough, since a target above the window has a box as well. With a limit of
  // 120, a top of 90 ends the loop, while 20 and 400 keep it going until five seconds have passed.
  while (!(top > 30 && top < lowest) && Date.now() < end) {
    top = (await target.boundingBox())?.y ?? Number.NaN;
  }
  assert.ok(top > 30 && top < lowest, `The target is at y = ${top}`);
}

test('home starts with heroes and scrolls to its last row', async journey => {
  const app = await openHome(journey);
  await title(app, 'THE LONG LIGHT').waitFor();
  await title(app, 'LIVE NOW').waitFor();

  const last = title(app, 'FOR THE WHOLE FAMILY');
  await app.mouse.move(200, 500);
  // The number of turns is limited, so a row that never comes ends the loop after 40 turns and
  // fails at the wait below. The short pause gives further rows time to load.
  for (let turns = 0; turns < 40 && !(await last.isVisible()); turns++) {
    await app.mouse.wheel(0, 800);
    await app.waitForTimeout(150);
  }
  await last.waitFor();
  await app.getByRole('tab', { name: 'HOME' }).click();
  await waitUntilScrolledTo(800, title(app, 'THE LONG LIGHT'));
});

test('a shortcut fetches its row and scrolls to it', async journey => {
  const app = await openHome(journey, { device: 'tablet' });
  await app.getByRole('button', { name: 'Made you laugh' }).click();
  await waitUntilScrolledTo(120, title(app, 'MADE YOU LAUGH'));
  // Opening home asks for 18 rows and the shortcut causes one more request, for 20. Query values
  // are strings, hence the quotes.
  const pages = await backend.queries('/content/home');
  assert.deepEqual(
    pages.map(({ rpp }) => rpp),
    ['18', '20'],
  );
});

test('pull to refresh reloads home', async journey => {
  const app = await openHome(journey);
  await title(app, 'LIVE NOW').waitFor();
  const refreshed = app.waitForResponse(/\/content\/home/);
  await app.mouse.move(200, 250);
  await app.mouse.down();
  // The 350 pixels are split into ten moves, so the app sees a finger-like pull instead of a
  // single jump.
  await app.mouse.move(200, 600, { steps: 10 });
  await app.mouse.up();
  await refreshed;
  // One request came from opening home and the other from the pull.
  assert.equal((await backend.queries('/content/home')).length, 2);
});

test('a page opened offline loads when the network is back', async journey => {
  const app = await openHome(journey, {
    expectedErrors: /ERR_INTERNET_DISCONNECTED|browserClient/,
  });
  await title(app, 'LIVE NOW').waitFor();
  await app.context().setOffline(true);
  await app.getByText('NO INTERNET CONNECTION DETECTED').first().waitFor();
  // Content that was already loaded must stay on screen while offline. Only the tab that is opened
  // afterwards has nothing to show.
  await title(app, 'LIVE NOW').waitFor();
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await title(app, 'YOU ARE OFFLINE').waitFor();

  await app.context().setOffline(false);
  await title(app, 'FILMS').waitFor();
});

test('home recovers from a backend that fails', async journey => {
  // The prefetch fails, and so does the page's own request.
  await backend.override({ path: '/content/home', status: 500, times: 2 });
  const app = await openHome(journey, { expectedErrors: /\/content\/home/ });
  // Both failures are used up by now, so the request from this button is the first to succeed.
  await app.getByRole('button', { name: 'RETRY' }).click();
  await title(app, 'LIVE NOW').waitFor();
});

test('a geo-blocked event names its broadcaster, and a playable one opens', async journey => {
  const app = await openHome(journey);
  await app
    .getByRole('button', { name: /Available On/ })
    .first()
    .click();
  const alert = app.getByRole('alertdialog', { name: /This game is available to watch on: / });
  await alert.getByRole('button', { name: 'Cancel' }).click();
  await alert.waitFor({ state: 'hidden' });

  // The anchor and the comma tie each pattern to a label that starts with the film's title.
  for (const film of [/^Signal Fires, /, /^The Lock-Keeper of Orrin, /]) {
    await app.getByRole('button', { name: film }).click();
    await waitUntilPlaying(app);
    await pressBack(app);
    // Until then, the player's related videos match the next film too.
    await waitUntilClosed(app);
  }
});

test('a right-to-left guide scrolls to its categories', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.corvel&language=ar_AE' });
  const children = app.getByRole('button', { name: 'الأطفال' });
  await children.waitFor({ timeout: 15_000 });
  // The nearest ancestor with a lang attribute sets the language of the button, and its value has
  // a hyphen where the query has an underscore.
  assert.equal(await children.evaluate(it => it.closest<HTMLElement>('[lang]')?.lang), 'ar-AE');
  await children.click();
  // The button just pressed has the same text, so the last match is taken to reach the category
  // further down.
  await waitUntilScrolledTo(500, app.getByText('الأطفال').last());

  await app.getByRole('tab', { name: 'تصفّح' }).click();
  const series = await app.getByRole('heading', { name: 'المسلسلات' }).elementHandle();
  // Titles begin at the right edge once the page has settled.
  await app.waitForFunction(it => Number(it?.getBoundingClientRect().right) > 360, series);
});

test('malformed heroes, rows and cards leave the rest of home usable', async journey => {
  const background = { imageUrl: BROKEN_IMAGE };
  // Each list mixes entries that can't be used, such as null or 7, with one that can. This hero
  // also has a number as its tagline and an image path that the test calls broken, yet its title
  // must appear.
  const heroes = [null, { heroId: 1, enabled: true, background, title: 'Hero', tagline: 7 }];
  // Only the third entry has a title that is a string, and its card is the one expected below.
  const contentList = [
    null,
    { id: 1, type: 'VOD', title: {} },
    { id: 2, type: 'VOD', title: 'Film' },
  ];
  const buckets = [7, { exid: 'row', name: 'Row', type: 'VOD_VIDEO', contentList }];
  await backend.override({ path: '/content/home', body: { heroes, buckets }, times: 1 });
  const app = await openHome(journey);
  await title(app, 'HERO').waitFor();
  await title(app, 'ROW').waitFor();
  await app.getByRole('button', { name: /^Film/ }).waitFor();
});
