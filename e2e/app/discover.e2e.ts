/*
 * Walks through the search and news tabs with waits on roles and texts as its checks, so a text
 * that doesn't appear in time fails the test. The first test moves one search box from popular
 * rows to suggestions, a second page, an empty result and back. The second closes a dialog, then
 * opens an article and a framed page, and unwinds them in the opposite order.
 */
import { test } from 'node:test';
import { openApp } from '../support/openApp';

const timeout = 15_000;

test('search pages through its results, and returns to the popular rows', async journey => {
  const app = await openApp(journey);
  const search = app.getByTestId('SEARCH_SCREEN');
  await app.getByRole('tab', { name: 'SEARCH' }).click({ timeout });
  await search.getByText('POPULAR VIDEOS').waitFor();

  await search.getByRole('searchbox').pressSequentially('the');
  await search.getByRole('heading', { name: 'SUGGESTED RESULTS' }).waitFor();
  // The wait starts before the wheel turns, because a request sent earlier would be missed. A
  // request without a body has null data, so the pattern gets an empty string instead.
  const nextPage = app.waitForRequest(request => /"page":1/.test(request.postData() ?? ''));
  // The wheel acts on whatever lies under the mouse, so the pointer has to be over the list first.
  await search.getByTestId('SCROLLABLE_LIST').hover();
  await app.mouse.wheel(0, 20_000);
  await nextPage;

  await search.getByRole('searchbox').fill('qqqzzz');
  await search.getByRole('heading', { name: 'NO RESULTS WERE FOUND' }).waitFor();
  await search.getByRole('button', { name: 'Clear search' }).click();
  await search.getByText('POPULAR VIDEOS').waitFor();
});

test('a guest starts on the events, reads an article and follows its link', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.kestsul&os=ios' });
  await app.getByText('EVENT STARTS IN').waitFor({ timeout });
  await app
    .getByRole('button', { name: /Available On/ })
    .first()
    .click();
  await app.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();

  await app.getByRole('tab', { name: 'NEWS' }).click();
  await app.getByRole('button', { name: /Venn makes weight/ }).click();
  await app.getByRole('link', { name: 'Tell our editors' }).click();
  // The title belongs to the frame element itself. The same locator therefore reaches the content
  // inside it and later shows that the frame has left the document.
  const page = app.getByTitle(/pages\/support/);
  await page.contentFrame().getByRole('heading', { name: 'Support' }).waitFor();
  await app.getByRole('button', { name: 'Close' }).click();
  await page.waitFor({ state: 'detached' });
  await app.getByRole('heading', { name: /VENN MAKES WEIGHT/ }).waitFor();

  // The back button still works after a modal has closed.
  await app.keyboard.press('Escape');
  await app.getByRole('tab', { name: 'NEWS', selected: true }).waitFor();
});
