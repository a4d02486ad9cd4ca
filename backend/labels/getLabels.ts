import type { FastifyRequest } from 'fastify';
import { defaultTranslations } from '@/services/translations/defaultTranslations';
import { translations } from './translations';

/** Returns a locale's labels, with English for any gaps because the app has no fallback. */
export const getLabels = (
  locale: string,
  english?: Record<string, string>,
): Record<string, string> => ({
  ...defaultTranslations.translations.en_US,
  ...english,
  ...translations[locale.slice(0, 2)],
});

/** Returns a label in the request's Accept-Language. */
export const getRequestLabel = (request: FastifyRequest, key: string) =>
  getLabels(request.headers['accept-language'] ?? '')[key] ?? key;
