import { defaultTranslations, getLabel, hasLabel, type LabelKey } from '@/services/translations';

const defaultLabels = defaultTranslations.translations.en_US;

/** Falls back to the built-in English label, because an error message must always be readable. */
export const getLabelOrDefault = (key: LabelKey) =>
  hasLabel(key) ? getLabel(key) : defaultLabels[key];
