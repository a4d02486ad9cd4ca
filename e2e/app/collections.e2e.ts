/*
 * Exercises long lists and the user's own watchlists. The first test scrolls lists that render
 * only part of their rows, checking that paging works and that an opened description survives its
 * row being removed. The second takes a watchlist through creating, filling, renaming and
 * emptying, including each way out of the removal mode. The backend is reset before each test
 * because watchlists are stored there.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import type { Locator } from 'playwright-core';
import { backend } from '../support/backend';
import { button } from '../support/button';
import { openApp } from '../support/openApp';
import { openCollections } from '../support/openCollections';
import { pressBack } from '../support/pressBack';
import { signIn } from '../support/signIn';

const expectedErrors = /409/;

/** Scrolls a windowed list until it renders the target. */
async function scrollUntil(list: Locator, target: Locator, step: number) {
  // The sign of `step` gives the direction. With steps of 500 px the search covers at most 50,000
  // px, and the pause gives the list time to render new rows.
  for (let turn = 0; turn < 100 && !(await target.isVisible()); turn++) {
    await list.evaluate((node, top) => node.scrollBy({ top }), step);
    await list.page().waitForTimeout(50);
  }
  // Fails with a timeout if the target never came into view.
  await target.waitFor();
}

beforeEach(async () => {
  await backend.reset();
  await backend.hidePromotion();
});

test('a playlist pages and keeps open descriptions; a series switches season', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.sandbox', expectedErrors });
  const list = app.getByTestId('SCROLLABLE_LIST').last();
  await openCollections(app);

  await button(app, /^A Thousand Days/).click();
  await button(app, 'Description').first().click();
  const description = app.getByText('The diary of day 1:');
  await description.waitFor();
  await scrollUntil(list, app.getByText('Day 40:'), 500);
  // Day 1 has been unmounted by now, so finding its description again below proves that the open
  // state is kept outside the row.
  assert.equal(await description.count(), 0);
  await scrollUntil(list, description, -500);
  // Exactly one: rows that are reused while scrolling must not inherit the open state.
  assert.equal(await app.getByText('The diary of').count(), 1);

  await button(app, 'Back').last().click();
  await button(app, /^Quayside/).click();
  await button(app, 'Season 1').click();
  const onSecondPage = app.getByRole('radio', { name: 'Season 30' });
  await scrollUntil(app.getByRole('radiogroup'), onSecondPage, 300);
  await onSecondPage.click();
  await app.getByText('Year 30, Week 3').waitFor();
  await button(app, 'Play').click();
  // Play starts the chosen season from its first week, not the first season.
  await app.getByRole('heading', { name: 'Year 30, Week 1' }).waitFor({ timeout: 15_000 });
  await button(app, 'Add to Watchlist').last().waitFor();
});

test('a watchlist is created, filled, renamed and emptied', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.brae', expectedErrors });
  const sheet = app.getByRole('dialog');
  async function save(name: string, buttonName: string) {
    await sheet.getByRole('textbox').fill(name);
    await sheet.getByRole('button', { name: buttonName }).click();
  }
  async function chooseFromMenu(name: string) {
    await button(app, 'More').click();
    await app.getByRole('menuitem', { name }).click();
  }
  await signIn(app);
  await button(app, 'Menu').click({ timeout: 15_000 });
  await button(app, 'MY WATCHLISTS').click();

  // The video is taken from this very watchlist, so adding it to the same one again must be
  // refused.
  await button(app, 'With Ada').click();
  await button(app, 'Add to Watchlist').first().click();
  await sheet.getByRole('radio', { name: 'With Ada' }).click();
  await button(app, 'Done').click();
  await sheet.getByText('This video already exists in this watchlist.').waitFor();
  await button(app, 'Create').click();
  await save('Sundays', 'Create');
  // The sheet stays open after the refusal, and the new watchlist can be picked in it straight
  // away.
  await sheet.getByRole('radio', { name: 'Sundays' }).click();
  await button(app, 'Done').click();
  await sheet.waitFor({ state: 'detached' });

  await button(app, 'Back').last().click();
  await button(app, 'Sundays').click();
  await chooseFromMenu('Rename');
  await save('Mondays', 'Save');
  await sheet.waitFor({ state: 'detached' });
  await app.getByRole('heading', { name: 'MONDAYS' }).waitFor();

  await chooseFromMenu('Remove');
  await button(app, 'Cancel').waitFor();
  // Back ends only the removal mode and stays on the page, as Close does further down.
  await pressBack(app);
  await button(app, 'Cancel').waitFor({ state: 'detached' });
  await chooseFromMenu('Remove');
  await button(app, 'Close').click();
  await button(app, 'Cancel').waitFor({ state: 'detached' });
  await chooseFromMenu('Remove');
  // The locator allows a single match, so the watchlist holds just the one video added above.
  await app.getByRole('checkbox').click();
  await button(app, 'Remove').click();
  await app.getByText('THIS WATCHLIST IS EMPTY').waitFor();
  // Without videos, the mode does not start, so this leaves the page.
  await chooseFromMenu('Remove');
  await pressBack(app);
  // The new name also shows in the overview, so the rename went beyond the open page.
  await button(app, 'Mondays').waitFor();
});
