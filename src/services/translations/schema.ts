import * as s from '@/utils/schema';
import { defaultTranslations } from './defaultTranslations';
import type { LabelMap, TranslationsDocument } from './types';

type Translations = TranslationsDocument['translations'];

const isLabelMap = (labels: Record<string, unknown>): labels is LabelMap =>
  Object.values(labels).every(label => typeof label === 'string');

/** Replaces each malformed label with its last good or built-in value, or drops it. */
function repairLabels(labels: Record<string, unknown>, lastGood?: LabelMap): LabelMap {
  // Maps are large and nearly always valid, so they are not copied without need.
  if (isLabelMap(labels)) return labels;
  const fallbacks: LabelMap = { ...defaultTranslations.translations.en_US, ...lastGood };
  return Object.fromEntries(
    Object.entries(labels)
      .map(([key, label]) => [key, typeof label === 'string' ? label : fallbacks[key]])
      .filter(([, label]) => typeof label === 'string'),
  );
}

export const getTranslationsSchema = (lastGood: Translations = {}): s.Schema<Translations> =>
  s.map(s.record(s.anyObject), byLocale =>
    Object.fromEntries(
      Object.entries(byLocale).map(([locale, labels]) => [
        locale,
        repairLabels(labels, lastGood[locale]),
      ]),
    ),
  );

const localeSchema = s.withDefault(s.string, defaultTranslations.default_locale);

export const getDocumentSchema = (lastGood?: Translations): s.Schema<TranslationsDocument> =>
  s.object({
    default_locale: localeSchema,
    selected_locale: localeSchema,
    translations: getTranslationsSchema(lastGood),
  });
