/*
 * Checks which providers a realm offers, in what order, and which screen opens first, for the
 * flow-based and the legacy sign-in side by side. The services are set up once, so each test
 * writes its own realm through `setProviders` before it reads. The table test then gathers the
 * answers of both generations into one object and compares it as a whole.
 */
import type { AuthenticationProviderNames, RealmDocument } from '@/config/realm';
import { SupportedFeatures } from '@/services/features';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupServices } from '@/testing/setupServices';
import * as authFlow from './flow';
import * as legacyAuthFlow from './legacy';

beforeAll(setupServices);

async function setProviders(
  names: AuthenticationProviderNames[],
  overrides: Partial<RealmDocument> = {},
) {
  const authenticationProviders = names.map((name, order) => ({ name, order, fields: [] }));
  await overrideRealm({ showWelcomeScreen: false, authenticationProviders, ...overrides });
  // Without these switches `isAvailable` would drop GOOGLE. Facebook keeps its set-up value, and
  // the FACEBOOK case expects it to be left out.
  Object.assign(SupportedFeatures.config, { enableGoogleLogin: true, enableAppleLogin: true });
}

const joinNames = (providers: { name: string }[]) => providers.map(({ name }) => name).join(' ');

// `flow` holds the offered names, the first screen and the first screen for registration; `legacy`
// holds the names and the first screen. For GOOGLE and ID, the flow follows `FLOW_PROVIDERS` and
// gives "ID GOOGLE", while the legacy filter keeps "GOOGLE ID". RUSK is not in `FLOW_PROVIDERS`,
// so there only ID remains.
test.each<[AuthenticationProviderNames[], { flow: string[]; legacy: string[]; primary: string }]>([
  [
    ['GOOGLE', 'ID'],
    {
      primary: 'ID',
      flow: ['ID GOOGLE', 'authOptions', 'authOptions'],
      legacy: ['GOOGLE ID', 'loginOptions'],
    },
  ],
  [
    ['RUSK', 'ID'],
    {
      primary: 'ID',
      flow: ['ID', 'new_login', 'new_register'],
      legacy: ['RUSK ID', 'loginOptions'],
    },
  ],
  [
    ['VARNEL', 'OPENID_CONNECT'],
    {
      primary: 'OPENID_CONNECT',
      flow: ['OPENID_CONNECT', 'new_loginOpenId', 'new_loginOpenId'],
      legacy: ['VARNEL OPENID_CONNECT', 'loginOptions'],
    },
  ],
  [
    ['FACEBOOK', 'QIRO'],
    { primary: 'QIRO', flow: ['QIRO', 'new_login', 'new_login'], legacy: ['QIRO', 'login'] },
  ],
  [
    ['GOOGLE'],
    {
      primary: 'GOOGLE',
      flow: ['GOOGLE', 'authOptions', 'authOptions'],
      legacy: ['GOOGLE', 'login'],
    },
  ],
  [
    ['OPENID_CONNECT'],
    {
      primary: 'OPENID_CONNECT',
      flow: ['OPENID_CONNECT', 'new_loginOpenId', 'new_loginOpenId'],
      legacy: ['OPENID_CONNECT', 'loginOpenId'],
    },
  ],
])('the providers and initial screens of a realm with %p', async (names, expected) => {
  await setProviders(names);
  const info = authFlow.getProvidersInfo();
  const legacy = legacyAuthFlow.getInitialAuthScreen();
  const offered = legacyAuthFlow.getValidProviders(
    names.map(name => ({ name, order: 0, fields: [] })),
  );
  expect({
    primary: info.primaryProvider?.name,
    flow: [
      joinNames(info.providers),
      authFlow.getInitialAuthScreen().screen,
      authFlow.getInitialAuthScreen(true).screen,
    ],
    legacy: [joinNames(offered), legacy.screen],
  }).toEqual(expected);
});

test('the welcome screen comes first where the realm has one', async () => {
  await setProviders(['ID'], { showWelcomeScreen: true });
  expect(authFlow.getInitialAuthScreen()).toMatchObject({ screen: 'new_welcome' });
  expect(legacyAuthFlow.getInitialAuthScreen()).toMatchObject({ screen: 'welcome' });
  // With `true`, the legacy generation skips the welcome screen although the realm has one.
  expect(legacyAuthFlow.getInitialAuthScreen(true)).toMatchObject({
    screen: 'login',
    componentProps: { provider: 'ID' },
  });
});
