import * as s from '@/utils/schema';
import { defaultTranslations } from './defaultTranslations';
import type { LabelMap, TranslationsDocument } from './types';

type Translations = TranslationsDocument['translations'];

const isLabelMap = (labels: Record<string, unknown>): labels is LabelMap =>
  Object.values(labels).every(label => typeof label === 'string');

/** Replaces each malformed label with its last good or built-in value, or drops it. */
function repairLabels(
  labels: Record<string, unknown>,
  lastGood?: LabelMap,
  builtIn: LabelMap = defaultTranslations.translations.en_US,
): LabelMap {
  // Maps are large and nearly always valid, so they are not copied without need.
  if (isLabelMap(labels)) return labels;
  const fallbacks: LabelMap = { ...builtIn, ...lastGood };
  return Object.fromEntries(
    Object.entries(labels)
      .map(([key, label]) => [key, typeof label === 'string' ? label : fallbacks[key]])
      .filter(([, label]) => typeof label === 'string'),
  );
}

export const getTranslationsSchema = (
  lastGood: Translations = {},
  builtIn?: LabelMap,
): s.Schema<Translations> =>
  s.map(s.record(s.anyObject), byLocale =>
    Object.fromEntries(
      Object.entries(byLocale).map(([locale, labels]) => [
        locale,
        repairLabels(labels, lastGood[locale], builtIn),
      ]),
    ),
  );

const localeSchema = s.withDefault(s.string, defaultTranslations.default_locale);

export const getDocumentSchema = (
  lastGood?: Translations,
  builtIn?: LabelMap,
): s.Schema<TranslationsDocument> =>
  s.object({
    default_locale: localeSchema,
    selected_locale: localeSchema,
    translations: getTranslationsSchema(lastGood, builtIn),
  });

const rawLabelsSchema = s.object({ translations: s.record(s.anyObject) });

/** Whether parsing `response` dropped a malformed label for lack of a fallback. */
export function hasDroppedLabels(response: unknown, { translations }: TranslationsDocument) {
  return Object.entries(s.tryParse(rawLabelsSchema, response)?.translations ?? {}).some(
    ([locale, raw]) => Object.keys(raw).length > Object.keys(translations[locale] ?? {}).length,
  );
}
