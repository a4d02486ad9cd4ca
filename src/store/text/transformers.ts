import type { Texts } from '@/api/text';

/** Fetched texts replace stored ones of the same locale and key. */
export function mergeTranslations(
  stored: Texts['translations'],
  fetched: Texts['translations'],
): Texts['translations'] {
  const merged = { ...stored };
  for (const [locale, texts] of Object.entries(fetched)) {
    merged[locale] = { ...merged[locale], ...texts };
  }
  return merged;
}
