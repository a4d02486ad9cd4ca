import { builtInRealmDocument, type RealmDocument } from '@/config/realm';
import { backend } from '@/testing/backend';
import { startProcess } from '@/testing/startProcess';

const REALM = '/realm-settings/realm/vlk.ostrel';
/** Longer than the app stays on the loader for its services. */
const SETTLED = 2500;

// Every test loads the whole app anew.
jest.setTimeout(30_000);
beforeEach(() => backend.reset());

const serveRealm = (differences: object) =>
  backend.override('GET', REALM, { body: { ...builtInRealmDocument, ...differences } });
const guests = (fullGuestAccess: RealmDocument['fullGuestAccess']) => ({ fullGuestAccess });

async function launched(...device: Parameters<typeof startProcess>) {
  const process = await startProcess(...device);
  process.navigation.launch();
  await process.advanceTime(SETTLED);
  return process;
}

type Process = Awaited<ReturnType<typeof startProcess>>;

/** The names of the roots that the user comes to see. */
function watchRoots({ navigation }: Process) {
  const roots: string[] = [];
  navigation.onComponentDidAppear(({ componentName, passProps }) => {
    if (passProps?.navigationType === 'root' || passProps?.isBottomTab) roots.push(componentName);
  });
  return roots;
}

const paths = async () => (await backend.requests()).map(({ path }) => path);
const count = async (path: string) => (await paths()).filter(asked => asked === path).length;

const newest = { android: { supportedVersion: '99.0.0' }, ANDROID: { supportedVersion: '99.0.0' } };

test.each([
  ['a guest where guests are allowed', guests('ALLOWED'), 'GUEST', 'home'],
  ['nobody where they are not', guests('DISALLOWED'), 'LOGIN', 'welcome'],
  ['an app that is too old', { appSettings: newest }, 'UPGRADE', 'upgrade'],
])('the launch ends for %s', async (_, realm, state, screen) => {
  await serveRealm(realm);
  const { app, screen: shown } = await launched();
  expect([app.appScreenState, shown]).toEqual([state, expect.stringContaining(screen)]);
});

test('the launch locks a phone to portrait', async () => {
  await launched();
  const { orientation } = await import('@/platform/orientation/index.scripted');
  expect(orientation.getAppliedLock()).toBe('portrait');
});

test('a second report in the middle of the launch starts nothing twice; a later one fetches nothing', async () => {
  const process = await startProcess();
  process.navigation.launch();
  await process.advanceTime(100);
  process.navigation.launch();
  await process.advanceTime(SETTLED);
  expect(await count(REALM)).toBe(1);
  expect(await count('/event/live')).toBe(1);

  const root = process.navigation.tree().root;
  process.navigation.launch();
  await process.advanceTime(100);
  expect(process.navigation.tree().root?.key).not.toBe(root?.key);
  expect(process.screen).toBe('home');
  expect(await count('/event/live')).toBe(1);
});

test('nobody notices a single request for the realm that gets lost', async () => {
  await backend.override('GET', REALM, { status: 503, times: 1 });
  const process = await launched();
  expect(process.app.appScreenState).toBe('GUEST');
  expect(process.navigation.tree().overlays).toEqual([]);
});

test('without a backend the app starts and says so, and it catches up by itself', async () => {
  for (const path of [REALM, '/label/vlk.ostrel']) {
    await backend.override('GET', path, { status: 503 });
  }
  const process = await launched();
  expect(process.app.appScreenState).toBe('LOGIN');
  const { overlays } = process.navigation.tree();
  expect(overlays.map(({ props }) => props.message)).toEqual(['Connection error']);

  await backend.reset();
  await process.advanceTime(30_000);
  expect(process.app.appScreenState).toBe('GUEST');
});

test.each([
  ['a guest', guests('ALLOWED'), ['splash', 'home']],
  ['an app that is too old', { appSettings: newest }, ['upgrade']],
  ['another way to sign in', { appSettings: { ANDROID: {} } }, ['welcome']],
])(
  'started offline, the app catches up once there is a network: %s',
  async (_, realm, expected) => {
    const process = await startProcess();
    process.network.change({ isConnected: false });
    process.navigation.launch();
    await process.advanceTime(SETTLED);
    expect(process.app.appScreenState).toBe('LOGIN');
    expect(await count(REALM)).toBe(0);

    await serveRealm({ ...guests('DISALLOWED'), ...realm });
    const roots = watchRoots(process);
    process.network.change({ isConnected: true });
    await process.advanceTime(SETTLED);
    expect(roots).toEqual(expected);
  },
);

test('the first start goes well after it was broken off anywhere', async () => {
  const { storage, secureStorage, navigation, advanceTime } = await startProcess();
  const moments = new Map<string, Parameters<typeof startProcess>[0]>();
  for (const { entries } of [storage, secureStorage]) {
    const set = entries.set.bind(entries);
    entries.set = (key, value) => {
      set(key, value);
      const device = { open: new Map(storage.entries), secret: new Map(secureStorage.entries) };
      moments.set([...device.open.keys(), ...device.secret.keys()].join(), device);
      return entries;
    };
  }
  navigation.launch();
  await advanceTime(SETTLED);
  expect(moments.size).toBeGreaterThan(8);
  for (const device of moments.values()) {
    const { app } = await launched(device);
    expect(app.appScreenState).toBe('GUEST');
  }
});

test('a sign-in and a log-out each change the root once, behind the loader', async () => {
  await serveRealm(guests('DISALLOWED'));
  const process = await launched();
  const { AuthenticationApi } = await import('@/api/authentication');
  const { auth } = await import('@/auth');
  const session = await import('@/auth/flow');
  const roots = watchRoots(process);

  const tokens = await AuthenticationApi.login({ id: 'robin@velk.example', secret: 'Robin-1234' });
  session.onLoginSuccess({ tokens, shouldShowSplashScreen: true });
  await process.advanceTime(SETTLED);
  auth().logOut();
  await process.advanceTime(SETTLED);
  expect(roots).toEqual(['splash', 'home', 'splash', 'new_welcome']);
});

test('a device that saves nothing is told of, and the app starts', async () => {
  const process = await startProcess();
  process.storage.break();
  process.secureStorage.break();
  process.navigation.launch();
  await process.advanceTime(SETTLED);
  expect(process.alert.shown).toMatchObject([
    { message: expect.stringContaining('cannot save'), buttons: [{ text: 'OK' }] },
  ]);
  expect(process.app.appScreenState).toBe('GUEST');
});

test('a step that fails is said, and goes well when it is tried again', async () => {
  await serveRealm({ authenticationProviders: { ID: 'not a list' } });
  const process = await launched();
  expect(process.app.appScreenState).toBe('LOADER');
  expect(process.alert.shown).toMatchObject([{ title: 'Sorry, something went wrong.' }]);
  await backend.reset();
  process.alert.press('Retry');
  await process.advanceTime(SETTLED);
  expect(process.app.appScreenState).toBe('GUEST');
});
