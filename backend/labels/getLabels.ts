import type { FastifyRequest } from 'fastify';
import { defaultTranslations } from '@/services/translations/defaultTranslations';
import { words } from './words';

/** The labels of a language such as "es_ES". The app looks in one language only, so none is missing. */
export const getLabels = (locale: string): Record<string, string> => ({
  ...defaultTranslations.translations.en_US,
  ...words[locale.slice(0, 2)],
});

/** A label in the language that the app asks for. */
export const getRequestLabel = (request: FastifyRequest, key: string) =>
  getLabels(request.headers['accept-language'] ?? '')[key] ?? key;
