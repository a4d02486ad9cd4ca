import { defaultTranslations } from '../../services/translations';
import { LanguageActionTypes } from './actions';
import { languageReducer } from './reducer';
import { getIsRightToLeft } from './selectors';

const initial = languageReducer(undefined, { type: LanguageActionTypes.GET_TRANSLATIONS });
const select = (setLanguage: string) =>
  languageReducer(initial, { type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage });

describe('labels of a loaded document', () => {
  const es_ES = { ok: 'Vale' };
  const fr_FR = { ok: "D'accord" };
  const load = (languages: unknown) =>
    languageReducer(select('es_ES'), {
      type: LanguageActionTypes.GET_TRANSLATIONS_FULFILLED,
      languages,
    });

  test.each([
    ['the selected language', { es_ES, fr_FR }, es_ES],
    ["the document's default language", { fr_FR }, fr_FR],
    ['the built-in English', {}, defaultTranslations.translations.en_US],
  ])('come from %s', (_, translations, labels) => {
    const state = load({ default_locale: 'fr_FR', selected_locale: 'fr_FR', translations });
    expect(state).toMatchObject({ setLanguage: 'es_ES', isFetching: false, error: false });
    expect(state.translations).toBe(labels);
  });

  test.each([['<html>'], [null], [{ default_locale: 'fr_FR' }]])(
    'stay when the answer is no document: %p',
    answer => {
      const state = load(answer);
      expect(state.translations).toBe(initial.translations);
      expect(state).toMatchObject({ isFetching: false, error: true });
    },
  );
});

test.each([
  ['ar_AE', true],
  ['he_IL', true],
  ['en_US', false],
])('%s reads from right to left: %p', (language, isRightToLeft) => {
  expect(getIsRightToLeft({ services: { language: select(language) } })).toBe(isRightToLeft);
});
