/*
 * Tests the texts from the dispatched request to the stored result, with good, failed and
 * malformed responses, and then the order in which a text is looked up.
 */
import { initialState } from '@/store/slices';
import { setupApp } from '@/testing/setupApp';
import { TextActions, TextSelector } from './slice';

const stored = { translations: { en_US: { imprint: 'Velk Ltd.' } } };

test('fetched texts are merged with the stored ones', async () => {
  const app = await setupApp({ text: stored });
  app.dispatch(TextActions.fetchRequest(['cookieBannerText']));
  // The reducer sets the flag during the dispatch, before any response.
  expect(app.state.text.isFetching).toBe(true);
  await app.waitForRequests();

  expect(await app.backend.requests()).toMatchObject([
    { method: 'POST', path: '/texts', body: { body: ['cookieBannerText'] } },
  ]);
  expect(app.state.text).toMatchObject({ isFetching: false, error: false });
  expect(app.state.text.translations.en_US).toEqual({
    imprint: 'Velk Ltd.',
    cookieBannerText: expect.stringContaining('cookies'),
  });
});

test('a failed fetch keeps the stored texts', async () => {
  const app = await setupApp({ text: stored });
  await app.backend.override('POST', '/texts', { status: 500 });
  app.dispatch(TextActions.fetchRequest(['imprint']));
  await app.waitForRequests();

  // The flags tell a failure apart from a success, while the texts are the same as before.
  expect(app.state.text).toMatchObject({ ...stored, isFetching: false, error: true });
});

// In the first row only `terms` is usable: the number, the string in place of a locale's texts and
// the numeric default locale are dropped, and the fetch still succeeds. In the second row there
// are no translations to use, so it fails.
test.each([
  [
    { translations: { en_US: { imprint: 7, terms: 'Terms' }, es_ES: 'x' }, defaultLocale: 7 },
    { terms: 'Terms' },
    false,
  ],
  [{ translations: null }, {}, true],
])('the malformed response %j keeps the stored texts', async (body, added, error) => {
  const app = await setupApp({ text: stored });
  await app.backend.override('POST', '/texts', { body });
  app.dispatch(TextActions.fetchRequest(['imprint', 'terms']));
  await app.waitForRequests();

  const translations = { en_US: { ...stored.translations.en_US, ...added } };
  // `toEqual` ignores properties that are undefined, such as a missing `defaultLocale`.
  expect(app.state.text).toEqual({ translations, isFetching: false, error });
});

const english = { language: 'en', region: 'US' };

// The German text is '', which must not fall back to 'Hello'. The last row has neither the locale
// nor a default.
test.each([
  ['from the requested locale', 'es_ES', english, 'Hola'],
  ['from the requested locale even when empty', 'de_DE', english, ''],
  ['else from the default locale', 'fr_FR', english, 'Hello'],
  ['else empty', 'fr_FR', undefined, ''],
])('a text is taken %s', (_, locale, defaultLocale, text) => {
  const translations = { en_US: { hi: 'Hello' }, es_ES: { hi: 'Hola' }, de_DE: { hi: '' } };
  // The selector only reads the state it is given, so no app is needed.
  const state = { ...initialState, text: { ...initialState.text, translations, defaultLocale } };
  expect(TextSelector.getTextByKey(state, locale, 'hi')).toBe(text);
});
