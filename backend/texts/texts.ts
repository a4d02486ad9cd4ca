/*
 * Serves texts from a constant table, filtered by the keys in the request and grouped by locale.
 */
import type { Domain } from '../domain';

/**
 * The outer key is the locale, the inner one the text key that clients ask for.
 */
const TEXTS: Record<string, Record<string, string>> = {
  en_US: {
    cookieBannerText:
      'We use cookies to keep you signed in and to learn which programmes people enjoy.',
  },
  es_ES: {
    cookieBannerText:
      'Usamos cookies para mantener tu sesión abierta y saber qué programas gustan más.',
  },
  fr_FR: {
    cookieBannerText:
      'Nous utilisons des cookies pour garder votre session ouverte et savoir quels programmes plaisent.',
  },
  ar_AE: {
    cookieBannerText:
      'نستخدم ملفات تعريف الارتباط لإبقائك مسجّل الدخول ولمعرفة البرامج التي يحبها الناس.',
  },
};

/** Longer texts by key, in every language that has them. */
export const texts: Domain = () => ({
  v2(api) {
    // Unknown keys are left out without an error. Each locale stays in the answer, so a request
    // with no known key gets four empty objects.
    api.post<{ Body: { body: string[] } }>('/texts', async ({ body: { body: keys } }) => ({
      defaultLocale: { language: 'en', region: 'US' },
      translations: Object.fromEntries(
        Object.entries(TEXTS).map(([locale, entries]) => [
          locale,
          Object.fromEntries(Object.entries(entries).filter(([key]) => keys.includes(key))),
        ]),
      ),
    }));
  },
});
