/*
 * Tests how the app picks, loads and replaces its labels, and what the user sees meanwhile. Some
 * tests run the reducer alone, while the others start an app against a scripted backend, dispatch
 * a change and wait for the requests. The loader flag lives in the profile slice and the labels in
 * the language slice, so many tests check both. Tests that count alerts must empty the shared list
 * first, and those that wait for retries or timeouts use fake timers.
 */
import { waitFor } from '@testing-library/react-native';
import { alert } from '@/platform/alert/index.scripted';
import {
  defaultTranslations,
  getLabel,
  hasLabel,
  type TranslationsDocument,
} from '@/services/translations';
import { coreLabels } from '@/services/translations/coreLabels';
import { AuthenticationActions } from '@/store/authentication/actions';
import { Flows } from '@/store/authentication/enumerations';
import { dispatchFetchUserPreferences } from '@/store/dispatchers';
import { ProfileActions } from '@/store/profile/slice';
import { initialState } from '@/store/slices';
import { setupApp } from '@/testing/setupApp';
import {
  LanguageActionTypes,
  setLanguage,
  setToDeviceLanguage,
  updateAppLanguage,
} from './actions';
import { languageReducer } from './reducer';
import { getIsRightToLeft } from './selectors';

/**
 * An undefined state makes the reducer start from its own default, which holds the built-in
 * labels.
 */
const initial = languageReducer(undefined, { type: LanguageActionTypes.GET_TRANSLATIONS });
/**
 * Changes the language only, so the labels are still those of the initial state.
 */
const select = (setLanguage: string) =>
  languageReducer(initial, { type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage });

describe('labels of a loaded document', () => {
  const es_ES = { ok: 'Vale' };
  const fr_FR = { ok: "D'accord" };
  const load = (languages: TranslationsDocument) =>
    languageReducer(select('es_ES'), {
      type: LanguageActionTypes.GET_TRANSLATIONS_FULFILLED,
      languages,
    });

  // The rows go down the order of fallback. The second lacks es_ES, so the default fr_FR is used.
  // The third has neither, although the document still names fr_FR as its default.
  test.each([
    ['the selected language', { es_ES, fr_FR }, es_ES],
    ["the document's default language", { fr_FR }, fr_FR],
    ['the built-in English', {}, defaultTranslations.translations.en_US],
  ])('come from %s', (_, translations, labels) => {
    const state = load({ default_locale: 'fr_FR', selected_locale: 'fr_FR', translations });
    // The document's selected_locale is fr_FR, yet the user's choice of es_ES must stand.
    expect(state).toMatchObject({ setLanguage: 'es_ES', isFetching: false, error: false });
    // Compares by identity: the reducer must use the label map itself and not a copy.
    expect(state.translations).toBe(labels);
  });
});

test('the backend may leave out the labels that only this app has', async () => {
  const app = await setupApp();
  // The response has one label, so the other two lookups below show what happens to labels it
  // lacks.
  const body = { translations: { en_US: { skipAd: 'Skip' } } };
  await app.backend.override('GET', '/label/vlk.ostrel', { body });
  app.dispatch(setToDeviceLanguage());
  await app.waitForRequests();
  expect(getLabel('skipAd')).toBe('Skip');
  expect(getLabel('clearSearch')).toBe('Clear search');
  // A label that the backend should deliver shows a marker with its key when it is missing,
  // instead of a built-in text.
  expect(getLabel('search')).toBe('__##search##__');
});

describe('a malformed label response', () => {
  async function reload(app: Awaited<ReturnType<typeof setupApp>>, body: unknown) {
    // The override answers one request only, so a test can call reload repeatedly with a different
    // body each time.
    await app.backend.override('GET', '/label/vlk.ostrel', { body, times: 1 });
    // Requests the labels without changing the selected language.
    app.dispatch(setToDeviceLanguage());
    await app.waitForRequests();
  }

  // Each body sits in an array of its own because test.each spreads a row into arguments. The last
  // two are objects, but one has no translations and the other has a list in their place.
  test.each([['text'], [null], [{ default_locale: 'fr_FR' }], [{ translations: [] }]])(
    'that is no document keeps the labels: %p',
    async body => {
      const app = await setupApp();
      await reload(app, body);
      // Identity shows that the labels were not even replaced by an equal copy.
      expect(app.state.services.language.translations).toBe(initial.translations);
      expect(app.state.services.language).toMatchObject({ isFetching: false, error: true });
    },
  );

  test('costs only the bad labels, which fall back to the last good or built-in ones', async () => {
    const app = await setupApp();
    app.dispatch(updateAppLanguage({ selectedLanguage: 'es_ES' }));
    // A good response comes first, so that there is an earlier value of "cancel" to fall back to.
    await reload(app, { translations: { es_ES: { cancel: 'Cancelar' } } });
    // Here "ok" is valid, the null "cancel" keeps "Cancelar" from before, and the number for
    // "tabHome" gives way to the built-in "Home". The key "constructor" must not show up among the
    // labels at all.
    const es_ES = { ok: 'Vale', cancel: null, tabHome: 7, constructor: {} };
    // A default_locale that is no string becomes en_US, and fr_FR is not offered because its
    // labels are no map.
    await reload(app, { default_locale: 7, translations: { es_ES, fr_FR: 'oui' } });

    const { translations, ...language } = app.state.services.language;
    expect(translations).toEqual({ ok: 'Vale', cancel: 'Cancelar', tabHome: 'Home' });
    expect(language).toMatchObject({
      defaultLanguage: 'en_US',
      availableLanguages: ['es_ES'],
      error: false,
    });
  });
});

test.each([
  ['ar_AE', true],
  ['he_IL', true],
  ['en_US', false],
])('%s reads from right to left: %p', (language, isRightToLeft) => {
  // The selector gets the language slice alone, so the direction must follow from that.
  expect(getIsRightToLeft({ services: { language: select(language) } })).toBe(isRightToLeft);
});

describe('a change of language', () => {
  const LABELS = '/label/vlk.ostrel';
  const spanish = { language: 'es', region: 'ES' };
  const arabic = { language: 'ar', region: 'AE' };

  test('shows the loader and is saved in the preferences', async () => {
    const app = await setupApp();
    await app.backend.override('GET', LABELS, {
      body: { default_locale: 'en_US', translations: { es_ES: { tabHome: 'Inicio' } } },
    });
    app.dispatch(
      updateAppLanguage({
        selectedLanguage: 'es_ES',
        fetchTranslations: true,
        updatePreferences: true,
      }),
    );
    // Checked right after the dispatch, before a response can arrive: the loader is on and the old
    // label still shows.
    expect(app.state.data.profile.languageAlignmentIsLoading).toBe(true);
    expect(getLabel('tabHome')).toBe('Home');

    await app.waitForRequests();
    expect(app.state.data.profile.languageAlignmentIsLoading).toBe(false);
    expect(getLabel('tabHome')).toBe('Inicio');
    expect(app.state.services.language.languageSetByUser).toBe(true);
    const requests = await app.backend.requests();
    // The store writes es_ES with an underscore, but the header and the saved preference need a
    // hyphen.
    expect(requests.find(({ path }) => path === LABELS)?.headers['accept-language']).toBe('es-ES');
    expect(requests.find(({ method }) => method === 'PUT')).toMatchObject({
      path: '/user/preferences',
      body: { language: 'es-ES' },
    });
  });

  test('refetches the translated names of countries and partitions for the next sign-up', async () => {
    const app = await setupApp();
    const config = { providerName: 'ID', withPartitionsSteps: true };
    // An open sign-up loads the countries and partitions once, so there is something to refetch.
    app.dispatch(AuthenticationActions.createFlow({ flowId: Flows.REGISTER, config }));
    await app.waitForRequests();
    // Without this, the requests of the first load would be counted below.
    await app.backend.clearRequests();

    app.dispatch(setLanguage(spanish));
    await app.waitForRequests();
    for (const path of ['/i18n/country-codes', '/partition']) {
      // An array in toMatchObject must match in length, so this also proves that each path was
      // requested exactly once.
      expect(await app.backend.requestsTo(path)).toMatchObject([
        { headers: { 'accept-language': 'es-ES' } },
      ]);
    }
    // The open sign-up is dropped, since its names are in the old language.
    expect(app.state.authentication.flows).toEqual({});
  });

  test('is cancelled by a later one, which keeps the loader until it is done', async () => {
    const app = await setupApp();
    // The first request is answered after 200 ms and the next after 2000 ms, which leaves a gap in
    // which only the first is done.
    await app.backend.override('GET', LABELS, { delayMs: 200, times: 1 });
    await app.backend.override('GET', LABELS, { delayMs: 2000 });
    app.dispatch(setLanguage(spanish));
    // The first request must be under way before the second change, or there would be nothing to
    // cancel.
    await app.backend.waitForArrival(LABELS, 1);
    app.dispatch(setLanguage(arabic));
    // Polls until an answer with status 200 is recorded. The later request is still open then, so
    // the loader must not have ended.
    while (!(await app.backend.requests()).some(({ status }) => status === 200));
    expect(app.state.data.profile.languageAlignmentIsLoading).toBe(true);

    await app.waitForRequests();
    expect(app.state.data.profile.languageAlignmentIsLoading).toBe(false);
    expect(app.state.services.language).toMatchObject({
      setLanguage: 'ar_AE',
      languageAlignment: 'right',
      error: false,
    });
  });

  test.each([false, true])(
    'a failed request keeps the labels, and alerts a user who chose: %p',
    async updatePreferences => {
      const app = await setupApp();
      // The list of shown alerts is shared, so alerts from earlier tests must go.
      alert.shown.length = 0;
      jest.useFakeTimers();
      await app.backend.override('GET', LABELS, { status: 500 });
      // Saving the preferences succeeds, so an alert can only come from the labels.
      await app.backend.override('PUT', '/user/preferences', { status: 200 });
      app.dispatch(
        updateAppLanguage({
          selectedLanguage: 'es_ES',
          fetchTranslations: true,
          updatePreferences,
        }),
      );
      // Each round lets one request fail, finds the loader still on and then advances 500 ms, the
      // time until the next attempt. After the third round the loader is off.
      for (let attempt = 0; attempt < 3; attempt++) {
        await app.waitForRequests();
        expect(app.state.data.profile.languageAlignmentIsLoading).toBe(true);
        await jest.advanceTimersByTimeAsync(500);
      }
      jest.useRealTimers();

      expect(app.state.data.profile.languageAlignmentIsLoading).toBe(false);
      // The chosen language stays selected even though its labels did not arrive.
      expect(app.state.services.language).toMatchObject({ setLanguage: 'es_ES', error: true });
      expect(getLabel('tabHome')).toBe('Home');
      const requests = await app.backend.requests();
      expect(requests.filter(({ path }) => path === LABELS)).toHaveLength(3);
      // Number turns the flag into the expected count: 1 alert for true, 0 for false.
      expect(alert.shown).toHaveLength(Number(updatePreferences));
    },
  );
});

test('the loader outlasts a timeout and its retry, and a later failure is reported too', async () => {
  const app = await setupApp();
  alert.shown.length = 0;
  jest.useFakeTimers();
  // The delay is longer than the 35 seconds that the test advances in total, so no answer comes in
  // time.
  await app.backend.override('GET', '/label/vlk.ostrel', { delayMs: 60_000 });
  const change = { selectedLanguage: 'es_ES', fetchTranslations: true, updatePreferences: true };
  app.dispatch(updateAppLanguage(change));
  // Advances the clock from where the last call left it and returns the loader flag with the
  // number of alerts.
  const getProgress = async (milliseconds: number) => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    return [app.state.data.profile.languageAlignmentIsLoading, alert.shown.length];
  };
  // The three checks fall at 20, 25 and 35 seconds. The loader is still on at the first and has
  // ended by the second, while the alert appears only by the third.
  expect(await getProgress(20_000)).toEqual([true, 0]);
  expect(await getProgress(5000)).toEqual([false, 0]);
  expect(await getProgress(10_000)).toEqual([false, 1]);
  jest.useRealTimers();
});

test('the loader of a sign-in ends when there are no preferences', async () => {
  const app = await setupApp();
  // Turns the loader on by hand, so the failed request for preferences is what has to end it.
  app.dispatch(ProfileActions.updateAlignmentPending());
  await app.backend.override('GET', '/user/preferences', { status: 500 });
  await dispatchFetchUserPreferences();
  expect(app.state.data.profile.languageAlignmentIsLoading).toBe(false);
});

test.each([
  ['fails', { status: 500 }, 'Accuracy'],
  ['succeeds', { body: { translations: { en_US: { accuracy: 'Precision' } } } }, 'Precision'],
])('an app with only the core labels has them all after the request %s', async (_, rule, text) => {
  // Only the labels are swapped for the core set; the rest of the language state stays normal.
  const language = { ...initial, translations: { ...coreLabels } };
  const app = await setupApp({ services: { ...initialState.services, language } });
  await app.backend.override('GET', '/label/vlk.ostrel', rule);
  // Makes sure that the label is really absent at the start, or the test would prove nothing.
  expect(hasLabel('accuracy')).toBe(false);

  app.dispatch(setToDeviceLanguage());
  // When the request fails, the text is the built-in one, and otherwise the one from the response.
  await waitFor(() => expect(getLabel('accuracy')).toBe(text));
});

test('a log-out loads the labels again and keeps the language', async () => {
  const app = await setupApp();
  // Picks a language other than the default, so that a reset would be noticed. No labels are
  // requested yet.
  app.dispatch(updateAppLanguage({ selectedLanguage: 'ar_AE' }));
  app.dispatch(setToDeviceLanguage());
  // Read before any response, this shows that the reload has begun.
  expect(app.state.services.language.isFetching).toBe(true);
  await app.waitForRequests();
  expect(app.state.services.language).toMatchObject({ setLanguage: 'ar_AE', isFetching: false });
});
