import type { LabelMap, LanguageAlignment, TranslationsDocument } from '@/services/translations';

/** Languages are identified by keys such as "en_US". */
export interface LanguageState {
  /** The fallback when the selected language has no labels. */
  defaultLanguage: string;
  deviceLanguage: string;
  /** The selected language. */
  setLanguage: string;
  languageAlignment: LanguageAlignment;
  availableLanguages: string[];
  allLanguages: TranslationsDocument['translations'];
  /** The labels that `getLabel` reads. */
  translations: LabelMap;
  isFetching: boolean;
  /** The last label request failed after all retries. */
  error: boolean;
  languageSetByUser: boolean;
  languageAlignmentIsLoading: boolean;
}
