import type { TestContext } from 'node:test';
import { getBackendUrl } from './backendUrl';
import { openPage } from './openPage';

/** Opens the built app with empty storage. The query selects realm, device and language. */
export async function openApp(
  journey: TestContext,
  { query = '', ...options }: { query?: string } & Parameters<typeof openPage>[2] = {},
) {
  return openPage(journey, `${await getBackendUrl()}/app/${query}`, options);
}
