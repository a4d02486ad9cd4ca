/*
 * Follows a ranking to its champion, then to the full list of that athlete's videos, and checks
 * that the list loads more when scrolled. Each test starts from a reset backend with the promotion
 * hidden.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import { signIn } from '../support/signIn';

beforeEach(async () => {
  await backend.reset();
  await backend.hidePromotion();
});

test("a ranking leads to its champion's profile and videos", async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.kest' });
  const button = (name: string | RegExp) => app.getByRole('button', { name, exact: true });
  await signIn(app);

  await app.getByRole('tab', { name: 'Athletes' }).click();
  await button('POUND FOR POUND').click();
  await app.getByRole('radio', { name: 'LIGHTWEIGHT' }).click();
  await button(/^CHAMPION LIGHTWEIGHT DARIO VENN/).click();
  await app.getByText('155 lbs').waitFor();

  await button('VIEW ALL').last().click();
  await app.getByRole('heading', { name: 'DARIO VENN' }).last().waitFor();
  const list = app.getByTestId('SCROLLABLE_LIST').last();
  const onSecondPage = list.getByText('Dario Venn, “the Accountant”');
  // `count` does not wait, so this shows that the title is absent before the scroll. Without it, a
  // list that rendered everything at once would pass too.
  assert.equal(await onSecondPage.count(), 0);
  await list.evaluate(node => node.scrollBy({ top: node.scrollHeight }));
  await onSecondPage.waitFor();
});
