import type { ValueOf } from '@/utils/valueOf';
import { i18nLanguages, LanguageDirection } from './i18nLanguages';

export const LanguageAlignments = { LTR: 'left', RTL: 'right' } as const;
export type LanguageAlignment = ValueOf<typeof LanguageAlignments>;

/** Converts "en_US" to the "en-US" of headers and preferences, or back with '-' and '_'. */
export const formatLanguage = (key = '', from = '_', to = '-') => key.replace(from, () => to);

export const isSameLanguage = (first = '', second = '') =>
  first.split('_')[0] === second.split('_')[0];

/** The key of a language in `languageNames`, which falls back to the bare language. */
export const getTrueSecondaryKey = (key: string) =>
  Object.hasOwn(i18nLanguages.languageNames, key) ? key : key.slice(0, 2);

export function getLanguageAlignment(key: string): LanguageAlignment {
  const name = i18nLanguages.languageNames[getTrueSecondaryKey(key)];
  return name?.direction === LanguageDirection.RTL
    ? LanguageAlignments.RTL
    : LanguageAlignments.LTR;
}
