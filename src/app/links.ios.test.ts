/*
 * Tests how links, launch links and SharePlay sessions move the whole app, from the incoming URL
 * to the screen, overlay, video or analytics event that results. Each test starts its own app with
 * launchApp, which sets the realm's guest access, starts a process, launches it and returns it
 * with helpers to open links, sign in and log out. The steps of a test share that one app, so each
 * starts from the screens the previous one left behind. Time moves only when a test or helper
 * advances it, so checks follow such a wait.
 */
import { builtInRealmDocument } from '@/config/realm';
import { backend } from '@/testing/backend';
import { startProcess } from '@/testing/startProcess';

const LAUNCH_TIME = 3000;

beforeEach(() => backend.reset());

async function launchApp({ url = null as string | null, allowsGuests = true } = {}) {
  // The realm document has to be in place before the process starts, because it decides whether
  // the launch ends with a guest in the tabs or at the sign-in.
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', {
    body: { ...builtInRealmDocument, fullGuestAccess: allowsGuests ? 'ALLOWED' : 'DISALLOWED' },
  });
  const process = await startProcess();
  // A dynamic import returns the instance registered at that moment, so importing after
  // startProcess lets the spy and the initial link act on modules the app uses.
  const { links } = await import('@/platform/links/index.scripted');
  const { Analytics } = await import('@/services/analytics');
  const { AuthenticationApi } = await import('@/api/authentication');
  const { AuthenticationManager, auth } = await import('@/auth');
  const track = jest.spyOn(Analytics, 'track');
  // Both the spy and the initial URL come before launch, so a launch link is delivered and its
  // events are counted.
  links.initial = url;
  process.navigation.launch();
  await process.advanceTime(LAUNCH_TIME);

  return Object.assign(process, {
    getLinkEvents: () => track.mock.calls.filter(([name]) => /^(deeplink|widget)\./.test(name)),
    async open(link: string) {
      links.arrive(link.includes('://') ? link : `ostrel://${link}`);
      await process.advanceTime(300);
    },
    async signIn() {
      const tokens = await AuthenticationApi.login({
        id: 'robin@velk.example',
        secret: 'Robin-1234',
      });
      await AuthenticationManager.updateTokens({ tokens, updateAsyncStorage: true });
      await auth().syncTokens(tokens);
      await process.advanceTime(1000);
    },
    async logOut() {
      auth().logOut();
      await process.advanceTime(LAUNCH_TIME);
    },
  });
}

test('links open their screens, and a tab link uncovers its tab', async () => {
  const app = await launchApp();
  // The order matters: 'news/main/42' leaves an item on top, so the plain 'news' after it passes
  // only if the tab is uncovered; the two fighters links do the same. The section name arrives
  // decoded, while the search query keeps its %20.
  const cases: [link: string, screen: string, props?: object][] = [
    ['news/main/42', 'newsItem', { feedName: 'main', itemId: '42' }],
    ['news?utm_source=mail', 'news'],
    ['fighters/7', 'athleteProfile', { id: '7' }],
    ['fighters?utm_source=mail', 'athletes'],
    ['section/TV%20Guide', 'customSection', { section: 'TV Guide' }],
    ['playlist/5', 'playlist', { playlistInfo: { id: '5' } }],
    ['https://ostrel.example/season/3', 'season', { seasonId: '3' }],
    ['https://link.ostrel.example/history', 'history'],
    ['live?fromWidget=1', 'live'],
    ['home', 'home'],
    ['resetpwd', expect.stringMatching(/passwordReset/)],
    ['search?query=a%20b', 'search', { initialQuery: 'a%20b' }],
  ];
  for (const [link, name, props = {}] of cases) {
    await app.open(link);
    // Including the link in the compared object makes a failure name the case that broke.
    expect({ link, ...app.navigation.top() }).toMatchObject({ link, name, props });
  }
  expect(app.getLinkEvents()).toContainEqual(['widget.open.live', { fromWidget: '1' }]);

  await app.open('video/1001?playlistID=77');
  // The id is a number in the store but stays text in the event below.
  expect(app.getState().video.currentVideo).toMatchObject({
    id: 1001,
    playlistId: '77',
    relatedVideoPayload: { id: '77', type: 'PLAYLIST' },
  });
  expect(app.getLinkEvents().at(-1)).toEqual([
    'deeplink.video.opened',
    { path: 'video/1001?playlistID=77', id: '1001', playlistID: '77' },
  ]);
});

test('a link closes a sheet, but neither the partition picker nor, offline, the player', async () => {
  const app = await launchApp();
  const { navigateToVideo, showOverlay } = await import('@/navigation');
  const { update: setOffline } = await import('@/store/connectionState/slice');
  const getOverlays = () => app.navigation.getOverlays().map(({ name }) => name);
  showOverlay({ screen: 'partitions' });
  showOverlay({ screen: 'promoPopup' });
  await app.advanceTime(300);
  await app.open('history');
  // The link has closed the promo sheet and left the picker beneath it open.
  expect(getOverlays()).toEqual(['partitions']);

  navigateToVideo('home', { id: 1001, type: 'VOD', shouldPlayOffline: true });
  app.dispatch(setOffline(true));
  showOverlay({ screen: 'promoPopup' });
  // Each of these five links must raise one alert, hence the count of 5, and leave the sheet, the
  // player and video 1001 as they were.
  for (const link of ['season/3', 'playlist/5', 'live/9', 'video/9', 'resetpwd']) {
    await app.open(link);
  }
  expect(app.alert.shown).toHaveLength(5);
  expect(getOverlays()).toEqual(['partitions', 'promoPopup']);
  expect(app.navigation.top()?.name).toBe('videoOverlay');
  expect(app.getState().video.currentVideo?.id).toBe(1001);
});

test.each([
  ['a running', null],
  ['a closed', 'ostrel://resetpwd'],
])(
  'in %s app, a link to the password reset needs no sign-in, and leads back to it',
  async (_, url) => {
    const app = await launchApp({ url, allowsGuests: false });
    if (!url) await app.open('resetpwd');
    const { navigationType } = app.navigation.top()?.props ?? {};
    // The type 'push' shows that the screen lies on top of the sign-in stack, so the user can go
    // back; a root screen would have 'root'.
    expect([app.screen, navigationType]).toEqual([expect.stringMatching(/passwordReset/), 'push']);
  },
);

test('unknown and incomplete links open nothing', async () => {
  const app = await launchApp();
  const { root } = app.navigation.tree();
  // 'constructor' is a property that plain objects inherit, so a careless lookup by path would
  // find something. The last URL merely begins with the app's host name.
  const links = ['', 'constructor', 'video', 'video/x', 'playlist/..', 'season/', 'section'];
  for (const link of [...links, 'other://history', 'https://ostrel.example.evil.example/history']) {
    await app.open(link);
  }
  expect(app.navigation.tree()).toMatchObject({ root, modals: [] });
});

test("the redirect of a social sign-in is left to the provider's SDK", async () => {
  const app = await launchApp();
  await app.open('fb1234://authorize#access_token=secret');
  expect(app.getLinkEvents()).toEqual([]);
});

test.each(['ostrel://history', 'https://ostrel.example/history'])(
  'the launch link %s opens after the sign-in, and not after the next one',
  async url => {
    const app = await launchApp({ url, allowsGuests: false });
    expect(app.navigation.tree().modals).toEqual([]);
    await app.signIn();
    expect(app.screen).toBe('history');
    await app.logOut();
    await app.signIn();
    expect(app.screen).toBe('home');
    // The count covers both sign-ins, so the launch link was handled once in the whole process.
    expect(app.getLinkEvents()).toHaveLength(1);
  },
);

test('a guest signs in once for the latest link, and is logged out by a link', async () => {
  const app = await launchApp();
  await app.open('account');
  await app.open('favourites');
  // The second link reuses the open sign-in and replaces the destination, which is why favourites
  // and not account is on screen later.
  expect(app.navigation.tree().modals).toHaveLength(1);
  await app.signIn();
  await app.open('login');
  expect(app.screen).toBe('favourites');

  await app.open('logout');
  await app.advanceTime(LAUNCH_TIME);
  expect(app.app.appScreenState).toBe('GUEST');
});

test('a log-out link does nothing for a signed-out user, also after the next sign-in', async () => {
  const app = await launchApp({ allowsGuests: false });
  await app.open('logout');
  expect(app.navigation.tree().modals).toEqual([]);
  await app.signIn();
  await app.advanceTime(LAUNCH_TIME);
  expect(app.screen).toBe('home');
});

test('a link that arrives behind the loader waits for the tabs', async () => {
  const app = await launchApp();
  const { ProfileActions } = await import('@/store/profile/slice');
  // The pending alignment brings up the loader, and the link arrives before it is fulfilled.
  app.dispatch(ProfileActions.updateAlignmentPending());
  await app.advanceTime(100);
  await app.open('history');
  app.dispatch(ProfileActions.updateAlignmentFulfilled());
  await app.advanceTime(300);
  expect(app.screen).toBe('history');
});

test('a sign-up link does not open its form after the sign-in that it led to', async () => {
  const app = await launchApp({ allowsGuests: false });
  await app.open('signup');
  expect(app.navigation.tree().modals).toHaveLength(1);
  await app.signIn();
  expect(app.screen).toBe('home');
});

test('a SharePlay session plays its stream, and a malformed one is ignored', async () => {
  const app = await launchApp();
  const { sharePlay } = await import('@/platform/sharePlay/index.scripted');
  // Only the type differs from the valid session below, so the type alone must cause the refusal,
  // without an alert.
  sharePlay.startSession({ groupSessionStreamId: 1001, groupSessionStreamType: '../user' });
  await app.advanceTime(300);
  expect([app.screen, app.alert.shown]).toEqual(['home', []]);
  sharePlay.startSession({ groupSessionStreamId: 1001, groupSessionStreamType: 'VOD' });
  await app.advanceTime(300);
  expect(app.getState().video.currentVideo).toMatchObject({ id: 1001, type: 'VOD' });
});
