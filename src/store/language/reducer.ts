/*
 * Keeps the selected language, its text alignment and the labels on show, starting from the
 * default translations. Choosing a language changes only the selection and the alignment; the
 * labels follow when a translations document arrives and `withLabels` looks them up by
 * `setLanguage`. UPDATE_LANGUAGE must therefore come before the fetch that serves it. A rejected
 * fetch leaves the current labels in place.
 */
import isEqual from 'fast-deep-equal';
import {
  defaultTranslations,
  getLanguageAlignment,
  type TranslationsDocument,
} from '@/services/translations';
import { type LanguageAction, LanguageActionTypes } from './actions';
import type { LanguageState } from './types';

/**
 * Also restored by SET_LANGUAGE, and its labels are the last fallback in `withLabels`.
 */
const builtIn = {
  defaultLanguage: defaultTranslations.default_locale,
  setLanguage: defaultTranslations.default_locale,
  languageAlignment: getLanguageAlignment(defaultTranslations.default_locale),
  availableLanguages: Object.keys(defaultTranslations.translations),
  translations: defaultTranslations.translations.en_US,
};

const initialState: LanguageState = {
  ...builtIn,
  deviceLanguage: '',
  allLanguages: defaultTranslations.translations,
  isFetching: false,
  error: false,
  languageSetByUser: false,
  languageAlignmentIsLoading: false,
};

export function languageReducer(state = initialState, action: LanguageAction): LanguageState {
  switch (action.type) {
    case LanguageActionTypes.GET_DEVICE_LANGUAGE:
      // "en-GB" is stored as "en".
      return { ...state, deviceLanguage: action.deviceLanguage.slice(0, 2) };
    case LanguageActionTypes.SET_LANGUAGE:
      return { ...state, ...builtIn };
    case LanguageActionTypes.UPDATE_LANGUAGE: {
      // An empty selection keeps the current language. The alignment is derived from the resolved
      // value, not from the action.
      const setLanguage = action.setLanguage || state.setLanguage;
      return { ...state, setLanguage, languageAlignment: getLanguageAlignment(setLanguage) };
    }
    case LanguageActionTypes.GET_TRANSLATIONS:
      return { ...state, isFetching: true, error: false };
    case LanguageActionTypes.GET_TRANSLATIONS_FULFILLED:
      return withLabels(state, action.languages);
    case LanguageActionTypes.GET_TRANSLATIONS_REJECTED:
      return {
        ...state,
        setLanguage: action.currentLanguage || state.setLanguage,
        isFetching: false,
        error: true,
      };
    case LanguageActionTypes.BUILT_IN_LABELS_LOADED:
      return { ...state, translations: action.labels };
    case LanguageActionTypes.SET_FETCHING_STATE:
      return { ...state, isFetching: action.isFetching };
    case LanguageActionTypes.LANGUAGE_SET_BY_USER:
      return { ...state, languageSetByUser: true };
    default:
      return state;
  }
}

/** The fallback picks one whole label map; a key missing from it is not filled in. */
function withLabels(state: LanguageState, languages: TranslationsDocument): LanguageState {
  // The default named by the incoming document applies, not the one in the state. With "fr_FR"
  // selected and a document that holds only its default "en_US", the labels are those of "en_US".
  const { default_locale: defaultLanguage, translations } = languages;
  const labels =
    translations[state.setLanguage] ?? translations[defaultLanguage] ?? builtIn.translations;
  return {
    ...state,
    defaultLanguage,
    // New labels rebuild the root, so equal ones keep their identity.
    translations: isEqual(labels, state.translations) ? state.translations : labels,
    availableLanguages: Object.keys(translations),
    allLanguages: translations,
    isFetching: false,
    error: false,
  };
}
