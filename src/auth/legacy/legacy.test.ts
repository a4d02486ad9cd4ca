/*
 * Runs the legacy sign-in against a scripted backend and platform, starting from an app that
 * already holds a guest session. The tests check which requests carry the guest's token, when
 * linking is offered, and what happens when a social sign-in or its link token fails.
 * `setupGuestApp` comes first in each test, because the expectations about tokens and recorded
 * requests rely on its state.
 */
import { Provider } from 'react-redux';
import { endPoints } from '@/api/endPoints';
import { LegacyAuthApi } from '@/api/legacyAuth';
import { auth } from '@/auth';
import { rememberAccount } from '@/auth/accountLinking';
import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert/index.scripted';
import { DynamicModules } from '@/platform/modules/index.scripted';
import { googleStandIn } from '@/platform/modules/standIns';
import { navigation } from '@/platform/navigation/index.scripted';
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { StorageKeys } from '@/services/dependencyManager';
import { getStore } from '@/store';
import { SessionSelectors } from '@/store/session/legacySelectors';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupApp } from '@/testing/setupApp';
import { LegacyAuthService } from '.';

const ROBIN = { id: 'robin@velk.example', secret: 'Robin-1234' };
const NEW_USER = { email: 'new@velk.example', secret: 'New-12345' };
const appSettings = {
  ANDROID: { enableNewAuthflow: 'DISABLED', deepLinkUrlPrefix: 'ostrel' },
} as const;

/**
 * The realm must allow guests before `autoLogin` runs, since that is what makes it check in a
 * guest when no tokens are stored. The requests made on the way are awaited and then cleared, so
 * the first one recorded afterwards belongs to the test.
 */
async function setupGuestApp() {
  const app = await setupApp();
  await overrideRealm({ fullGuestAccess: 'ALLOWED', appSettings });
  await auth().autoLogin();
  await app.waitForRequests();
  await app.backend.clearRequests();
  return app;
}

// Each row gives the expected path, whose token is sent, the call and the expected body. The first
// two rows differ in the third argument of `authenticate`: with `true` the guest's token goes
// along, without it none does. `registerProvider` sends the token because the session is a
// guest's, while `registerUser` sends none.
test.each([
  ['/login', 'guest', () => LegacyAuthApi.authenticate(ROBIN, 'ID', true), ROBIN],
  ['/login', 'none', () => LegacyAuthApi.authenticate(ROBIN), ROBIN],
  ['/login/qiro', 'none', () => LegacyAuthApi.authenticate(ROBIN, 'QIRO'), ROBIN],
  ['/login/auth-provider/RUSK', 'none', () => LegacyAuthApi.authenticate(ROBIN, 'RUSK'), ROBIN],
  ['/user/', 'guest', () => LegacyAuthService.registerProvider(NEW_USER, ''), NEW_USER],
  ['/user', 'none', () => LegacyAuthService.registerUser(NEW_USER), NEW_USER],
  [
    '/reset-password/create',
    'none',
    () => LegacyAuthService.resetPassword({ id: ROBIN.id, provider: 'ID' }),
    { id: ROBIN.id },
  ],
  [
    '/reset-password/create',
    'none',
    () => LegacyAuthService.resetPassword({ id: ROBIN.id, provider: 'id' }),
    { id: ROBIN.id, provider: 'id' },
  ],
] as const)('requests %s with token: %s', async (path, tokenOwner, send, body) => {
  const app = await setupGuestApp();
  // Read before the call, so the comparison uses the guest's token whatever the call does to the
  // storage.
  const token = secureStorage.entries.get(StorageKeys.AUTH_TOKEN);
  await send();
  const [request] = await app.backend.requests();
  expect(request).toMatchObject({ path, body });
  // For "none" the header must be absent altogether, not merely different.
  expect(request?.headers.authorization).toBe(
    tokenOwner === 'guest' ? `Bearer ${token}` : undefined,
  );
});

test('the OAuth login request includes the callback URL', async () => {
  const app = await setupGuestApp();
  const { parsedData } = await LegacyAuthService.getOauthUrl('RUSK');
  expect(parsedData.url).toMatch(/^http/);
  const [request] = await app.backend.requests();
  // `toEqual` makes the callback the only query parameter allowed.
  expect(request?.query).toEqual({ callback_url: 'https://ostrel.example/oauth/RUSK/ostrel' });
});

test('a social account is offered linking once, then signs in directly', async () => {
  await setupGuestApp();
  // `linkOrLogin` navigates from the component "home", so the screens must be registered and that
  // component must be in the root.
  registerScreens(Provider, getStore());
  await navigation.setRoot({
    stack: { children: [{ component: { id: 'home', name: Screens.HOME } }] },
  });
  DynamicModules.bundled.google = googleStandIn(async () => 'robin');
  const accountLink = await LegacyAuthApi.signInWithGoogle();
  // A function, because the session in the store changes several times below and each call must
  // decode the current token.
  const userId = () => SessionSelectors.getDecodedToken()?.sub;

  // The account is not yet known on this device, so the linking screen opens and no sign-in
  // happens.
  await LegacyAuthService.linkOrLogin('home', accountLink);
  expect(navigation.top()).toMatchObject({ name: Screens.ACCOUNT_LINK, props: { accountLink } });
  await LegacyAuthService.socialLogin(accountLink)(ROBIN);
  const linked = userId();
  expect(SessionSelectors.getGuest(getStore().getState())).toBe(false);

  // Logging out where guests are allowed ends in a new guest session, hence a different id and the
  // guest flag.
  await LegacyAuthService.logOut();
  expect(userId()).not.toBe(linked);
  expect(SessionSelectors.getGuest(getStore().getState())).toBe(true);
  // The earlier sign-in made the account known, so this call goes straight through. Both this and
  // the password login below must yield the id noted in `linked`, which shows that the two
  // accounts are one.
  await LegacyAuthService.linkOrLogin('home', accountLink);
  expect(userId()).toBe(linked);
  await LegacyAuthService.authenticate(ROBIN);
  expect(userId()).toBe(linked);
});

describe('a social sign-in', () => {
  const accountLink = {
    socialLoginProvider: 'GOOGLE',
    socialLoginParams: { idToken: 'token', userId: 'robin' },
  } as const;

  test('that fails shows an alert', async () => {
    const app = await setupGuestApp();
    // A known account skips the linking screen. Without this line `linkOrLogin` would navigate and
    // never reach the failing request. The id must equal `userId` in the link's params.
    await rememberAccount('robin');
    await app.backend.override('POST', endPoints.google, { status: 500 });
    await LegacyAuthService.linkOrLogin('home', accountLink);
    await app.waitForRequests();
    // `splice(0)` empties the list while reading it, so the expected alert does not stay behind in
    // the shared list.
    expect(alert.shown.splice(0)).toHaveLength(1);
  });

  test('is not sent when the account to link returns no token', async () => {
    const app = await setupGuestApp();
    await app.backend.override('POST', '/login', { body: {} });
    await expect(LegacyAuthService.socialLogin(accountLink)(ROBIN)).rejects.toThrow('missingToken');
    // Matching the array also fixes its length, so a single `/login` proves that no Google request
    // followed.
    expect(await app.backend.requests()).toMatchObject([{ path: '/login' }]);
  });
});
