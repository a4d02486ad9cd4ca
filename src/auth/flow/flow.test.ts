import { Provider } from 'react-redux';
import { AuthenticationApi } from '@/api/authentication';
import { AuthApi } from '@/api/socialSignIn';
import { auth, getSessionUser } from '@/auth';
import { checkPushPermission } from '@/auth/pushPermission';
import type { RealmDocument } from '@/config/realm';
import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert/index.scripted';
import { appleSignIn } from '@/platform/appleSignIn/index.scripted';
import { DynamicModules } from '@/platform/modules/index.scripted';
import { facebookStandIn, googleStandIn } from '@/platform/modules/standIns';
import { navigation } from '@/platform/navigation/index.scripted';
import { getActiveStack } from '@/platform/navigation/tree';
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { http, StorageKeys } from '@/services/dependencyManager';
import { replaceApiVersion } from '@/services/http';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { Flows } from '@/store/authentication/enumerations';
import { LanguageActionTypes } from '@/store/language/actions';
import { fillAuthFlow } from '@/testing/fillAuthFlow';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupApp } from '@/testing/setupApp';
import { waitUntil } from '@/testing/waitUntil';
import { navigateInAuthFlow, session, submitOrShowConsentPopup } from '.';

registerScreens(Provider, getStore());

const ROBIN = { email: 'robin@velk.example', password: 'Robin-1234' };
const NEW_USER = { email: 'new@velk.example', password: 'New-12345' };

async function setupGuestApp(overrides: Partial<RealmDocument> = {}) {
  alert.shown.length = 0;
  const app = await setupApp();
  await overrideRealm({ fullGuestAccess: 'ALLOWED', ...overrides });
  await auth().autoLogin();
  await app.waitForRequests();
  await app.backend.clearRequests();
  return app;
}

const openHome = () =>
  navigation.setRoot({ stack: { children: [{ component: { id: 'home', name: Screens.HOME } }] } });

const isMember = () => getSessionUser() !== undefined && !getSessionUser()?.gue;

describe('registration', () => {
  test('sends what was filled in, and signs in', async () => {
    const app = await setupGuestApp();
    const guestToken = secureStorage.entries.get('authToken');
    fillAuthFlow(
      Flows.REGISTER,
      {
        ...NEW_USER,
        fullName: 'Noor Ito',
        lastName: '',
        phoneCountryCode: 'GB',
        phoneNumber: '123',
        genderDropdown: 'other',
        genderText: 'My own',
        addressCountryCode: 'US',
        line1: '',
      },
      'QIRO',
    );
    app.dispatch(
      AuthenticationActions.updatePartitions({
        flowId: Flows.REGISTER,
        partitions: { clb: ['a'] },
      }),
    );
    app.dispatch(
      AuthenticationActions.updateConsentValues([
        { fieldName: 'news', fieldType: 'BINARY_CHOICE', label: '', value: true },
      ]),
    );
    await session.register();
    await waitUntil(isMember);

    const [request] = await app.backend.requests();
    expect(request).toMatchObject({
      path: '/user/QIRO',
      headers: { authorization: `Bearer ${guestToken}` },
    });
    expect(request?.body).toEqual({
      email: NEW_USER.email,
      secret: NEW_USER.password,
      meta_fields: {
        fullName: 'Noor Ito',
        phoneNumber: '+44123',
        gender: 'My own',
        address: { countryCode: 'US' },
      },
      partitionData: { clb: ['a'] },
      consentAnswers: [{ answer: true, promptField: 'news' }],
    });
    expect(getSessionUser()).toMatchObject({ apr: 'QIRO', rpd: { clb: ['a'] } });
    expect(app.state.authentication.flows).toEqual({});
  });

  test('succeeds even if its form has been deleted during the request', async () => {
    const app = await setupGuestApp();
    await app.backend.override('POST', '/user', { delayMs: 50 });
    fillAuthFlow(Flows.REGISTER, NEW_USER);
    const registration = session.register();
    await app.backend.waitForArrival('/user', 1);
    app.dispatch({ type: LanguageActionTypes.LANGUAGE_CHANGED });
    await registration;
    expect(alert.shown).toEqual([]);
    expect(isMember()).toBe(true);
  });

  test('omits empty fields', async () => {
    const app = await setupGuestApp();
    fillAuthFlow(Flows.REGISTER, NEW_USER);
    await session.register();
    const [request] = await app.backend.requests();
    expect(request).toMatchObject({ path: '/user' });
    expect(request?.body).toEqual({ email: NEW_USER.email, secret: NEW_USER.password });
    await waitUntil(isMember);
  });

  test('requests a confirmation where the realm requires one, and keeps the form', async () => {
    const app = await setupGuestApp({ requiresConfirmation: true });
    fillAuthFlow(Flows.REGISTER, NEW_USER);
    let needsConfirmation = false;
    await session.register(() => {
      needsConfirmation = true;
    });
    expect(needsConfirmation).toBe(true);
    expect(isMember()).toBe(false);
    expect(app.state.authentication.flows).toHaveProperty(Flows.REGISTER);
  });

  test.each([
    ['an e-mail address that is taken', ROBIN, 'validEmailRequired'],
    ['no password', { email: NEW_USER.email, password: '' }, 'sorrySomethingWentWrong'],
  ] as const)('with %s fails with an alert', async (_, values, label) => {
    await setupGuestApp();
    fillAuthFlow(Flows.REGISTER, values);
    await session.register();
    expect(alert.shown).toMatchObject([{ message: getLabel(label) }]);
    expect(isMember()).toBe(false);
  });

  test('with a response without tokens fails with an alert, and keeps the form', async () => {
    const app = await setupGuestApp();
    await app.backend.override('POST', '/user', { body: {} });
    fillAuthFlow(Flows.REGISTER, NEW_USER);
    await session.register();
    expect(alert.shown).toHaveLength(1);
    expect(app.state.authentication.flows).toHaveProperty(Flows.REGISTER);
  });
});

test.each(['authorisationToken', 'refreshToken'])(
  'a sign-in response without %s fails with an alert',
  async token => {
    const app = await setupGuestApp();
    const { tokens, user } = app.state.authentication.session;
    await app.backend.override('POST', '/login', { body: { ...tokens, [token]: undefined } });
    fillAuthFlow(Flows.LOGIN, ROBIN);
    await session.login();
    expect(alert.shown).toMatchObject([{ message: getLabel('sorrySomethingWentWrong') }]);
    expect(getSessionUser()).toBe(user);
  },
);

test.each([
  ['ID', { id: ROBIN.email }],
  ['QIRO', { id: ROBIN.email, providerName: 'QIRO' }],
] as const)('requests a password reset for the provider %s', async (provider, body) => {
  const app = await setupGuestApp();
  fillAuthFlow(Flows.PASSWORD_RESET, { email: ROBIN.email }, provider);
  let isAccepted = false;
  await session.resetPassword(() => {
    isAccepted = true;
  });
  expect(isAccepted).toBe(true);
  expect(await app.backend.requests()).toMatchObject([{ path: '/reset-password/create', body }]);
});

describe('a social account', () => {
  beforeEach(() => {
    DynamicModules.bundled.google = googleStandIn(async () => 'robin');
    DynamicModules.bundled.facebook = facebookStandIn(async () => 'kim');
  });

  async function followOpenId(client: string) {
    const page = new URL((await AuthenticationApi.getOpenIdAuthorisationLink(client)) ?? '');
    page.searchParams.set('account', 'kim');
    const { url } = await fetch(page);
    return String(new URL(url).searchParams.get('code'));
  }

  test.each([
    ['GOOGLE', () => AuthApi.signInWithGoogle()],
    ['FACEBOOK', () => AuthApi.signInWithFacebook()],
    ['APPLE_ID', () => AuthApi.iosSignInWithApple()],
    ['APPLE_ID', () => AuthApi.androidSignInWithApple({ clientId: 'web' })],
  ] as const)('from %s is offered linking once, then signs in directly', async (name, signIn) => {
    await setupGuestApp();
    await openHome();
    const params = await signIn();
    if (!params) throw new Error('The sign-in was cancelled');
    const accountLink = { provider: { name }, params };

    await session.loginOrNavigateToLinking('home', accountLink);
    await waitUntil(() => navigation.top()?.name === Screens.NEW_ACCOUNT_LINKING);
    expect(navigation.top()?.props).toMatchObject({ accountLink });
    fillAuthFlow(Flows.ACCOUNT_LINKING, ROBIN);
    await session.loginAndLink(accountLink, true);
    const linked = getSessionUser();
    expect(linked).toMatchObject({ apr: name });

    await session.logout();
    await session.loginOrNavigateToLinking('home', accountLink);
    expect(getSessionUser()?.sub).toBe(linked?.sub);

    fillAuthFlow(Flows.LOGIN, ROBIN);
    await session.login();
    expect(getSessionUser()?.sub).toBe(linked?.sub);
  });

  test('that belongs to another user cannot be linked', async () => {
    await setupGuestApp();
    const accountLink = {
      provider: { name: 'GOOGLE' },
      params: await AuthApi.signInWithGoogle(),
    } as const;
    await session.loginAndLink(accountLink, false);
    const owner = getSessionUser();
    fillAuthFlow(Flows.ACCOUNT_LINKING, ROBIN);
    await session.loginAndLink(accountLink, true);
    expect(alert.shown).toMatchObject([{ message: getLabel('accountAlreadyLinked') }]);
    expect(getSessionUser()).toBe(owner);
  });

  test('that is rejected leads to no push permission request', async () => {
    const app = await setupGuestApp();
    await overrideRealm({ authenticationProviders: [] });
    const accountLink = {
      provider: { name: 'GOOGLE' },
      params: await AuthApi.signInWithGoogle(),
    } as const;
    await app.backend.override('POST', '/login/social/google', { status: 400 });
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'Date'] });
    await session.loginOrNavigateToLinking('home', accountLink);
    // Bound only now, because the timer of an earlier sign-in can still run out.
    const checkPermission = jest.fn();
    checkPushPermission.bindTo(checkPermission);
    jest.runAllTimers();
    jest.useRealTimers();
    expect(alert.shown).toHaveLength(1);
    expect(checkPermission).not.toHaveBeenCalled();
  });

  test('does not sign in unlinked when the account to link returns no token', async () => {
    const app = await setupGuestApp();
    const params = await AuthApi.signInWithGoogle();
    await app.backend.override('POST', '/login', { body: {} });
    fillAuthFlow(Flows.ACCOUNT_LINKING, ROBIN);
    await session.loginAndLink({ provider: { name: 'GOOGLE' }, params }, true);
    await app.waitForRequests();
    expect(alert.shown).toHaveLength(1);
    expect(getSessionUser()?.gue).toBe(1);
  });

  test('from an OpenID provider signs in with a single-use code', async () => {
    await setupGuestApp();
    const openIdClientName = 'Velk Identity';
    await storage.set(StorageKeys.REALM, 'vlk.sandbox');
    const authorisationCode = await followOpenId(openIdClientName);
    const accountLink = {
      provider: { name: 'OPENID_CONNECT', openIdClientName },
      params: { openIdClientName, authorisationCode },
    } as const;
    await session.loginAndLink(accountLink, false);
    expect(getSessionUser()).toMatchObject({ apr: 'OPENID_CONNECT' });
    expect(alert.shown).toEqual([]);
    await session.loginAndLink(accountLink, false);
    expect(alert.shown).toMatchObject([{ message: getLabel('failedAuthentication') }]);
  });

  test.each([
    ['state', { state: '1' }, 'invalidState'],
    ['identity token', { nonce: '1' }, 'invalidNonce'],
  ])(
    'from the web dialog is rejected with the %s of another request',
    async (_, foreign, message) => {
      const { signIn } = appleSignIn.web;
      appleSignIn.web.signIn = request => signIn({ ...request, ...foreign });
      await expect(AuthApi.androidSignInWithApple({})).rejects.toThrow(message);
      appleSignIn.web.signIn = signIn;
    },
  );

  test('that is revoked signs the user out', async () => {
    await setupGuestApp();
    await session.loginAndLink(
      { provider: { name: 'APPLE_ID' }, params: await AuthApi.iosSignInWithApple() },
      false,
    );
    await session.autoLogin();
    expect(appleSignIn.listeners.size).toBe(1);
    appleSignIn.revoke();
    await waitUntil(() => getSessionUser()?.gue === 1);
    expect(appleSignIn.listeners.size).toBe(0);
  });
});

test('"replace" navigation removes the earlier sign-in screens', async () => {
  await setupGuestApp();
  await openHome();
  navigateInAuthFlow({ componentId: 'home', screen: Screens.NEW_LOGIN, type: 'modal' });
  await waitUntil(() => navigation.top()?.name === Screens.NEW_LOGIN);
  navigateInAuthFlow({
    componentId: navigation.top()?.id ?? '',
    screen: Screens.NEW_REGISTER,
    type: 'replace',
  });
  await waitUntil(() => navigation.top()?.name === Screens.NEW_REGISTER);
  expect(navigation.top()?.props).toMatchObject({ navigationType: 'modal' });
  expect(getActiveStack(navigation.tree())?.children).toHaveLength(1);
});

test.each([
  ['immediately', false, 'submitted'],
  ['after the consent pop-up', true, Screens.NEW_CONSENT_POPUP],
])('a flow is submitted %s', async (_, withConsent, expected) => {
  const app = await setupGuestApp();
  await openHome();
  fillAuthFlow(Flows.REGISTER, NEW_USER, 'ID', { withConsent });
  let seen: unknown;
  const onSubmit = () => {
    seen = 'submitted';
  };
  submitOrShowConsentPopup({ flowId: Flows.LOGIN, onSubmit });
  submitOrShowConsentPopup({ flowId: Flows.REGISTER, onSubmit });
  await app.waitForRequests();
  expect(seen ?? navigation.top()?.name).toBe(expected);
});

test('a partition update keeps the newest refresh token', async () => {
  await setupGuestApp();
  fillAuthFlow(Flows.LOGIN, ROBIN);
  await session.login();
  await http().refresh();
  const refreshed = secureStorage.entries.get('refresh');
  const { parsedData } = await http().put<{ authorisationToken: string }>(
    replaceApiVersion(`${http().baseUrl}/partition`, 'v4'),
    { partitionDataToAdd: { clb: ['none'] }, partitionDataToDelete: {} },
  );
  await session.updateAuthorisationToken(parsedData.authorisationToken);
  expect(secureStorage.entries.get('refresh')).toBe(refreshed);
  expect(getStore().getState().authentication.session.tokens).toEqual({
    authorisationToken: parsedData.authorisationToken,
    refreshToken: refreshed,
  });
});

test('guest check-in is attempted four times, two seconds apart', async () => {
  const app = await setupGuestApp();
  await app.backend.override('POST', '/login/guest/checkin', { status: 500 });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'Date'] });
  const checkIn = expect(session.loginAsGuest()).rejects.toMatchObject({
    response: { status: 500 },
  });
  for (let attempt = 1; attempt <= 3; attempt++) {
    await app.waitForRequests();
    jest.advanceTimersByTime(1999);
    await app.waitForRequests();
    expect(await app.backend.requests()).toHaveLength(attempt);
    jest.advanceTimersByTime(1);
  }
  await checkIn;
  jest.useRealTimers();
  expect(await app.backend.requests()).toHaveLength(4);
});
