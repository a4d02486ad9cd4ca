/*
 * Checks which calls reach the vendor SDKs as consent, feature switches and the user change. Fake
 * SDK modules write to one shared log, and `getCalls` picks out the entries of one source. The
 * setup before each test restores the switches and the user and empties the log. Most tests go
 * through `Analytics` to cover consent and loading; masking, error isolation and the data layer
 * are tested on an `AnalyticsProvider` built directly.
 */
import type { MarketingProvider } from '@/config/realm';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { DynamicModules } from '@/platform/modules/index.scripted';
import { DeviceInfo } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { backend } from '@/testing/backend';
import { overrideRealm } from '@/testing/overrideRealm';
import { waitForRequests } from '@/testing/requests';
import { setupApp } from '@/testing/setupApp';
import { Analytics, getAnalyticsUser } from '.';
import { AnalyticsProvider } from './AnalyticsProvider';
import { snakeCase } from './providers/snakeCase';
import type { AnalyticsService } from './types';

/** Every call to a vendor module. */
const calls: unknown[][] = [];
/**
 * The labels come before the arguments: `record('firebase', 'user')('robin')` logs `['firebase',
 * 'user', 'robin']`. `void` makes the fake return undefined instead of the new array length.
 */
const record =
  (...source: string[]) =>
  (...args: unknown[]) =>
    void calls.push([...source, ...args]);

Object.assign(DynamicModules.bundled, {
  firebase: {
    analytics: {
      setUserId: record('firebase', 'user'),
      setUserProperty: record('firebase', 'property'),
      logEvent: record('firebase'),
    },
  },
  facebook: {
    AppEventsLogger: { setUserID: record('facebook', 'user'), logEvent: record('facebook') },
  },
  kochava: {
    configure: record('kochava', 'configure'),
    setIdentityLink: record('kochava', 'link'),
  },
  mixpanel: {
    // The token serves as the source label, so each Mixpanel project can be read separately from
    // the shared log.
    open: async (token: string) => ({
      alias: record(token, 'alias'),
      identify: record(token, 'identify'),
      reset: record(token, 'reset'),
      register: record(token, 'register'),
      track: record(token),
      timeEvent: record(token, 'time'),
    }),
  },
});

const marketingProviders = ['first', '', 'second'].map(
  (token): MarketingProvider => ({
    provider: 'MIXPANEL',
    id: 1,
    deviceType: 'ANDROID',
    settings: { token },
  }),
);

/**
 * `Analytics.track` sets its timer before this one is set, so its report has gone out by the time
 * this promise resolves.
 */
const nextTick = () => new Promise(resolve => setTimeout(resolve, 1));
const getCalls = (source: string) =>
  calls.filter(([name]) => name === source).map(([, ...args]) => args);

beforeAll(DeviceInfo.init);

beforeEach(async () => {
  await setupApp();
  await overrideRealm({ marketingProviders });
  // Set again for each test, because one of them switches Firebase off.
  Object.assign(SupportedFeatures.config, {
    enableFacebookAnalytics: true,
    enableFirebase: true,
    enableKochava: true,
    enableMixpanel: true,
  });
  getAnalyticsUser.bindTo(() => ({ sub: 'robin', apr: 'ID' }));
  // Comes last, so calls made during setup are not counted. The array is emptied in place because
  // the fakes push to this same one.
  calls.length = 0;
});

test('after consent, each vendor receives events in its own format', async () => {
  // Made before consent, so it is dropped: no list below contains 'login.success'.
  Analytics.track('login.success');
  // The manager is looked up when the timer fires. Without this wait, the report could reach the
  // manager that `init` creates next.
  await nextTick();
  await Analytics.init(true);
  const { manager } = Analytics;
  manager?.track('signup.form.submitted', { provider: 'ID' });
  manager?.track('login.forgotten-password.click', { provider: 'ID' });
  // @ts-expect-error: the manager takes known names only, but one provider maps this legacy name.
  manager?.track('video_load', { provider: 'ID' });
  // The password must arrive masked while the email stays readable, as the Mixpanel list shows.
  manager?.signUpCompleted({ email: 'robin@velk.example', password: 'Robin-1234' });
  manager?.signUpStarted();
  manager?.unsetUser();
  await nextTick();

  const provider = { provider: 'ID' };
  const context = expect.objectContaining({ realm: 'vlk.ostrel', device: 'mobile' });
  expect(getCalls('firebase')).toEqual([
    ['user', 'robin'],
    ['property', 'provider', 'ID'],
    ['signup_form_submitted', provider],
    ['forgotten_password_click', provider],
    ['video_load', provider],
    ['signup_form_submitted', undefined],
    ['sign_up', { method: 'email' }],
    ['signup_form_started', undefined],
    ['user', ''],
    ['property', 'provider', ''],
  ]);
  expect(getCalls('facebook')).toEqual([
    ['user', 'robin'],
    ['event_name_completed_registration', { EVENT_PARAM_REGISTRATION_METHOD: 'Email' }],
    ['signup_form_submitted', provider],
    ['login_forgotten_password_click', provider],
    ['video_load', provider],
    ['signup_form_started'],
    ['user', ''],
  ]);
  // Kochava is told about identity alone; none of the tracked events appear here. The last, empty
  // link comes from `unsetUser`.
  expect(getCalls('kochava')).toEqual([
    ['configure', { logLevel: 'info' }],
    ['link', { id: 'robin', provider: 'ID' }],
    ['link', {}],
  ]);
  expect(getCalls('first')).toEqual([
    ['register', context],
    ['alias', 'robin'],
    ['identify', 'robin'],
    ['signup.form.submitted', provider],
    ['login.forgotten-password.click', provider],
    ['video.load', provider],
    ['signup.completed', { email: 'robin@velk.example', password: '[hidden]' }],
    ['alias', 'robin@velk.example'],
    ['time', 'signup.completed'],
    ['signup.started', undefined],
    ['reset'],
    ['register', context],
  ]);
  expect(getCalls('second')).toEqual(getCalls('first'));

  // In snake case this name has 49 characters. Firebase allows 40 for an event name, so the
  // expected name is cut in the middle of 'tracks'.
  manager?.track('chromecast.expanded.settings.audioTracksPressed');
  expect(getCalls('firebase').at(-1)).toEqual([
    'chromecast_expanded_settings_audio_track',
    undefined,
  ]);
});

test('an unknown event name fails the type check', async () => {
  await Analytics.init(true);
  // @ts-expect-error: the name is "login.success".
  Analytics.track('login.sucess');
  await nextTick();
  // The name is restricted by its type alone; at run time the misspelt event is still forwarded.
  expect(getCalls('firebase').at(-1)).toEqual(['login_sucess', undefined]);
});

test('calls made while the vendors load are delivered in order, even across a second init', async () => {
  // This withdrawal comes before both loads, so neither of them sees the count change and both
  // deliver their queues.
  await Analytics.init(false);
  // Not awaited on purpose: `init` puts the new manager in place before its first await, so the
  // calls below are queued while the vendors load.
  const first = Analytics.init(true);
  Analytics.manager?.track('login.success');
  Analytics.manager?.setUser({ id: 'kim' });
  // Replaces the manager, but the first `init` still holds its own provider and starts it when its
  // load ends.
  const second = Analytics.init(true);
  Analytics.manager?.track('search.open');
  await Promise.all([first, second]);

  // 'robin' appears twice because each `init` identifies the user first. The first manager's three
  // calls come before those of the second.
  expect(getCalls('facebook')).toEqual([
    ['user', 'robin'],
    ['login_success'],
    ['user', 'kim'],
    ['user', 'robin'],
    ['search_open'],
  ]);
});

test('automatic collection follows consent and the switch, whatever another SDK throws', async () => {
  const { bundled } = DynamicModules;
  const setCollectionEnabled = jest.fn();
  const error = new Error('SDK failure');
  const fail = () => {
    throw error;
  };
  const captureException = jest.spyOn(crashReporter, 'captureException').mockImplementation();
  jest.spyOn(DynamicModules, 'facebook').mockReturnValue({ setCollectionEnabled: fail });
  // The spread keeps the fake `analytics` object, so the Firebase adapter still has it while the
  // collection switch is observed.
  jest
    .spyOn(DynamicModules, 'firebase')
    .mockReturnValue({ ...bundled.firebase, setCollectionEnabled });

  await Analytics.init(true);
  await Analytics.init(false);
  SupportedFeatures.config.enableFirebase = false;
  await Analytics.init(true);
  // Collection needs both consent and the switch: true with both, false once consent is withdrawn,
  // and false again with consent but Firebase switched off.
  expect(setCollectionEnabled.mock.calls).toEqual([[true], [false], [false]]);
  expect(captureException).toHaveBeenCalledWith(error);
  // Puts the real module getters and crash reporter back for the tests that follow.
  jest.restoreAllMocks();
});

test('consent that is withdrawn while the vendors load stays withdrawn', async () => {
  // Reads the withdrawal count before its first await. `init(false)` below then raises the count,
  // so this load ends by starting its provider with no services, and the queued 'search.open' is
  // discarded.
  const loading = Analytics.init(true);
  Analytics.manager?.track('search.open');
  await Promise.all([loading, Analytics.init(false)]);
  Analytics.track('login.success');
  await nextTick();
  expect(Analytics.manager?.services).toEqual([]);
  expect(calls).toEqual([]);
});

test.each([
  ['DISALLOWED', [{ message: 'Analytics:UserNotFound' }]],
  ['ALLOWED', []],
] as const)(
  'without a user, with guest access %s, the user id is random',
  async (fullGuestAccess, logged) => {
    await backend.reset();
    getAnalyticsUser.bindTo(() => undefined);
    await overrideRealm({ fullGuestAccess });
    await Analytics.init(true);
    // The error log travels to the backend as a request, so it has to finish before the logs are
    // read.
    await waitForRequests();
    // `toMatchObject` also compares array lengths, so the empty list demands that nothing was
    // logged when guests are allowed.
    expect(await backend.logs()).toMatchObject(logged);
    expect(getCalls('facebook')).toEqual([['user', expect.stringMatching(/^\d{32}$/)]]);
  },
);

test('a vendor that throws does not affect the others, and tokens are masked', () => {
  const error = new Error('Not configured');
  const track = jest.fn();
  const failing: AnalyticsService = {
    track() {
      throw error;
    },
  };
  const link = { path: 'velk://chat?jwt=abc&id=1', authToken: 'abc' };
  // Services passed to the constructor make delivery immediate, with no `start`. The empty adapter
  // covers one that does not implement `track`.
  new AnalyticsProvider([failing, {}, { track }]).track('deeplink.chat.opened', link);
  expect(track.mock.calls).toEqual([
    ['deeplink.chat.opened', { path: 'velk://chat?jwt=[hidden]&id=1', authToken: '[hidden]' }],
  ]);
  // Masking must not reach the object that the caller still uses.
  expect(link.authToken).toBe('abc');
  expect(crashReporter.reports).toEqual([{ error }]);
});

test('the data layer follows the user, the page and errors', () => {
  // With no vendors, this shows that the data layer does not depend on any adapter.
  const provider = new AnalyticsProvider([]);
  provider.setUser({ id: '', country: 'ES' });
  provider.setPageAttributes({ language: 'es' });
  provider.setPageContent({ id: 1 });
  provider.resetPageContent();
  provider.setErrorReason('offline');
  provider.setErrorReason('timeout');
  expect(provider.digitalData).toMatchObject({
    page: { attributes: { country: 'ES', language: 'es' }, content: undefined },
    user: {
      profile: { attributes: { userStatus: 'not logged in' }, profileInfo: { profileID: '' } },
    },
    error: { name: 'offline, timeout' },
  });
});

// Words split at dots, hyphens, changes of case and between digits and letters, while a run of
// capitals stays together: 'HTMLPage' gives 'html_page'.
test.each([
  ['live-now.card.click', 'live_now_card_click'],
  ['video.25percent', 'video_25_percent'],
  ['video.watchtime.15s', 'video_watchtime_15_s'],
  ['EVENT_NAME', 'event_name'],
  ['openHTMLPage', 'open_html_page'],
])('%s becomes %s', (name, words) => expect(snakeCase(name)).toBe(words));
