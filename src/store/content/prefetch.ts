import isEqual from 'fast-deep-equal';
import { type AnySectionResponse, ContentApi, type SectionRequest } from '@/api/content';
import { jwt } from '@/platform/jwt';
import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import { getLanguage } from '@/services/translations';
import { contentInitialState } from './initialState';
import { buildSectionRequest } from './sectionRequest';

interface Prefetch {
  request: SectionRequest;
  language: string;
  user: Promise<unknown>;
  response: Promise<AnySectionResponse>;
}

let prefetch: Prefetch | undefined;

/** Identifies the user by the token's claims, which stay the same when the token is refreshed. */
async function getUserIdentity() {
  const token = await new AsyncStorageProvider().get(StorageKeys.AUTH_TOKEN).catch(() => null);
  const claims = token ? jwt.decode(token) : undefined;
  return { id: claims?.sub ?? token, isGuest: Boolean(claims?.gue) };
}

/** Requests a section before its screen has mounted, exactly as that screen will. */
export function prefetchSection(section: SectionRequest) {
  const request = buildSectionRequest(contentInitialState, section, false);
  const user = getUserIdentity();
  const response = ContentApi.getSection(request);
  prefetch = { request, language: getLanguage(), user, response };
  // A failed prefetch is ignored: getSection() sends the request again.
  response.catch(() => {});
}

/** Uses the prefetched response once, if its request, language and user all match. */
export async function getSection(request: SectionRequest) {
  const prefetched = prefetch;
  prefetch = undefined;
  const matches =
    prefetched?.language === getLanguage() &&
    isEqual(prefetched.request, request) &&
    isEqual(await prefetched.user, await getUserIdentity());
  return matches
    ? prefetched.response.catch(() => ContentApi.getSection(request))
    : ContentApi.getSection(request);
}
