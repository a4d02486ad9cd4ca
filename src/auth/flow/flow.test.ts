import { Provider } from 'react-redux';
import { AuthenticationApi } from '@/api/authentication';
import { AuthApi } from '@/api/socialSignIn';
import { auth, getSessionUser } from '@/auth';
import type { RealmDocument } from '@/config/realm';
import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert/index.scripted';
import { appleSignIn } from '@/platform/appleSignIn/index.scripted';
import { dynamicModules } from '@/platform/modules/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { getActiveStack } from '@/platform/navigation/tree';
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { facebookStandIn, googleStandIn } from '@/platform/standIns/modules';
import { storage } from '@/platform/storage/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { http, StorageKeys } from '@/services/dependencyManager';
import { replaceApiVersion } from '@/services/http';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { Flows } from '@/store/authentication/enumerations';
import { fillAuthFlow } from '@/testing/fillAuthFlow';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupApp } from '@/testing/setupApp';
import { waitUntil } from '@/testing/waitUntil';
import * as flow from '.';

registerScreens(Provider, getStore());

const ROBIN = { email: 'robin@velk.example', password: 'Robin-1234' };
const NEWCOMER = { email: 'new@velk.example', password: 'New-12345' };

async function guestApp(differences: Partial<RealmDocument> = {}) {
  alert.shown.length = 0;
  const app = await setupApp();
  await overrideRealm({ fullGuestAccess: 'ALLOWED', ...differences });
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
    const app = await guestApp();
    const guestToken = secureStorage.entries.get('authToken');
    fillAuthFlow(
      Flows.REGISTER,
      {
        ...NEWCOMER,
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
    await flow.register();
    await waitUntil(isMember);

    const [request] = await app.backend.requests();
    expect(request).toMatchObject({
      path: '/user/QIRO',
      headers: { authorization: `Bearer ${guestToken}` },
    });
    expect(request?.body).toEqual({
      email: NEWCOMER.email,
      secret: NEWCOMER.password,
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

  test('sends nothing that was left empty', async () => {
    const app = await guestApp();
    fillAuthFlow(Flows.REGISTER, NEWCOMER);
    await flow.register();
    const [request] = await app.backend.requests();
    expect(request).toMatchObject({ path: '/user' });
    expect(request?.body).toEqual({ email: NEWCOMER.email, secret: NEWCOMER.password });
    await waitUntil(isMember);
  });

  test('asks for a confirmation where the realm wants one, and keeps the form', async () => {
    const app = await guestApp({ requiresConfirmation: true });
    fillAuthFlow(Flows.REGISTER, NEWCOMER);
    let isAsked = false;
    await flow.register(() => {
      isAsked = true;
    });
    expect(isAsked).toBe(true);
    expect(isMember()).toBe(false);
    expect(app.state.authentication.flows).toHaveProperty(Flows.REGISTER);
  });

  test.each([
    ['an address that somebody has', ROBIN, 'validEmailRequired'],
    ['no password', { email: NEWCOMER.email, password: '' }, 'sorrySomethingWentWrong'],
  ] as const)('with %s fails and says so', async (_, values, label) => {
    await guestApp();
    fillAuthFlow(Flows.REGISTER, values);
    await flow.register();
    expect(alert.shown).toMatchObject([{ message: getLabel(label) }]);
    expect(isMember()).toBe(false);
  });
});

test.each(['authorisationToken', 'refreshToken'])(
  'a sign-in that is answered without its %s fails and says so',
  async token => {
    const app = await guestApp();
    const { tokens, user } = app.state.authentication.session;
    await app.backend.override('POST', '/login', { body: { ...tokens, [token]: undefined } });
    fillAuthFlow(Flows.LOGIN, ROBIN);
    await flow.login();
    expect(alert.shown).toMatchObject([{ message: getLabel('sorrySomethingWentWrong') }]);
    expect(getSessionUser()).toBe(user);
  },
);

test.each([
  ['ID', { id: ROBIN.email }],
  ['QIRO', { id: ROBIN.email, providerName: 'QIRO' }],
] as const)('a password of %s is reset', async (provider, body) => {
  const app = await guestApp();
  fillAuthFlow(Flows.PASSWORD_RESET, { email: ROBIN.email }, provider);
  let isAccepted = false;
  await flow.resetPassword(() => {
    isAccepted = true;
  });
  expect(isAccepted).toBe(true);
  expect(await app.backend.requests()).toMatchObject([{ path: '/reset-password/create', body }]);
});

describe('a social account', () => {
  beforeEach(() => {
    dynamicModules.bundled.google = googleStandIn(async () => 'robin');
    dynamicModules.bundled.facebook = facebookStandIn(async () => 'kim');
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
  ] as const)('of %s may be linked once, and then signs in at once', async (name, signIn) => {
    await guestApp();
    await openHome();
    const params = await signIn();
    if (!params) throw new Error('Nobody signed in');
    const accountLink = { provider: { name }, params };

    await flow.loginOrNavigateToLinking('home', accountLink);
    await waitUntil(() => navigation.top()?.name === Screens.NEW_ACCOUNT_LINKING);
    expect(navigation.top()?.props).toMatchObject({ accountLink });
    fillAuthFlow(Flows.ACCOUNT_LINKING, ROBIN);
    await flow.loginAndLink(accountLink, true);
    const linked = getSessionUser();
    expect(linked).toMatchObject({ apr: name });

    await flow.logout();
    await flow.loginOrNavigateToLinking('home', accountLink);
    expect(getSessionUser()?.sub).toBe(linked?.sub);

    fillAuthFlow(Flows.LOGIN, ROBIN);
    await flow.login();
    expect(getSessionUser()?.sub).toBe(linked?.sub);
  });

  test('of somebody else cannot be linked', async () => {
    await guestApp();
    const accountLink = {
      provider: { name: 'GOOGLE' },
      params: await AuthApi.signInWithGoogle(),
    } as const;
    await flow.loginAndLink(accountLink, false);
    const owner = getSessionUser();
    fillAuthFlow(Flows.ACCOUNT_LINKING, ROBIN);
    await flow.loginAndLink(accountLink, true);
    expect(alert.shown).toMatchObject([{ message: getLabel('accountAlreadyLinked') }]);
    expect(getSessionUser()).toBe(owner);
  });

  test('of an identity provider signs in with a code, once', async () => {
    await guestApp();
    const openIdClientName = 'Velk Identity';
    await storage.set(StorageKeys.REALM, 'vlk.sandbox');
    const authorisationCode = await followOpenId(openIdClientName);
    const accountLink = {
      provider: { name: 'OPENID_CONNECT', openIdClientName },
      params: { openIdClientName, authorisationCode },
    } as const;
    await flow.loginAndLink(accountLink, false);
    expect(getSessionUser()).toMatchObject({ apr: 'OPENID_CONNECT' });
    expect(alert.shown).toEqual([]);
    await flow.loginAndLink(accountLink, false);
    expect(alert.shown).toMatchObject([{ message: getLabel('failedAuthentication') }]);
  });

  test.each([
    ['state', { state: '1' }, 'invalidState'],
    ['identity token', { nonce: '1' }, 'invalidNonce'],
  ])('of a web page is refused with the %s of another request', async (_, foreign, message) => {
    const { signIn } = appleSignIn.web;
    appleSignIn.web.signIn = request => signIn({ ...request, ...foreign });
    await expect(AuthApi.androidSignInWithApple({})).rejects.toThrow(message);
    appleSignIn.web.signIn = signIn;
  });

  test('that is taken back signs the user out', async () => {
    await guestApp();
    await flow.loginAndLink(
      { provider: { name: 'APPLE_ID' }, params: await AuthApi.iosSignInWithApple() },
      false,
    );
    await flow.autoLogin();
    expect(appleSignIn.listeners.size).toBe(1);
    appleSignIn.revoke();
    await waitUntil(() => getSessionUser()?.gue === 1);
    expect(appleSignIn.listeners.size).toBe(0);
  });
});

test('on the way through the sign-in, one screen takes the place of all before it', async () => {
  await guestApp();
  await openHome();
  flow.navigateInAuthFlow({ componentId: 'home', screen: Screens.NEW_LOGIN, type: 'modal' });
  await waitUntil(() => navigation.top()?.name === Screens.NEW_LOGIN);
  flow.navigateInAuthFlow({
    componentId: navigation.top()?.id ?? '',
    screen: Screens.NEW_REGISTER,
    type: 'replace',
  });
  await waitUntil(() => navigation.top()?.name === Screens.NEW_REGISTER);
  expect(navigation.top()?.props).toMatchObject({ navigationType: 'modal' });
  expect(getActiveStack(navigation.tree())?.children).toHaveLength(1);
});

test.each([
  ['at once', false, 'submitted'],
  ['after its questions of consent', true, Screens.NEW_CONSENT_POPUP],
])('a flow is submitted %s', async (_, withConsent, expected) => {
  const app = await guestApp();
  await openHome();
  fillAuthFlow(Flows.REGISTER, NEWCOMER, 'ID', { withConsent });
  let seen: unknown;
  const onSubmit = () => {
    seen = 'submitted';
  };
  flow.submitOrShowConsentPopup({ flowId: Flows.LOGIN, onSubmit });
  flow.submitOrShowConsentPopup({ flowId: Flows.REGISTER, onSubmit });
  await app.waitForRequests();
  expect(seen ?? navigation.top()?.name).toBe(expected);
});

test('new partitions leave the newest refresh token in place', async () => {
  await guestApp();
  fillAuthFlow(Flows.LOGIN, ROBIN);
  await flow.login();
  await http().refresh();
  const renewed = secureStorage.entries.get('refresh');
  const { parsedData } = await http().put<{ authorisationToken: string }>(
    replaceApiVersion(`${http().baseUrl}/partition`, 'v4'),
    { partitionDataToAdd: { clb: ['none'] }, partitionDataToDelete: {} },
  );
  await flow.updateAuthorisationToken(parsedData.authorisationToken);
  expect(secureStorage.entries.get('refresh')).toBe(renewed);
  expect(getStore().getState().authentication.session.tokens).toEqual({
    authorisationToken: parsedData.authorisationToken,
    refreshToken: renewed,
  });
});

test('a guest checks in four times at most', async () => {
  const app = await guestApp();
  await app.backend.override('POST', '/login/guest/checkin', { status: 500 });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'Date'] });
  const checkIn = expect(flow.loginAsGuest()).rejects.toMatchObject({
    response: { status: 500 },
  });
  for (let pause = 1; pause <= 3; pause++) {
    await app.waitForRequests();
    jest.advanceTimersByTime(1999);
    await app.waitForRequests();
    expect(await app.backend.requests()).toHaveLength(pause);
    jest.advanceTimersByTime(1);
  }
  await checkIn;
  jest.useRealTimers();
  expect(await app.backend.requests()).toHaveLength(4);
});
