import { getFormattedLabel, type LabelParams } from './getFormattedLabel';
import { selectedLanguage } from './selectedLanguage';

/** How a label without a text looks on screen, so that gaps are seen. */
export const missingLabel = (key: string) => `__##${key}##__`;

// Servers choose some keys, so only the map's own entries count: not "constructor".
function findLabel(key: string) {
  const { translations } = selectedLanguage();
  return Object.hasOwn(translations, key) ? translations[key] : undefined;
}

export const getLabel = (key: string, params: LabelParams = {}) =>
  getFormattedLabel(findLabel(key) ?? missingLabel(key), params);

/** An empty text counts as missing here. */
export const hasLabel = (key: string) => Boolean(findLabel(key));
