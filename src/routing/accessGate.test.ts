/*
 * Drives the access gate through the real store, with a backend whose answers can be overridden
 * and with scripted navigation, alerts and links. A test first puts event 7 into the content store
 * and overrides the answers it needs, then opens the event and checks which screen, alert or
 * request resulted. The registration tests go on by storing new tokens and calling
 * navigateToGuestDestination, which runs what the gate had postponed.
 */
import { waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AuthenticationApi } from '@/api/authentication';
import type { ContentItem } from '@/api/contentModel';
import { AuthenticationManager } from '@/auth';
import { showWatchlistSheet } from '@/components/collections/WatchlistSheet';
import { AppScreenState, Screens } from '@/config/screens';
import {
  buildRootLayout,
  NavigationState,
  navigateToBottomTab,
  navigateToGuestDestination,
  showToast,
} from '@/navigation';
import { alert } from '@/platform/alert/index.scripted';
import { links } from '@/platform/links/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { Analytics } from '@/services/analytics';
import type { AuthTokens } from '@/services/session';
import { getStore } from '@/store';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupApp } from '@/testing/setupApp';
import { navigateToVideoIfHasAccess } from './accessGate';

registerScreens(Provider, getStore());
navigation.onComponentDidAppear(event =>
  NavigationState.handleComponentDidAppear(event, AppScreenState.APP),
);

/**
 * The given fields override the defaults. With an empty item the stored event has no access level,
 * so the gate has to ask the backend for it.
 */
async function setupWithItem(item: Partial<ContentItem>) {
  const stored: ContentItem = { id: 7, type: 'LIVE', title: 'Final', ...item };
  const app = await setupApp({ content: { contents: { 'LIVE.7': stored } } });
  // The scripted alert and navigation are modules that the tests share, so what an earlier test
  // left in them has to go.
  alert.shown.length = 0;
  navigation.reset();
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  return app;
}
/**
 * The bucket id "LIVE.12" loses its "LIVE." prefix in the gate, which leaves the number 12 for the
 * click event.
 */
const tap = () =>
  navigateToVideoIfHasAccess('home', {
    id: 7,
    type: 'LIVE',
    relatedVideoPayload: { type: 'BUCKET', id: 'LIVE.12' },
  });

/**
 * The gate's postponed callback reads the session from AuthenticationManager, so the tokens have
 * to be stored before the app returns from registration.
 */
const startSession = async (signIn: Promise<AuthTokens>) =>
  AuthenticationManager.updateTokens({ tokens: await signIn, updateAsyncStorage: true });

test('granted content plays without a request, and the tap is tracked', async () => {
  const events = jest.fn();
  const app = await setupWithItem({ accessLevel: 'GRANTED', stats: { id: 3 } });
  jest.spyOn(Analytics, 'track').mockImplementation(events);
  await tap();
  await app.waitForRequests();
  expect(app.state.video.currentVideo).toMatchObject({ id: 7, stats: { id: 3 } });
  // A stored level of GRANTED is used as it is, so no access request goes out.
  expect(await app.backend.requests()).toEqual([]);
  expect(events).toHaveBeenCalledWith('carousel.card.click', {
    id: '7',
    type: 'LIVE',
    accessLevel: 'GRANTED',
    title: 'Final',
    bucketId: 12,
  });
});

// The last column counts the buttons: cancel is there in each case, and a broadcaster's website
// adds a second one.
test.each([
  ['with a broadcaster', { name: 'Channel 5', website: 'https://five.example' }, 'Channel 5', 2],
  ['with a broadcaster that has no website', { name: 'Channel 5' }, 'Channel 5', 1],
  ['without a broadcaster', undefined, 'not available in your region', 1],
])('a geo-blocked event %s shows an alert', async (_, broadcaster, title, buttons) => {
  const localBroadcasters = broadcaster && [broadcaster];
  await setupWithItem({ accessLevel: 'GEOBLOCKED', localBroadcasters });
  await tap();
  expect(alert.shown).toMatchObject([{ title: expect.stringContaining(title) }]);
  expect(alert.shown[0]?.buttons).toHaveLength(buttons);
  if (buttons === 1) return;
  alert.press('Visit Site');
  // The timer fires after the promise callbacks that the press has queued, so the link has been
  // opened by the time it is checked.
  await new Promise(resolve => setTimeout(resolve, 0));
  expect(links.opened).toEqual(['https://five.example']);
});

test.each([
  ['flow', 'ENABLED', Screens.NEW_REGISTER],
  ['legacy', 'DISABLED', Screens.REGISTER],
] as const)(
  'content that needs an account opens the %s registration, and plays afterwards',
  async (_, enableNewAuthflow, screen) => {
    const app = await setupWithItem({ accessLevel: 'GRANTED_ON_SIGN_IN' });
    await overrideRealm({ appSettings: { ANDROID: { enableNewAuthflow } } });
    // Answers the check made by the tap. The override further down answers the repeated check
    // after the sign-in, this time with GRANTED.
    await app.backend.override('GET', '/event/7', {
      body: { id: 7, type: 'LIVE', accessLevel: 'GRANTED_ON_SIGN_IN' },
      times: 1,
    });
    await tap();
    expect(navigation.top()?.name).toBe(screen);

    await startSession(AuthenticationApi.login({ id: 'robin@velk.example', secret: 'Robin-1234' }));
    await app.backend.override('GET', '/event/7', {
      body: { id: 7, type: 'LIVE', accessLevel: 'GRANTED' },
    });
    // This call does not wait for the repeated access check, hence the wait for requests after it.
    navigateToGuestDestination();
    await app.waitForRequests();
    expect(app.state.video.currentVideo?.id).toBe(7);
  },
);

test('a guest who adds a video to a watchlist registers first, and then chooses the list', async () => {
  await setupWithItem({});
  await startSession(AuthenticationApi.loginAsGuest());
  showWatchlistSheet(7);
  expect(navigation.top()?.name).toBe(Screens.REGISTER);
  // The sheet must not lie under the registration. It appears only after the sign-in, through the
  // same postponed callback that videos use.
  expect(navigation.tree().overlays).toEqual([]);

  await startSession(AuthenticationApi.login({ id: 'robin@velk.example', secret: 'Robin-1234' }));
  navigateToGuestDestination();
  await waitFor(() =>
    expect(navigation.tree().overlays).toMatchObject([{ name: Screens.ACTION_SHEET }]),
  );
});

test.each([
  ['a guest', () => startSession(AuthenticationApi.loginAsGuest())],
  ['a user without a session', async () => {}],
])('%s who left the registration is not asked again after a rebuild', async (_, start) => {
  const app = await setupWithItem({ accessLevel: 'GRANTED_ON_SIGN_IN' });
  await start();
  await app.backend.override('GET', '/event/7', {
    body: { id: 7, type: 'LIVE', accessLevel: 'GRANTED_ON_SIGN_IN' },
  });
  await tap();
  // Closing the registration leaves the postponed callback in place. It runs on the rebuild, finds
  // a guest or no session, and does nothing. If it repeated the check, the unchanged answer would
  // open the registration again.
  await navigation.dismissAllModals();
  navigateToGuestDestination();
  await app.waitForRequests();
  expect(navigation.tree().modals).toEqual([]);
});

test('of two overlapping taps, only the later one opens', async () => {
  const app = await setupWithItem({});
  const open = (id: number) => navigateToVideoIfHasAccess('home', { id, type: 'LIVE' });
  await app.backend.override('GET', '/event/7', {
    body: { id: 7, type: 'LIVE', accessLevel: 'GRANTED' },
    delayMs: 200,
  });
  await app.backend.override('GET', '/event/8', {
    body: { id: 8, type: 'LIVE', accessLevel: 'GRANTED' },
  });
  // The answer for 7 takes 200 ms, so 8 opens first. When 7 is answered, its tap number is no
  // longer the latest, and it stops before opening a second modal.
  await Promise.all([open(7), open(8)]);
  expect(app.state.video.currentVideo?.id).toBe(8);
  expect(navigation.tree().modals).toHaveLength(1);
});

test.each([
  ['a granted video', { body: { id: 7, type: 'LIVE', accessLevel: 'GRANTED' } }],
  ['a sign-up', { body: { id: 7, type: 'LIVE', accessLevel: 'GRANTED_ON_SIGN_IN' } }],
  ['an error', { status: 500 }],
])('%s does not open over the page that the user has gone on to', async (_, response) => {
  const app = await setupWithItem({});
  const track = jest.spyOn(Analytics, 'track').mockClear();
  await app.backend.override('GET', '/event/7', { ...response, delayMs: 100 });
  const check = tap();
  // The tab changes while the answer is still held back for 100 ms, so the gate finds another
  // screen on top when it resumes.
  navigateToBottomTab(1);
  const page = navigation.top();
  await check;
  expect([navigation.top(), alert.shown]).toEqual([page, []]);
  // The click is tracked before the gate compares screens, so a tap counts even if nothing opens.
  expect(track).toHaveBeenCalledWith('carousel.card.click', expect.anything());
});

test('a new root and a toast do not keep a video from opening', async () => {
  const app = await setupWithItem({});
  const body = { id: 7, type: 'LIVE', accessLevel: 'GRANTED' };
  await app.backend.override('GET', '/event/7', { body, delayMs: 100 });
  const check = tap();
  showToast('Saved');
  // The new root has other component ids but the same screen names, and the gate compares names.
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  await check;
  expect(app.state.video.currentVideo?.id).toBe(7);
});

test.each([
  ['a failed access check', { status: 500 }],
  ['an unknown access level', { body: { id: 7, type: 'LIVE', accessLevel: 'RENTED' } }],
])('%s shows one alert and opens nothing', async (_, response) => {
  const app = await setupWithItem({});
  await app.backend.override('GET', '/event/7', response);
  await tap();
  await app.waitForRequests();
  // After a failed request the gate has no current content, which keeps its general alert from
  // following the error alert.
  expect(alert.shown).toHaveLength(1);
  expect(app.state.video.currentVideo).toBeUndefined();
});
