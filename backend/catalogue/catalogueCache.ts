/*
 * Builds catalogues on demand and keeps them in a map that lives as long as the module, one for
 * each combination of realm, language and origin. A request is reduced to its realm, then to a
 * language of that realm, and these two with the origin pick the entry. An entry past its lifetime
 * is built anew and replaced on the next call for it.
 */
import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import { MINUTE } from '../durations';
import { getOrigin } from '../getOrigin';
import { brands, DEFAULT_REALM } from '../realms/brands';
import { getRealmLanguages } from '../realms/document';
import { createCatalogueBuilder } from './builder/builder';
import type { Catalogue } from './model';
import { createTranslator } from './translate';

/**
 * Event times are relative to the build time, so a long-running backend rebuilds its catalogues
 * before their live events end.
 */
const CACHE_TTL = 30 * MINUTE;

const cache = new Map<string, { catalogue: Catalogue; from: number }>();

export function getCatalogue(realm: string, language: string, origin: string) {
  const key = [realm, language, origin].join(' ');
  const cached = cache.get(key);
  if (cached && Date.now() - cached.from < CACHE_TTL) return cached.catalogue;

  const brand = brands[realm];
  if (!brand) throw new ApiError(404, 'REALM_NOT_FOUND', `There is no realm ${realm}`);
  // Taken once, before seeding, so the age of the entry and its event times count from the same
  // moment.
  const from = Date.now();
  const builder = createCatalogueBuilder({ language, origin, now: from });
  brand.seedCatalogue(builder);
  cache.set(key, { catalogue: builder.catalogue, from });
  return builder.catalogue;
}

/** The requested language if the realm has it, or else the realm's first. */
export function getRequestLanguage({ headers }: FastifyRequest, realm: string) {
  // Locales are cut to two letters to match the header: `sv-SE,en` asks for `sv`, which a realm
  // with `sv-FI` has.
  const languages = getRealmLanguages(realm).map(locale => locale.slice(0, 2));
  const requested = (headers['accept-language'] ?? '').slice(0, 2);
  return languages.includes(requested) ? requested : (languages[0] ?? 'en');
}

export const getRealm = ({ headers }: FastifyRequest) => String(headers.realm ?? DEFAULT_REALM);

export const getRequestTranslator = (request: FastifyRequest) =>
  createTranslator(getRequestLanguage(request, getRealm(request)));

export function getRequestCatalogue(request: FastifyRequest) {
  const realm = getRealm(request);
  return getCatalogue(realm, getRequestLanguage(request, realm), getOrigin(request));
}
