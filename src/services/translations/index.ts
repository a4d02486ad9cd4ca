// `Translation` is not exported here, because this index is in the first bundle.
export { defaultTranslations } from './defaultTranslations';
export type { LabelKey } from './en_US';
export { type ErrorContext, getErrorLabel } from './errorLabels';
export { getFormattedLabel } from './getFormattedLabel';
export { getLabel, getServerLabel, hasLabel, hasServerLabel } from './labels';
export {
  formatLanguage,
  getLanguageAlignment,
  getTrueSecondaryKey,
  i18nLanguages,
  isSameLanguage,
  type LanguageAlignment,
  LanguageAlignments,
} from './languages';
export {
  getLanguage,
  getLanguagePrefix,
  selectedLanguage,
} from './selectedLanguage';
export type { LabelMap, TranslationsDocument } from './types';
