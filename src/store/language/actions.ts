/*
 * Defines the actions that change the app language or reload its labels. The creators and thunks
 * build on updateAppLanguage or on plain action objects, and the LanguageAction union describes
 * them all. A change of language and a reload of labels are separate steps, so a caller states
 * whether it wants the second one too.
 */
import type { LabelMap, TranslationsDocument } from '@/services/translations';
import { createAction } from '@/store/createAction';
import type { Thunk } from '@/store/thunk';
import { getDeviceLanguage } from './selectors';

export const LanguageActionTypes = {
  GET_DEVICE_LANGUAGE: 'language/GET_DEVICE_LANGUAGE',
  SET_LANGUAGE: 'language/SET_LANGUAGE',
  SET_APP_LANGUAGE: 'language/SET_APP_LANGUAGE',
  UPDATE_LANGUAGE: 'language/UPDATE_LANGUAGE',
  GET_TRANSLATIONS: 'language/GET_TRANSLATIONS',
  GET_TRANSLATIONS_FULFILLED: 'language/GET_TRANSLATIONS_FULFILLED',
  GET_TRANSLATIONS_REJECTED: 'language/GET_TRANSLATIONS_REJECTED',
  BUILT_IN_LABELS_LOADED: 'language/BUILT_IN_LABELS_LOADED',
  SET_FETCHING_STATE: 'language/SET_FETCHING_STATE',
  LANGUAGE_CHANGED: 'language/LANGUAGE_CHANGED',
  LANGUAGE_SET_BY_USER: 'language/LANGUAGE_SET_BY_USER',
  UPDATE_ALIGNMENT_FULFILLED: 'language/UPDATE_ALIGNMENT_FULFILLED',
} as const;
/**
 * Lets the union below refer to each literal type by its key.
 */
type Types = typeof LanguageActionTypes;

interface LanguageChange {
  /**
   * Language and region joined by an underscore, such as "es_ES".
   */
  selectedLanguage: string;
  /**
   * When left out, this is sent as false, and the change does not ask for new labels.
   */
  fetchTranslations?: boolean;
  fetchMenu?: boolean;
  /** Saves the language in the user's preferences too. */
  updatePreferences?: boolean;
}

/** Changes the app language while the loader is shown. */
export const updateAppLanguage = ({
  selectedLanguage,
  fetchTranslations = false,
  fetchMenu = false,
  updatePreferences = false,
}: LanguageChange) =>
  createAction(LanguageActionTypes.SET_APP_LANGUAGE, {
    selectedLanguage,
    fetchTranslations,
    fetchMenu,
    updatePreferences,
  });

/**
 * Language "es" and region "ES" become "es_ES". The labels are requested along with the change,
 * but the preferences are left alone.
 */
export const setLanguage =
  ({ language, region }: { language: string; region: string }): Thunk =>
  dispatch =>
    dispatch(
      updateAppLanguage({ selectedLanguage: `${language}_${region}`, fetchTranslations: true }),
    );

/** Reloads the labels and keeps the selected language. */
export const setToDeviceLanguage = (): Thunk => dispatch => {
  // There is no setLanguage field here, which is why the selection stays. The type argument makes
  // the compiler check the literal against the union.
  dispatch<LanguageAction>({
    type: LanguageActionTypes.UPDATE_LANGUAGE,
    deviceLanguage: getDeviceLanguage(),
    isUserAction: false,
  });
  // Comes second, so the device language is already in the store when the labels are requested.
  dispatch<LanguageAction>({ type: LanguageActionTypes.GET_TRANSLATIONS });
};

/** Most of these actions have their data at the top level, not in a payload. */
export type LanguageAction =
  | ReturnType<typeof updateAppLanguage>
  | { type: Types['GET_DEVICE_LANGUAGE']; deviceLanguage: string }
  | { type: Types['SET_LANGUAGE'] }
  | {
      type: Types['UPDATE_LANGUAGE'];
      /**
       * Left out when only the device language is reported.
       */
      setLanguage?: string;
      deviceLanguage?: string;
      isUserAction?: boolean;
    }
  | { type: Types['GET_TRANSLATIONS'] }
  | { type: Types['GET_TRANSLATIONS_FULFILLED']; languages: TranslationsDocument }
  | { type: Types['GET_TRANSLATIONS_REJECTED']; currentLanguage?: string }
  | { type: Types['BUILT_IN_LABELS_LOADED']; labels: LabelMap }
  | { type: Types['SET_FETCHING_STATE']; isFetching: boolean }
  | { type: Types['LANGUAGE_CHANGED'] }
  | { type: Types['LANGUAGE_SET_BY_USER']; payload: { languageSetByUser: true } }
  | { type: Types['UPDATE_ALIGNMENT_FULFILLED'] };
