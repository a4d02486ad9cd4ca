import type { FastifyRequest } from 'fastify';
import { defaultTranslations } from '@/services/translations/defaultTranslations';
import { translations } from './translations';

/** The built-in labels have American spelling. */
const toBritish = (labels: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(labels).map(([key, text]) => [
      key,
      text.replace(/\b([Ff]avo)(?=rite)/g, '$1u').replace(/\b([Pp]rogram)(?=s?\b)/g, '$1me'),
    ]),
  );

/** Returns a locale's labels, with English for any gaps because the app has no fallback. */
export const getLabels = (
  locale: string,
  english?: Record<string, string>,
): Record<string, string> => ({
  ...defaultTranslations.translations.en_US,
  ...(/^en.GB/.test(locale) && toBritish(defaultTranslations.translations.en_US)),
  ...english,
  ...translations[locale.slice(0, 2)],
});

/** Returns a label in the request's Accept-Language. */
export const getRequestLabel = (request: FastifyRequest, key: string) =>
  getLabels(request.headers['accept-language'] ?? '')[key] ?? key;
