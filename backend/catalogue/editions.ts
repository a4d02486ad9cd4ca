import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import { getOrigin } from '../getOrigin';
import { getRealmLanguages } from '../realms/document';
import { DEFAULT_REALM } from '../realms/identities';
import { createEditor } from './editing/editor';
import { editors } from './editors';
import type { Catalogue } from './model';

/** Events are planned from the moment of an edition on, so a backend that runs for days needs more. */
const EDITION_LASTS = 6 * 3_600_000;

const editions = new Map<string, { catalogue: Catalogue; from: number }>();

export function catalogueOf(realm: string, language: string, origin: string) {
  const key = [realm, language, origin].join(' ');
  const known = editions.get(key);
  if (known && Date.now() - known.from < EDITION_LASTS) return known.catalogue;

  const edit = editors[realm];
  if (!edit) throw new ApiError(404, 'REALM_NOT_FOUND', `There is no realm ${realm}`);
  const from = Date.now();
  const editor = createEditor({ language, origin, now: from });
  edit(editor);
  editions.set(key, { catalogue: editor.catalogue, from });
  return editor.catalogue;
}

/** What the realm of a request offers, in the best of its languages for the reader. */
export function catalogueFor(request: FastifyRequest) {
  const { headers } = request;
  const realm = String(headers.realm ?? DEFAULT_REALM);
  const languages = getRealmLanguages(realm).map(locale => locale.slice(0, 2));
  const asked = (headers['accept-language'] ?? '').slice(0, 2);
  const language = languages.includes(asked) ? asked : (languages[0] ?? 'en');
  return catalogueOf(realm, language, getOrigin(request));
}
