import type { TestContext } from 'node:test';
import { backendAddress } from './backendAddress';
import { openPage } from './openPage';

/** The app as it is built, started anew. The query chooses realm, device and language. */
export async function openApp(
  journey: TestContext,
  { query = '', ...options }: { query?: string } & Parameters<typeof openPage>[2] = {},
) {
  return openPage(journey, `${await backendAddress()}/app/${query}`, options);
}
