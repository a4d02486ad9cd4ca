import { builtInRealmDocument, type RealmDocument } from '@/config/realm';
import { Screens } from '@/config/screens';
import { defaultTranslations } from '@/services/translations';
import { Flows } from '@/store/authentication/enumerations';
import { PartitionsActions } from '@/store/partitions/actions';
import { backend } from '@/testing/backend';
import { startProcess } from '@/testing/startProcess';

const REALM = '/realm-settings/realm/vlk.ostrel';
/** Longer than the loader stays up for the environment set-up. */
const LAUNCH_TIME = 2500;

beforeEach(() => backend.reset());

const serveRealm = (overrides: object) =>
  backend.override('GET', REALM, { body: { ...builtInRealmDocument, ...overrides } });
const guests = (fullGuestAccess: RealmDocument['fullGuestAccess']) => ({ fullGuestAccess });

async function launchApp(...device: Parameters<typeof startProcess>) {
  const process = await startProcess(...device);
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);
  return process;
}

type Process = Awaited<ReturnType<typeof startProcess>>;

/** Records the name of each root that appears. */
function watchRoots({ navigation }: Process) {
  const roots: string[] = [];
  navigation.onComponentDidAppear(({ componentName, passProps }) => {
    if (passProps?.navigationType === 'root' || passProps?.isBottomTab) roots.push(componentName);
  });
  return roots;
}

const paths = async () => (await backend.requests()).map(({ path }) => path);
const count = async (path: string) =>
  (await paths()).filter(requested => requested === path).length;

const ID = { name: 'ID', order: 0, fields: [] };
const newest = { android: { supportedVersion: '99.0.0' }, ANDROID: { supportedVersion: '99.0.0' } };

test.each([
  ['a guest where guests are allowed', guests('ALLOWED'), 'GUEST', 'home'],
  ['a signed-out user where they are not', guests('DISALLOWED'), 'LOGIN', 'welcome'],
  ['an app that is too old', { appSettings: newest }, 'UPGRADE', 'upgrade'],
])('the launch ends for %s', async (_, realm, state, screen) => {
  await serveRealm(realm);
  const { app, screen: shown } = await launchApp();
  expect([app.appScreenState, shown]).toEqual([state, expect.stringContaining(screen)]);
});

test('the main layout is prepared behind the first splash, and again if its language changes', async () => {
  const process = await startProcess();
  const { navigation, advanceTime } = process;
  const { getStore } = await import('@/store');
  const { ProfileActions } = await import('@/store/profile/slice');
  navigation.launch();
  await advanceTime(1000);
  const stale = navigation.tree().prepared?.root;
  expect([process.app.appScreenState, stale]).toEqual(['LOADER', expect.anything()]);

  getStore().dispatch(ProfileActions.updateAlignmentPending());
  await advanceTime(100);
  getStore().dispatch(ProfileActions.updateAlignmentFulfilled());
  await advanceTime(100);
  const prepared = navigation.tree().prepared?.root;
  expect(prepared).not.toBe(stale);

  await advanceTime(LAUNCH_TIME);
  expect(navigation.tree().root).toBe(prepared);
});

test('the first launch in another language requests the labels once', async () => {
  const realm = jest.replaceProperty(process.env, 'EXPO_PUBLIC_VELK_REALM', 'vlk.corvel');
  const { navigation, advanceTime } = await startProcess();
  realm.restore();
  const { DeviceInfo } = await import('@/services/dependencyManager');
  DeviceInfo.deviceLocale = 'fr_FR';
  navigation.launch();
  await advanceTime(LAUNCH_TIME);
  expect(await count('/label/vlk.corvel')).toBe(1);
  const { getLanguage } = await import('@/services/translations');
  expect(getLanguage()).toBe('fr_FR');
});

test('labels that arrive behind the first splash reach the tabs', async () => {
  const { navigation, advanceTime } = await startProcess();
  const { refetchTranslations } = await import('./setAppLanguage');
  navigation.launch();
  await advanceTime(1000);
  const body = { default_locale: 'en_US', translations: { en_US: { tabHome: 'Start' } } };
  await backend.override('GET', '/label/vlk.ostrel', { body });
  refetchTranslations();
  await advanceTime(LAUNCH_TIME);
  expect(navigation.tree().root?.stacks[0]?.options.bottomTab?.text).toBe('START');
});

describe('labels that arrive after the loader', () => {
  async function receiveLabels({ advanceTime }: Process, tabHome = 'Start') {
    const { refetchTranslations } = await import('./setAppLanguage');
    const body = { default_locale: 'en_US', translations: { en_US: { tabHome } } };
    await backend.override('GET', '/label/vlk.ostrel', { body });
    refetchTranslations();
    await advanceTime(500);
  }

  test('reach the tab bar at once, and the pages once the user is back on a first screen', async () => {
    const process = await launchApp();
    const { navigation } = process;
    const { navigateToBottomTab, navigateToSeries } = await import('@/navigation');
    navigateToBottomTab(1);
    const tab = navigation.top();
    navigateToSeries(tab?.id ?? '', 4);
    await process.advanceTime(100);
    const page = navigation.top();
    await navigation.showModal({ component: { name: Screens.NEW_REGISTER } });
    const form = navigation.top();
    await receiveLabels(process);
    expect(navigation.tree().root?.stacks[0]?.children[0]?.options.bottomTab?.text).toBe('START');
    expect(navigation.top()).toBe(form);
    await navigation.dismissAllModals();
    await process.advanceTime(100);
    expect(navigation.top()).toBe(page);

    await navigation.pop(page?.id ?? '');
    await process.advanceTime(100);
    const { root } = navigation.tree();
    expect(root?.stacks[0]?.children[0]?.props.text).toBe('Start');
    expect(navigation.top()?.name).toBe(tab?.name);
    await receiveLabels(process);
    expect(navigation.tree().root).toBe(root);
  });

  test('wait for the end of a video, and of an inline player or typed text', async () => {
    const process = await launchApp();
    const { navigation, dispatch } = process;
    const { keepRoot } = await import('@/components/hooks/useKeepRoot');
    const { VideoActions } = await import('@/store/video/actions');
    const page = navigation.top();
    const release = keepRoot();
    dispatch(VideoActions.setCurrentVideo({ id: 1, type: 'VOD', sessionId: '1', time: 0 }));
    await receiveLabels(process);
    release();
    await process.advanceTime(100);
    expect(navigation.top()?.key).toBe(page?.key);

    const releaseAgain = keepRoot();
    dispatch(VideoActions.resetCurrentVideo());
    await process.advanceTime(100);
    expect(navigation.top()?.key).toBe(page?.key);
    releaseAgain();
    await process.advanceTime(100);
    expect(navigation.top()?.props.text).toBe('Start');
  });

  test.each([
    ['the welcome page', {}, 'new_welcome'],
    ['an untouched form', { showWelcomeScreen: false, authenticationProviders: [ID] }, 'new_login'],
  ])('reach %s, and close no screen that has replaced it', async (_, realm, name) => {
    await serveRealm({ ...guests('DISALLOWED'), ...realm });
    const process = await launchApp();
    const { navigation } = process;
    const first = navigation.top();
    await receiveLabels(process);
    const renewed = navigation.top();
    expect([first?.name, renewed?.name]).toEqual([name, name]);
    expect(renewed?.key).not.toBe(first?.key);

    await navigation.setStackRoot(renewed?.id ?? '', { component: { name: Screens.AUTH_OPTIONS } });
    await receiveLabels(process, 'Begin');
    expect(process.screen).toBe(Screens.AUTH_OPTIONS);
  });
});

test('the launch locks a phone to portrait', async () => {
  await launchApp();
  const { orientation } = await import('@/platform/orientation/index.scripted');
  expect(orientation.getAppliedLock()).toBe('portrait');
});

test('a second launch event during the launch starts nothing twice, and a later one fetches nothing', async () => {
  const process = await startProcess();
  process.navigation.launch();
  await process.advanceTime(100);
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);
  expect(await count(REALM)).toBe(1);
  expect(await count('/event/live')).toBe(1);

  const root = process.navigation.tree().root;
  process.navigation.launch();
  await process.advanceTime(100);
  expect(process.navigation.tree().root?.key).not.toBe(root?.key);
  expect(process.screen).toBe('home');
  expect(await count('/event/live')).toBe(1);
});

test('the live events are fetched again after a long time in the background', async () => {
  const { advanceTime } = await launchApp();
  const { appState } = await import('@/platform/appState/index.scripted');
  const { handleMainLayoutReady } = await import('./mainLayout');
  handleMainLayoutReady();
  for (const [minutes, requests] of [
    [1, 1],
    [60, 2],
  ] as const) {
    appState.change('background');
    jest.setSystemTime(Date.now() + minutes * 60_000);
    appState.change('active');
    await advanceTime(100);
    expect(await count('/event/live')).toBe(requests);
  }
});

test('a single failed realm request is retried without a message', async () => {
  await backend.override('GET', REALM, { status: 503, times: 1 });
  const process = await launchApp();
  expect(process.app.appScreenState).toBe('GUEST');
  expect(process.navigation.tree().overlays).toEqual([]);
});

test.each([
  ['404', { status: 404 }],
  ['500', { status: 500 }],
  ['an invalid document', { body: { settings: 7 } }],
])('a realm request that gets %s costs neither the labels nor the check-in', async (_, rule) => {
  await backend.override('GET', REALM, { ...rule, times: 2 });
  const translations = { en_US: { tabHome: 'Start' } };
  await backend.override('GET', '/label/vlk.ostrel', { body: { translations } });
  const process = await launchApp();
  expect(process.getState().services.language.translations.tabHome).toBe('Start');
  expect(process.navigation.tree().overlays).toEqual([]);

  await process.advanceTime(2000);
  expect(await count(REALM)).toBe(3);
  expect(process.app.appScreenState).toBe('GUEST');
});

test.each([
  ['a proxy', { status: 503 }],
  ['a captive portal', { headers: { 'content-type': 'text/html' }, body: '<html></html>' }],
])('behind %s the app starts with a toast, and recovers with the backend', async (_, rule) => {
  for (const path of [REALM, '/label/vlk.ostrel']) await backend.override('GET', path, rule);
  const process = await launchApp();
  expect(process.app.appScreenState).toBe('LOGIN');
  const { overlays } = process.navigation.tree();
  expect(overlays.map(({ props }) => props.message)).toEqual(['Connection error']);

  await backend.reset();
  await process.advanceTime(30_000);
  expect(process.app.appScreenState).toBe('GUEST');
});

test.each(['a sign-in form', 'a page', 'another tab', 'the mini player'])(
  'a guest check-in that has failed is repeated in the background, but does not close %s',
  async opened => {
    await backend.override('POST', '/login/guest/checkin', { status: 500, times: 4 });
    const { app, advanceTime, dispatch, navigation } = await launchApp();
    const { auth } = await import('@/auth');
    const { navigateToBottomTab, navigateToSeries } = await import('@/navigation');
    const { VideoActions } = await import('@/store/video/actions');
    await advanceTime(7000);
    const home = navigation.top()?.id ?? '';
    const video = { id: 1, type: 'VOD', sessionId: '1', time: 0 } as const;
    if (opened === 'a sign-in form') auth().openSignIn(home);
    else if (opened === 'a page') navigateToSeries(home, 4);
    else if (opened === 'another tab') navigateToBottomTab(1);
    else dispatch(VideoActions.setCurrentVideo(video));
    await advanceTime(100);
    const screen = navigation.top();
    await advanceTime(15_000);
    expect([app.appScreenState, navigation.top()?.key]).toEqual(['APP', screen?.key]);
    expect(await backend.requestsTo('/login/guest/checkin')).toHaveLength(4);

    await navigation.dismissAllModals();
    await navigation.popToRoot(navigation.top()?.id ?? '');
    navigateToBottomTab(0);
    dispatch(VideoActions.resetCurrentVideo());
    await advanceTime(15_000);
    expect(app.appScreenState).toBe('GUEST');
  },
);

test('a reconnection closes no sign-in form either, and a loader does not wait for it', async () => {
  await backend.override('POST', '/login/guest/checkin', { status: 500, times: 4 });
  const { app, advanceTime, dispatch, navigation, network } = await launchApp();
  const { auth } = await import('@/auth');
  const { ProfileActions } = await import('@/store/profile/slice');
  await advanceTime(7000);
  auth().openSignIn(navigation.top()?.id ?? '');
  await advanceTime(1000);
  network.change({ isConnected: false });
  await advanceTime(100);
  network.change({ isConnected: true });
  await advanceTime(LAUNCH_TIME);
  expect([app.appScreenState, navigation.tree().modals.length]).toEqual(['APP', 1]);

  dispatch(ProfileActions.updateAlignmentPending());
  auth().checkInGuest();
  await advanceTime(LAUNCH_TIME);
  expect(app.appScreenState).toBe('GUEST');
});

test('preferences that never arrive hold the splash for ten seconds, and the labels are fetched', async () => {
  const process = await startProcess();
  const { AccountApi } = await import('@/api/account');
  jest.spyOn(AccountApi, 'getUserPreferences').mockReturnValue(new Promise(() => {}));
  process.navigation.launch();
  await process.advanceTime(9000);
  expect(process.app.appScreenState).toBe('LOADER');
  await process.advanceTime(1500);
  expect(process.app.appScreenState).toBe('GUEST');
  expect(await count('/label/vlk.ostrel')).toBe(1);
});

test.each([
  ['a guest', guests('ALLOWED'), ['splash', 'home']],
  ['an app that is too old', { appSettings: newest }, ['upgrade']],
])(
  'after an offline start, the app applies the realm once it is online, also below a form: %s',
  async (_, realm, expected) => {
    const process = await startProcess();
    process.network.change({ isConnected: false });
    process.navigation.launch();
    await process.advanceTime(LAUNCH_TIME);
    expect(process.app.appScreenState).toBe('LOGIN');
    expect(await count(REALM)).toBe(0);
    await process.navigation.showModal({ component: { name: Screens.NEW_REGISTER } });

    await serveRealm({ ...guests('DISALLOWED'), ...realm });
    // Other labels would rebuild the root.
    await backend.override('GET', '/label/vlk.ostrel', { body: defaultTranslations });
    const roots = watchRoots(process);
    process.network.change({ isConnected: true });
    await process.advanceTime(LAUNCH_TIME);
    expect(roots).toEqual(expected);
  },
);

describe('after an offline start, another sign-in generation', () => {
  async function receiveBelowForm() {
    const process = await startProcess();
    process.network.change({ isConnected: false });
    process.navigation.launch();
    await process.advanceTime(LAUNCH_TIME);
    await process.navigation.showModal({ component: { name: Screens.NEW_REGISTER } });
    await serveRealm({ ...guests('DISALLOWED'), appSettings: { ANDROID: {} } });
    process.network.change({ isConnected: true });
    await process.advanceTime(LAUNCH_TIME);
    return process;
  }

  test('waits until an open form is closed', async () => {
    const process = await receiveBelowForm();
    const { SupportedFeatures } = await import('@/services/features');
    expect([process.screen, SupportedFeatures.config.enableNewAuthflow]).toEqual([
      'new_register',
      true,
    ]);

    await process.navigation.dismissAllModals();
    await process.advanceTime(100);
    expect([process.screen, SupportedFeatures.config.enableNewAuthflow]).toEqual([
      'welcome',
      false,
    ]);
  });

  test('does not lose the user who signs in with that form', async () => {
    const process = await receiveBelowForm();
    const { getActiveSession } = await import('@/store/session/slice');
    await signIn(process, 'flow');
    expect(process.screen).toBe('home');
    expect(getActiveSession(process.getState()).user).toBeDefined();
  });
});

// This launches the app once for each write, so it has a timeout of its own.
test('the app launches after a first launch that was killed at any storage write', async () => {
  const { storage, secureStorage, navigation, advanceTime } = await startProcess();
  const snapshots = new Map<string, Parameters<typeof startProcess>[0]>();
  for (const { entries } of [storage, secureStorage]) {
    const set = entries.set.bind(entries);
    entries.set = (key, value) => {
      set(key, value);
      const device = {
        storage: new Map(storage.entries),
        secureStorage: new Map(secureStorage.entries),
      };
      snapshots.set([...device.storage.keys(), ...device.secureStorage.keys()].join(), device);
      return entries;
    };
  }
  navigation.launch();
  await advanceTime(LAUNCH_TIME);
  expect(snapshots.size).toBeGreaterThan(8);
  for (const device of snapshots.values()) {
    const { app } = await launchApp(device);
    expect(app.appScreenState).toBe('GUEST');
  }
}, 180_000);

test.each([
  ['ALLOWED', 'home'],
  ['DISALLOWED', 'new_welcome'],
] as const)(
  'a sign-in and a double tap on the log-out each change the root once, with guests %s',
  async (access, screen) => {
    await serveRealm(guests(access));
    const process = await launchApp();
    const { auth } = await import('@/auth');
    const roots = watchRoots(process);

    await signIn(process, 'flow');
    auth().logOut();
    await process.advanceTime(200);
    auth().logOut();
    await process.advanceTime(LAUNCH_TIME);
    expect(roots).toEqual(['splash', 'home', 'splash', screen]);
  },
);

async function signIn(process: Process, generation: 'flow' | 'legacy') {
  const { AuthenticationApi } = await import('@/api/authentication');
  const { onLoginSuccess } = await (generation === 'flow'
    ? import('@/auth/flow/lifecycle')
    : import('@/auth/legacy/lifecycle'));
  const tokens = await AuthenticationApi.login({ id: 'robin@velk.example', secret: 'Robin-1234' });
  onLoginSuccess({ tokens, shouldShowSplashScreen: true });
  await process.advanceTime(LAUNCH_TIME);
}

test('a log-out closes open sheets, and the app still knows that it is on mobile data', async () => {
  const process = await launchApp();
  const { auth } = await import('@/auth');
  const { showActionSheet } = await import('@/navigation');
  process.network.change({ type: 'cellular' });
  showActionSheet(() => null, {});
  auth().logOut();
  await process.advanceTime(LAUNCH_TIME);
  expect(process.navigation.tree().overlays).toEqual([]);
  expect(process.getState().data.connectionState.network.type).toBe('cellular');
});

test('a sign-in discards an unfinished registration, which the next user would see', async () => {
  const process = await launchApp();
  const { fillAuthFlow } = await import('@/testing/fillAuthFlow');
  fillAuthFlow(Flows.REGISTER, { email: 'robin@velk.example', password: 'Robin-1234' });
  await signIn(process, 'flow');
  expect(process.getState().authentication.flows).toEqual({});
});

test.each([
  ['opens when the partitions arrive after the main layout', false],
  ['does not cover a page that the user has opened meanwhile', true],
])('the partition picker %s', async (_, hasOpenedPage) => {
  const pagingResponse = { lastSeen: '', moreDataAvailable: false };
  await serveRealm({ ...guests('DISALLOWED'), appSettings: {} });
  await backend.override('GET', '/partition', { body: { items: [], pagingResponse } });
  const process = await launchApp();
  const { SupportedFeatures } = await import('@/services/features');
  SupportedFeatures.config.enablePartitions = true;
  await signIn(process, 'legacy');
  expect(process.screen).toBe('home');
  const { navigateToSeries } = await import('@/navigation');
  if (hasOpenedPage) navigateToSeries(process.navigation.top()?.id ?? '', 4);

  const options = { items: [], pagingResponse };
  const team = { name: 'TEAM', mappingKey: 'clb', displayName: '', minOptions: 0, maxOptions: 1 };
  const items = [{ ...team, options }];
  process.dispatch(PartitionsActions.fetchPartitionsSuccess({ items, pagingResponse }));
  await process.advanceTime(100);
  const overlays = process.navigation.tree().overlays.map(({ name }) => name);
  expect(overlays).toEqual(hasOpenedPage ? [] : ['partitions']);
});

function servePartition() {
  const page = { pagingResponse: { lastSeen: '', moreDataAvailable: false } };
  const team = { name: 'TEAM', mappingKey: 'clb', maxOptions: 1, options: { ...page, items: [] } };
  return backend.override('GET', '/partition', { body: { ...page, items: [team] } });
}

test('the partition picker opens although the backend was unreachable at the launch', async () => {
  const settings = {
    optionalPartitionsStatus: 'ENABLED',
    partitionSettings: { status: 'PARTITIONED' },
  };
  await serveRealm({ ...guests('DISALLOWED'), ...settings });
  await servePartition();
  const process = await startProcess();
  process.network.change({ isConnected: false });
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);
  process.network.change({ isConnected: true });
  await process.advanceTime(LAUNCH_TIME);
  const { SupportedFeatures } = await import('@/services/features');
  SupportedFeatures.config.enablePartitions = true;
  await signIn(process, 'flow');
  expect(process.navigation.tree().overlays.map(({ name }) => name)).toContain('partitions');
});

test('a guest gets the partition picker only after a sign-in', async () => {
  await serveRealm(guests('ALLOWED'));
  await servePartition();
  const process = await startProcess();
  const { SupportedFeatures } = await import('@/services/features');
  SupportedFeatures.config.enablePartitions = true;
  process.navigation.launch();
  await process.advanceTime(2 * LAUNCH_TIME);
  expect(process.getState().partitions.data).toHaveLength(1);
  expect(process.navigation.tree().overlays).toEqual([]);

  await signIn(process, 'flow');
  expect(process.navigation.tree().overlays).toMatchObject([{ name: 'partitions' }]);
});

test('a storage that fails shows an alert, and the app starts', async () => {
  const process = await startProcess();
  process.storage.break();
  process.secureStorage.break();
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);
  expect(process.alert.shown).toMatchObject([
    { message: expect.stringContaining('cannot save'), buttons: [{ text: 'OK' }] },
  ]);
  expect(process.app.appScreenState).toBe('GUEST');
});

test('an offline log-out stays offline, and the return of the network is noticed', async () => {
  const process = await launchApp();
  const { auth } = await import('@/auth');
  process.network.change({ isConnected: false });
  auth().logOut();
  await process.advanceTime(LAUNCH_TIME);
  expect(process.getState().data.connectionState.isOffline).toBe(true);

  await backend.clearRequests();
  process.network.change({ isConnected: true });
  await process.advanceTime(LAUNCH_TIME);
  expect(await count(REALM)).toBe(1);
  expect(process.app.appScreenState).toBe('GUEST');
});

async function launchWithThemeSetup() {
  const process = await startProcess();
  const { SupportedFeatures } = await import('@/services/features');
  SupportedFeatures.config.enableThemeSetup = true;
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);
  await backend.clearRequests();
  return process;
}

test.each([
  ['an unchanged realm keeps the root', false, []],
  ['a changed realm sets up its theme', true, ['splash', 'home']],
])('after a reconnection, %s', async (_, hasChanged, expected) => {
  const process = await launchWithThemeSetup();
  if (hasChanged) await serveRealm(guests('ALLOWED'));
  const roots = watchRoots(process);
  process.network.change({ isConnected: false });
  process.network.change({ isConnected: true });
  await process.advanceTime(LAUNCH_TIME);
  expect([await count(REALM), roots]).toEqual([1, expected]);
});

test('a theme set-up waits until the user has closed a form, and the data does not', async () => {
  const process = await launchWithThemeSetup();
  await serveRealm(guests('ALLOWED'));
  await process.navigation.showModal({ component: { name: Screens.NEW_REGISTER } });
  const roots = watchRoots(process);
  process.network.change({ isConnected: false });
  process.network.change({ isConnected: true });
  await process.advanceTime(LAUNCH_TIME);
  expect(process.navigation.tree().modals).toHaveLength(1);
  expect([await count(REALM), await count('/event/live')]).toEqual([1, 1]);
  // A promo would cover what the user does.
  expect(await count('/promo-notification')).toBe(0);

  await process.navigation.dismissAllModals();
  await process.advanceTime(LAUNCH_TIME);
  expect(roots).toEqual(['home', 'splash', 'home']);
});

test('a realm with a theme set-up starts without a backend, and sets up its theme later', async () => {
  await backend.override('GET', REALM, { status: 503 });
  const process = await startProcess();
  const { SupportedFeatures } = await import('@/services/features');
  SupportedFeatures.config.enableThemeSetup = true;
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);
  expect(process.app.appScreenState).toBe('LOGIN');

  await backend.reset();
  const { files } = await import('@/platform/files/index.scripted');
  await process.advanceTime(30_000);
  expect(files.downloads).not.toEqual([]);
  expect(process.app.appScreenState).toBe('GUEST');
});

test.each([
  ['supportedVersion', { appSettings: { ANDROID: { supportedVersion: 2 } } }],
  ['authenticationProviders', { authenticationProviders: { ID: 'not a list' } }],
  ['font URL', { settings: { PRIMARY_FONT_URL: 7 } }],
])('a realm with a malformed %s launches', async (_, realm) => {
  await serveRealm({ ...guests('ALLOWED'), ...realm });
  const { app, alert } = await launchApp();
  expect([app.appScreenState, alert.shown]).toEqual(['GUEST', []]);
});

test.each([
  ['_REALM_SERVICE', { KEY_LOCALE: 'en_US', KEY_DATA: {} }],
  ['_REALM_SERVICE', { KEY_LOCALE: 'en_US', KEY_DATA_RAW: { realm: 'vlk.ostrel', settings: [] } }],
  ['reduxPersist:services', { language: { translations: null, setLanguage: null } }],
  ['reduxPersist:services', { session: { tokens: null, user: 7 }, xeo: [] }],
  ['reduxPersist:account', { userPreferences: { data: { language: 7 } }, userProfile: null }],
  ['__redux-persist-migrations__', null],
])('the app launches with %s stored as %j', async (key, value) => {
  const { app, alert } = await launchApp({ storage: new Map([[key, JSON.stringify(value)]]) });
  expect([app.appScreenState, alert.shown]).toEqual(['GUEST', []]);
});

const fail = () => {
  throw new Error('Injected failure');
};

/** Each returns a spy that throws until it is restored. */
const failures: Record<string, (process: Process) => Promise<jest.SpyInstance>> = {
  'setting the first root': async ({ navigation }) =>
    jest.spyOn(navigation, 'setDefaultOptions').mockImplementation(fail),
  'building the services': async ({ storage }) =>
    jest.spyOn(storage, 'set').mockImplementation(fail),
  'computing the screen state': async () => {
    const { AuthenticationManager } = await import('@/auth');
    return jest.spyOn(AuthenticationManager, 'getState').mockImplementation(async () => fail());
  },
  'showing the main layout': async ({ navigation }) => {
    const { setRoot } = navigation;
    return jest
      .spyOn(navigation, 'setRoot')
      .mockImplementation(async root => ('component' in root ? setRoot(root) : fail()));
  },
};

test.each(Object.entries(failures))('an error in %s offers Retry', async (_, injectFailure) => {
  const process = await startProcess();
  const onChange = jest.spyOn(process.network, 'onChange');
  const spy = await injectFailure(process);
  const retryAlerts = [{ title: 'Sorry, something went wrong.' }];
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);
  expect(process.alert.shown).toMatchObject(retryAlerts);

  process.alert.press('Retry');
  await process.advanceTime(LAUNCH_TIME);
  expect(process.alert.shown).toMatchObject(retryAlerts);

  spy.mockRestore();
  process.alert.press('Retry');
  await process.advanceTime(LAUNCH_TIME);
  expect([process.screen, process.alert.shown]).toEqual(['home', []]);
  // The connection monitor and the download engine listen once each, however often a step is retried.
  expect(onChange).toHaveBeenCalledTimes(2);
});

test('an auto-login that fails before its splash overlay is shown still ends the launch', async () => {
  const process = await startProcess();
  const { auth } = await import('@/auth');
  // Without these settings the realm uses the legacy sign-in, which `auth()` returns before launch.
  await serveRealm({ appSettings: {} });
  jest.spyOn(auth(), 'autoLogin').mockImplementation(async () => fail());
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);
  expect(process.app.appScreenState).toBe('LOGIN');
});
