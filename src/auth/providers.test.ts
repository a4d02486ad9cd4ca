import { wire } from '@/app/wiring';
import type { AuthenticationProviderNames, RealmDocument } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { overrideRealm } from '@/testing/overrideRealm';
import * as authFlow from './flow';
import * as legacyAuthFlow from './legacy';

wire();

beforeAll(() => DependencyManager.setup());

async function enterRealm(names: AuthenticationProviderNames[], more: Partial<RealmDocument> = {}) {
  const authenticationProviders = names.map((name, order) => ({ name, order, fields: [] }));
  await overrideRealm({ showWelcomeScreen: false, authenticationProviders, ...more });
  Object.assign(SupportedFeatures.config, { enableGoogleLogin: true, enableAppleLogin: true });
}

const namesOf = (providers: { name: string }[]) => providers.map(({ name }) => name).join(' ');

test.each<[AuthenticationProviderNames[], { flow: string[]; classic: string[]; primary: string }]>([
  [
    ['GOOGLE', 'ID'],
    {
      primary: 'ID',
      flow: ['ID GOOGLE', 'authOptions', 'authOptions'],
      classic: ['GOOGLE ID', 'loginOptions'],
    },
  ],
  [
    ['RUSK', 'ID'],
    {
      primary: 'ID',
      flow: ['ID', 'new_login', 'new_register'],
      classic: ['RUSK ID', 'loginOptions'],
    },
  ],
  [
    ['FACEBOOK', 'QIRO'],
    { primary: 'FACEBOOK', flow: ['QIRO', 'new_login', 'new_login'], classic: ['QIRO', 'login'] },
  ],
  [
    ['OPENID_CONNECT'],
    {
      primary: 'OPENID_CONNECT',
      flow: ['OPENID_CONNECT', 'new_loginOpenId', 'new_loginOpenId'],
      classic: ['OPENID_CONNECT', 'loginOpenId'],
    },
  ],
])('a realm with %p opens on', async (names, expected) => {
  await enterRealm(names);
  const info = authFlow.getProvidersInfo();
  const classic = legacyAuthFlow.getInitialAuthScreen();
  const offered = legacyAuthFlow.getValidProviders(
    names.map(name => ({ name, order: 0, fields: [] })),
  );
  expect({
    primary: info.primaryProvider?.name,
    flow: [
      namesOf(info.providers),
      authFlow.getInitialAuthScreen().screen,
      authFlow.getInitialAuthScreen(true).screen,
    ],
    classic: [namesOf(offered), classic.screen],
  }).toEqual(expected);
});

test('the welcome screen comes first where the realm has one', async () => {
  await enterRealm(['ID'], { showWelcomeScreen: true });
  expect(authFlow.getInitialAuthScreen()).toMatchObject({ screen: 'new_welcome' });
  expect(legacyAuthFlow.getInitialAuthScreen()).toMatchObject({ screen: 'welcome' });
  expect(legacyAuthFlow.getInitialAuthScreen(true)).toMatchObject({
    screen: 'login',
    componentProps: { provider: 'ID' },
  });
});
