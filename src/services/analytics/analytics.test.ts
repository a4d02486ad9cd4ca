import type { MarketingProvider } from '@/config/realm';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { dynamicModules } from '@/platform/modules/index.scripted';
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

/** All that the vendors' modules were told. */
const heard: unknown[][] = [];
const hear =
  (...who: string[]) =>
  (...facts: unknown[]) =>
    void heard.push([...who, ...facts]);

Object.assign(dynamicModules.bundled, {
  firebase: {
    analytics: {
      setUserId: hear('firebase', 'user'),
      setUserProperty: hear('firebase', 'property'),
      logEvent: hear('firebase'),
    },
  },
  facebook: {
    AppEventsLogger: { setUserID: hear('facebook', 'user'), logEvent: hear('facebook') },
  },
  kochava: {
    configure: hear('kochava', 'configure'),
    setIdentityLink: hear('kochava', 'link'),
  },
  mixpanel: {
    open: async (token: string) => ({
      alias: hear(token, 'alias'),
      identify: hear(token, 'identify'),
      reset: hear(token, 'reset'),
      register: hear(token, 'register'),
      track: hear(token),
      timeEvent: hear(token, 'time'),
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

const turn = () => new Promise(resolve => setTimeout(resolve, 1));
const told = (who: string) => heard.filter(([name]) => name === who).map(([, ...facts]) => facts);

beforeAll(DeviceInfo.init);

beforeEach(async () => {
  await setupApp();
  await overrideRealm({ marketingProviders });
  Object.assign(SupportedFeatures.config, {
    enableFacebookAnalytics: true,
    enableFirebase: true,
    enableKochava: true,
    enableMixpanel: true,
  });
  getAnalyticsUser.bindTo(() => ({ sub: 'robin', apr: 'ID' }));
  heard.length = 0;
});

test('each vendor hears in its own words, from the consent on', async () => {
  Analytics.track('login.success');
  await turn();
  await Analytics.init(true);
  const { manager } = Analytics;
  manager?.track('signup.form.submitted', { provider: 'ID' });
  manager?.track('login.forgotten-password.click', { provider: 'ID' });
  // @ts-expect-error: the manager takes known names only, but one provider maps this legacy name.
  manager?.track('video_load', { provider: 'ID' });
  manager?.signUpCompleted({ email: 'robin@velk.example', password: 'Robin-1234' });
  manager?.signUpStarted();
  manager?.unsetUser();
  await turn();

  const provider = { provider: 'ID' };
  expect(told('firebase')).toEqual([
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
  expect(told('facebook')).toEqual([
    ['user', 'robin'],
    ['event_name_completed_registration', { EVENT_PARAM_REGISTRATION_METHOD: 'Email' }],
    ['signup_form_submitted', provider],
    ['login_forgotten_password_click', provider],
    ['video_load', provider],
    ['signup_form_started'],
    ['user', ''],
  ]);
  expect(told('kochava')).toEqual([
    ['configure', { logLevel: 'info' }],
    ['link', { id: 'robin', provider: 'ID' }],
    ['link', {}],
  ]);
  expect(told('first')).toEqual([
    ['register', expect.objectContaining({ realm: 'vlk.ostrel', device: 'mobile' })],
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
  ]);
  expect(told('second')).toEqual(told('first'));

  manager?.track('chromecast.expanded.settings.audioTracksPressed');
  expect(told('firebase').at(-1)).toEqual(['chromecast_expanded_settings_audio_track', undefined]);
});

test('an unknown event name fails the type check', async () => {
  await Analytics.init(true);
  // @ts-expect-error: the name is "login.success".
  Analytics.track('login.sucess');
  await turn();
  expect(told('firebase').at(-1)).toEqual(['login_sucess', undefined]);
});

test('consent that is withdrawn while the vendors load stays withdrawn', async () => {
  await Promise.all([Analytics.init(true), Analytics.init(false)]);
  Analytics.track('login.success');
  await turn();
  expect(Analytics.manager?.services).toEqual([]);
  expect(told('firebase')).toEqual([]);
});

test.each([
  ['DISALLOWED', [{ message: 'Analytics:UserNotFound' }]],
  ['ALLOWED', []],
] as const)(
  'nobody signed in, with guests %s: the device stands for the user',
  async (fullGuestAccess, logged) => {
    await backend.reset();
    getAnalyticsUser.bindTo(() => undefined);
    await overrideRealm({ fullGuestAccess });
    await Analytics.init(true);
    await waitForRequests();
    expect(await backend.logs()).toMatchObject(logged);
    expect(told('facebook')).toEqual([['user', 'scripted-device']]);
  },
);

test('a vendor that fails keeps no other from hearing, and none hears a token', () => {
  const fault = new Error('Not configured');
  const track = jest.fn();
  const failing: AnalyticsService = {
    track() {
      throw fault;
    },
  };
  const link = { path: 'velk://chat?jwt=abc&id=1', authToken: 'abc' };
  new AnalyticsProvider([failing, {}, { track }]).track('deeplink.chat.opened', link);
  expect(track.mock.calls).toEqual([
    ['deeplink.chat.opened', { path: 'velk://chat?jwt=[hidden]&id=1', authToken: '[hidden]' }],
  ]);
  expect(link.authToken).toBe('abc');
  expect(crashReporter.reports).toEqual([{ what: fault }]);
});

test('the data layer follows the user, the page and what has gone wrong', () => {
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

test.each([
  ['live-now.card.click', 'live_now_card_click'],
  ['video.25percent', 'video_25_percent'],
  ['video.watchtime.15s', 'video_watchtime_15_s'],
  ['EVENT_NAME', 'event_name'],
  ['openHTMLPage', 'open_html_page'],
])('%s becomes %s', (name, words) => expect(snakeCase(name)).toBe(words));
