/*
 * Replaces the label response of one realm and checks which texts the app falls back to. Built-in
 * labels come partly with the first bundle and partly in a separate chunk, so the tests look at
 * the texts and, for the Home tab, also at whether that chunk was loaded.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';

const path = '/label/vlk.ostrel';

// The last value tells whether the chunk is needed. One bad label leaves the Home title to the
// first bundle, while a failed request leaves no labels at all.
for (const [response, rule, needsBuiltInLabels] of [
  ['a malformed label', { body: { translations: { en_US: { tabHome: 7 } } } }, false],
  ['a failed label request', { status: 500 }, true],
] as const) {
  test(`after ${response} the Home tab has its built-in title`, async journey => {
    await backend.reset();
    await backend.override({ path, ...rule });
    const app = await openApp(journey, { query: '?realm=vlk.ostrel', expectedErrors: /500/ });
    await app.getByRole('tab', { name: 'Home' }).waitFor({ timeout: 15_000 });

    // The browser lists each resource it has fetched, so the chunk's file name shows up there once
    // it has loaded.
    const hasLoadedChunk = () =>
      performance.getEntriesByType('resource').some(({ name }) => name.includes('/en_US-'));
    if (needsBuiltInLabels) await app.waitForFunction(hasLoadedChunk);
    else assert.equal(await app.evaluate(hasLoadedChunk), false);
  });
}

test('a malformed label outside the first bundle gets its built-in text', async journey => {
  await backend.reset();
  // Two valid labels show that the response is in use, so the built-in text for the third replaces
  // just that one and not the whole set.
  const en_US = { tabSearch: 'Find', search: 'Query', clearSearch: 7 };
  await backend.override({ path, body: { translations: { en_US } } });
  const app = await openApp(journey, { query: '?realm=vlk.ostrel' });
  await app.getByRole('tab', { name: 'Find' }).click({ timeout: 15_000 });
  await app.getByPlaceholder('Query').fill('ridge');
  await app.getByRole('button', { name: 'Clear search' }).waitFor();
});
