/*
 * Tests the vendor adapters against mocked SDKs: what each one passes on, in which order, and how
 * it translates the SDK's answers for the app. Mocks and adapters keep their state from one test
 * to the next, so a test that checks for a missing call depends on what ran before it.
 */
import * as firebaseSdk from '@react-native-firebase/analytics';
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import {
  AccessToken,
  AppEventsLogger,
  type AccessToken as FBAccessToken,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';
import { firebase } from './analytics.firebase';
import { facebook } from './sdk.facebook';
import { google } from './signIn.google';

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  setUserId: jest.fn(async () => {}),
  logEvent: jest.fn(),
}));
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { signIn: jest.fn(), signOut: jest.fn(), hasPlayServices: jest.fn() },
  statusCodes: { SIGN_IN_CANCELLED: '12501' },
}));
jest.mock('react-native-fbsdk-next', () => ({
  AccessToken: { getCurrentAccessToken: jest.fn() },
  LoginManager: { logOut: jest.fn() },
  AppEventsLogger: { logEvent: jest.fn() },
  Settings: {
    initializeSDK: jest.fn(),
    setAutoLogAppEventsEnabled: jest.fn(),
    setAdvertiserIDCollectionEnabled: jest.fn(),
  },
}));
/**
 * Jest moves `jest.mock` above the imports, and lets its factory use an outer variable only if the
 * name starts with `mock`.
 */
const mockMixpanelCalls: string[] = [];
jest.mock('mixpanel-react-native', () => ({
  Mixpanel: class {
    init = async () => {};
    /**
     * The delay of 5 ms gives `identify` time to overtake the alias if the adapter did not queue
     * its calls.
     */
    getDistinctId = () => new Promise(resolve => setTimeout(resolve, 5, 'anonymous'));
    alias = (id: string, previous: string) => mockMixpanelCalls.push(`alias ${previous} ${id}`);
    identify = async (id: string) => mockMixpanelCalls.push(`identify ${id}`);
  },
}));

test('Firebase clears the user with null, and receives objects as text', () => {
  firebase.analytics?.setUserId('');
  expect(firebaseSdk.setUserId).toHaveBeenCalledWith('analytics', null);
  // Firebase accepts strings, numbers and booleans, so only the `error` object becomes JSON.
  firebase.analytics?.logEvent('signup', { id: 1, isGuest: true, error: { status: 409 } });
  expect(firebaseSdk.logEvent).toHaveBeenCalledWith('analytics', 'signup', {
    id: 1,
    isGuest: true,
    error: '{"status":409}',
  });
});

test('Google reports a cancel as an error code, and missing Play services as false', async () => {
  // The library resolves when the user cancels, and the adapter has to turn that answer into a
  // rejection with a code.
  jest.mocked(GoogleSignin.signIn).mockResolvedValue({ type: 'cancelled', data: null });
  jest.mocked(GoogleSignin.hasPlayServices).mockRejectedValue(new Error('Not available'));
  await expect(google.signIn()).rejects.toMatchObject({ code: '12501' });
  expect(await google.hasPlayServices()).toBe(false);
});

test('Google forgets the previous user before it signs anybody in', async () => {
  // The test above has already called `signIn`, so its record is cleared before the check that no
  // call is made.
  const signIn = jest.mocked(GoogleSignin.signIn).mockClear();
  // Fails once only, so that later sign-ins are unaffected.
  jest.mocked(GoogleSignin.signOut).mockRejectedValueOnce(new Error('Not signed out'));
  await expect(google.signIn()).rejects.toThrow('Not signed out');
  expect(signIn).not.toHaveBeenCalled();
});

test('Facebook keeps no token on the device once the app has read it', async () => {
  const token = { accessToken: 'abc', userID: '1' } as FBAccessToken;
  jest.mocked(AccessToken.getCurrentAccessToken).mockResolvedValue(token);
  // The adapter reads the token before it logs out, and still returns that same object.
  expect(await facebook.AccessToken?.getCurrentAccessToken()).toBe(token);
  expect(LoginManager.logOut).toHaveBeenCalled();
});

test('Facebook starts only once the collection is allowed', () => {
  // Refusing sets the two collection flags but must not start the SDK. This holds only while no
  // earlier test has allowed the collection or logged in, as the adapter remembers that it has
  // started.
  facebook.setCollectionEnabled?.(false);
  expect(Settings.initializeSDK).not.toHaveBeenCalled();
  facebook.setCollectionEnabled?.(true);
  expect(Settings.initializeSDK).toHaveBeenCalledTimes(1);
});

test('Facebook receives only strings and numbers as parameters', () => {
  // Unlike Firebase, Facebook does not accept booleans, so `true` arrives as the text 'true'. The
  // undefined `title` is left out.
  facebook.AppEventsLogger?.logEvent('play', { id: 1, live: true, tags: ['a'], title: undefined });
  expect(AppEventsLogger.logEvent).toHaveBeenCalledWith('play', {
    id: 1,
    live: 'true',
    tags: '["a"]',
  });
});

test('Mixpanel aliases the anonymous id before a later call replaces it', async () => {
  const client = await (await import('./client.mixpanel')).mixpanel.open('token');
  // Neither call returns a promise to wait for, so the test polls the record until both have run.
  client.alias('robin');
  client.identify('robin');
  await waitFor(() =>
    expect(mockMixpanelCalls).toEqual(['alias anonymous robin', 'identify robin']),
  );
});

test('Kochava starts only with an app GUID, and links only the values that are set', async () => {
  const methods = ['addListener', 'removeListeners', 'executeAdvancedInstruction', 'setLogLevel'];
  const native = { start: jest.fn(), registerIdentityLink: jest.fn() };
  // Has to be in place before the import below, because the adapter takes its tracker instance as
  // soon as it is loaded.
  NativeModules.RNKochavaTracker = {
    ...Object.fromEntries(methods.map(name => [name, jest.fn()])),
    ...native,
  };
  const { kochava } = await import('./tracker.kochava');
  // Without a GUID this sets only the log level. The second call registers 'guid' and starts the
  // tracker, which makes one start in all.
  kochava.configure({ logLevel: 'info' });
  kochava.configure({ androidAppGUID: 'guid', logLevel: 'info' });
  // `provider` is undefined and is skipped, so one link is registered and not two.
  kochava.setIdentityLink({ id: 'robin', provider: undefined });
  expect(native.start.mock.calls).toEqual([['guid', null, null]]);
  expect(native.registerIdentityLink.mock.calls).toEqual([['id', 'robin']]);
});
