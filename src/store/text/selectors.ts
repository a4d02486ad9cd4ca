import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.text;

/** The text for a locale such as "en_US", else that of the default locale, else ''. */
function getTextByKey(state: RootState, locale: string, key: string) {
  const { translations, defaultLocale } = getState(state);
  const fallback = `${defaultLocale?.language}_${defaultLocale?.region}`;
  return translations[locale]?.[key] ?? translations[fallback]?.[key] ?? '';
}

export const TextSelector = { getState, getTextByKey, makeGetState: () => getState };
