import type { RealmLanguage } from '@/config/realm';
import { getTrueSecondaryKey, i18nLanguages } from '@/services/translations';

const getNames = (key: string) => i18nLanguages.languageNames[getTrueSecondaryKey(key)];

/** The realm's languages that have a name, without duplicates. `secondaryKey` is the realm's key. */
export function formatLanguagesList(languages: Pick<RealmLanguage, 'language' | 'region'>[]) {
  const keys = new Set(languages.map(({ language, region }) => `${language}_${region}`));
  return [...keys].flatMap(secondaryKey => {
    const englishName = getNames(secondaryKey)?.en_GB;
    return englishName ? { secondaryKey, englishName, name: getLanguageName(secondaryKey) } : [];
  });
}

/** The language's name in that language, or the key if it has none. */
export const getLanguageName = (key: string) => getNames(key)?.[getTrueSecondaryKey(key)] ?? key;

/** Capitalises each word and drops the region: "español (España)" becomes "Español". */
export function formatLanguageName(name: string) {
  const capitalised = name.replaceAll(/(^| )\S/g, start => start.toUpperCase());
  const bracket = capitalised.indexOf('(');
  return bracket > 0 ? capitalised.slice(0, bracket - 1) : capitalised;
}
