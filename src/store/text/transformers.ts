import type { Texts } from '@/api/text';

/** New texts replace those of the same locale and key; all others stay. */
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
