import type { LabelMap, LanguageAlignment, TranslationsDocument } from '@/services/translations';

/** Languages by their keys ("en_US"). */
export interface LanguageState {
  /** The language whose labels stand in when the selected one has none. */
  defaultLanguage: string;
  deviceLanguage: string;
  /** The selected language. */
  setLanguage: string;
  languageAlignment: LanguageAlignment;
  availableLanguages: string[];
  allLanguages: TranslationsDocument['translations'];
  /** The labels on screen. */
  translations: LabelMap;
  isFetching: boolean;
  /** The last load of labels gave up. */
  error: boolean;
  languageSetByUser: boolean;
  languageAlignmentIsLoading: boolean;
}
