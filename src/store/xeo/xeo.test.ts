/*
 * Follows the chat token from the request action through the profile fetch and the validation to
 * the store, against the local backend, and tests the choice of names on its own. Feature flags
 * live in a shared object, so they are set again before each test.
 */
import { AuthenticationManager } from '@/auth';
import { jwt } from '@/platform/jwt';
import { SupportedFeatures } from '@/services/features';
import { NO_TOKENS } from '@/services/session';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { generateXeoToken } from './slice';
import { getXeoToken } from './watchers';

const VALIDATION = '/companion-chat/api/validate-token';

beforeEach(() => {
  SupportedFeatures.config.enableXeo = true;
  SupportedFeatures.config.enableNewAuthflow = true;
});

test('the token is stored only after the chat has accepted it', async () => {
  const app = await setupSignedInApp();
  const generate = async () => {
    app.dispatch(generateXeoToken());
    await app.waitForRequests();
    return app.state.services.xeo.xeoToken;
  };
  // Only status 200 counts as accepted, so even the successful 204 leaves null. Both overrides
  // apply once, and the last `generate` gets the backend's own answer.
  for (const status of [204, 500]) {
    await app.backend.override('POST', VALIDATION, { status, times: 1 });
    expect(await generate()).toBeNull();
  }
  const { sub, aud } = app.state.authentication.session.user ?? {};
  expect(jwt.decode((await generate()) ?? '')).toMatchObject({ iss: 'fenwick-caldra', sub, aud });
});

test('the token is discarded if the user signs out during validation', async () => {
  const app = await setupSignedInApp();
  app.dispatch(generateXeoToken());
  // The token is created and validated once the profile has loaded.
  while (!app.state.account.userProfile.data.contactEmail) {
    await new Promise(resolve => setTimeout(resolve, 1));
  }
  // The session's `sub` now differs from the one read before validation, so the saga drops the
  // token.
  await AuthenticationManager.updateTokens({ tokens: NO_TOKENS, updateStore: true });
  await app.waitForRequests();
  expect(app.state.services.xeo.xeoToken).toBeNull();
});

test('no token is created when the chat is disabled', async () => {
  SupportedFeatures.config.enableXeo = false;
  const app = await setupSignedInApp();
  app.dispatch(generateXeoToken());
  await app.waitForRequests();
  // The saga stops before it asks for the profile, so not even that request is sent.
  expect(await app.backend.requests()).toEqual([]);
});

// In the second row, `firstName` wins over the 'A' of `fullName`, which still supplies the missing
// last name 'R'.
test.each([
  [{ fullName: 'Ana María Ruiz' }, { firstName: 'Ana', lastName: 'María' }],
  [{ name: { firstName: 'Ana', fullName: 'A R' } }, { firstName: 'Ana', lastName: 'R' }],
])('the names of %p are %p', async (profile, names) => {
  expect(jwt.decode((await getXeoToken({ sub: '1' }, profile)) ?? '')).toMatchObject(names);
});
