/*
 * Starts the app with a scripted push service and a test backend, then checks which devices get
 * registered and which links open. `prepare` sets the realm's settings, starts a process and
 * returns its controls, and `launch` then brings the app up. A later process can be given the
 * storage of an earlier one, which is how a relaunch is tested.
 */
import firebase from '@/../firebase.json';
import { type AppSettings, builtInRealmDocument } from '@/config/realm';
import type { PushMessage } from '@/platform/push/types';
import { backend } from '@/testing/backend';
import { startProcess } from '@/testing/startProcess';

const STATUS = 'firebaseTokenRequestStatus';
const ROBIN = { id: 'robin@velk.example', secret: 'Robin-1234' };
const link = (url: unknown) => ({ data: { url } });

beforeEach(() => backend.reset());

const getRegistrations = async () =>
  (await backend.requests()).filter(({ path }) => path.includes('/device/FIREBASE/'));

/** Prepares a process in a realm that allows guests, for a user who will allow notifications. */
async function prepare(appSettings?: AppSettings, stored?: Parameters<typeof startProcess>[0]) {
  // The given settings are laid over the built-in Android ones, so a test names only what it
  // changes.
  const ANDROID = { ...builtInRealmDocument.appSettings?.ANDROID, ...appSettings };
  // Has to be in place before the process starts, and answers one request only.
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', {
    body: { ...builtInRealmDocument, fullGuestAccess: 'ALLOWED', appSettings: { ANDROID } },
    times: 1,
  });
  const process = await startProcess(stored);
  const { push } = await import('@/platform/push/index.scripted');
  push.requestResult = true;
  const { DeepLinkManager } = await import('./links');
  // The spy still calls the real method, so links do open. It is set before `launch`, to count a
  // link that opens during it.
  const handleLink = jest.spyOn(DeepLinkManager, 'handleLink');
  return {
    process,
    push,
    stored: { storage: process.storage.entries, secureStorage: process.secureStorage.entries },
    getOpenedLinks: () => handleLink.mock.calls.map(([url]) => url),
    async launch() {
      process.navigation.launch();
      await process.advanceTime(2500);
    },
  };
}

test('a failed registration is retried at the next launch, and a successful one is not', async () => {
  const first = await prepare();
  const { uniqueId } = (await import('@/platform/deviceFacts')).deviceFacts;
  // Only the first registration fails. The one from the second process gets the backend's normal
  // answer.
  await backend.override('PUT', `/device/FIREBASE/${await uniqueId()}`, { status: 400, times: 1 });
  await first.launch();
  const refreshToken = first.stored.secureStorage.get('refresh');
  expect(first.stored.storage.get(STATUS)).toBe('failed');
  // The registration carries the guest's refresh token, so a logged failure must not reveal it.
  expect(JSON.stringify(await backend.logs())).not.toContain(refreshToken);

  const second = await prepare({}, first.stored);
  await second.launch();
  expect(second.stored.storage.get(STATUS)).toBe('success');
  expect(second.stored.storage.get('firebaseToken')).toBe('push-token');
  // Index 0 is the failed attempt. The retry must send the token that the first process stored.
  expect((await getRegistrations())[1]?.body).toMatchObject({
    deviceToken: 'push-token',
    deviceType: 'MOBILE',
    platformType: 'ANDROID',
    appName: 'Ostrel',
    guestUserRefreshToken: refreshToken,
  });

  // A third launch finds the status `success`, so the count stays at two.
  await (await prepare({}, second.stored)).launch();
  expect(await getRegistrations()).toHaveLength(2);
});

// Each row gives a name, the realm's settings, what replaces parts of the push script, and how
// often the user is asked for permission.
test.each([
  ['the permission is refused', {}, { requestResult: false }, 1],
  ['the realm disables push', { enablePushNotifications: 'DISABLED' }, {}, 0],
  ['the token fails', {}, { getToken: () => Promise.reject(new Error('No service')) }, 1],
  ['the vendor never responds', {}, { hasPermission: () => new Promise(() => {}) }, 0],
] as const)(
  'nothing is registered when %s, but a tap works',
  async (_, settings, script, requestCount) => {
    const { process, push, launch, stored } = await prepare(settings);
    Object.assign(push, script);
    await launch();
    expect(push.requestCount).toBe(requestCount);
    // The status stays unset in all four cases, even when the token fails: `failed` is not stored
    // for it.
    expect([await getRegistrations(), stored.storage.get(STATUS)]).toEqual([[], undefined]);
    const logs = JSON.stringify(await backend.logs());
    // Only the row that replaces `getToken` may log this error.
    expect(logs.includes('PushnotificationManager:getToken:Error')).toBe('getToken' in script);

    push.openFromBackground(link('ostrel://news'));
    await process.advanceTime(500);
    expect(process.screen).toBe('news');
  },
);

test('a sign-in registers the user, and each tap opens its link once across sessions', async () => {
  const { process, push, launch, getOpenedLinks } = await prepare({
    enableNewAuthflow: 'DISABLED',
  });
  // Set before the launch, as this is the message whose tap starts the app.
  push.launchMessage = link('ostrel://news');
  await launch();
  await process.advanceTime(500);
  expect(process.screen).toBe('news');

  const { LegacyAuthService } = await import('@/auth/legacy');
  LegacyAuthService.authenticate(ROBIN);
  await process.advanceTime(4000);
  const registrations = await getRegistrations();
  expect(process.app.appScreenState).toBe('APP');
  // One registration is for the guest at launch and one for the user after the sign-in. The second
  // must not carry a guest token.
  expect(registrations).toHaveLength(2);
  expect(registrations[1]?.body).not.toHaveProperty('guestUserRefreshToken');

  push.press(link('ostrel://search'));
  await process.advanceTime(100);
  // The launch link appears once, although the session changed after it was opened.
  expect(getOpenedLinks()).toEqual(['ostrel://news', 'ostrel://search']);
});

test('a foreground message becomes a notification, and malformed ones open nothing', async () => {
  const { process, push, launch, getOpenedLinks } = await prepare();
  await launch();
  push.receive({ notification: { title: 'Goal', body: '1:0' }, ...link('ostrel://news') });
  // The title is an object and the data a number. Both are dropped, and the valid body is still
  // shown.
  push.receive(JSON.parse('{"notification": {"title": {}, "body": "Text"}, "data": 1}'));
  // Android shows the messages that arrive in the background, in the same channel.
  const channelId = firebase['react-native'].messaging_android_notification_channel_id;
  expect(push.channels).toEqual([channelId]);
  expect(push.displayed).toEqual([
    { title: 'Goal', body: '1:0', ...link('ostrel://news'), channelId },
    { body: 'Text', channelId },
  ]);

  // Each value goes through both ways of opening a notification. The casts let through what the
  // type forbids, such as `null` or a link that is not a string.
  for (const message of [null, {}, { data: 'x' }, link(''), link(7), link({ replace: 1 })]) {
    push.press(message as PushMessage);
    push.openFromBackground(message as PushMessage);
  }
  await process.advanceTime(100);
  expect(getOpenedLinks()).toEqual([]);
});
