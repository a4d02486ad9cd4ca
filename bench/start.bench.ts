import type { RawBucket } from '@/api/contentModel';
import { App } from '@/app/App';
import { wire } from '@/app/wiring';
import { builtInRealmDocument } from '@/config/realm';
import { navigation } from '@/platform/navigation/index.scripted';
import { loadMainLayoutAreas } from '@/screens/areas';
import { defaultTranslations } from '@/services/translations';
import { getStore } from '@/store';
import { ContentActions } from '@/store/content/actions';
import { LiveEventActions } from '@/store/liveEvent/actions';
import { ProfileActions } from '@/store/profile/slice';
import { report } from './report';

const ACTIONS = 5000;
const paging = { lastSeen: 'end', moreDataAvailable: false };
const bucket: RawBucket = {
  exid: 'all',
  type: 'VOD_VIDEO',
  contentList: Array.from({ length: 10_000 }, (_, id) => ({ id, type: 'VOD' })),
};

/** The app computes its screen state a few microtasks after an action. */
async function evaluated() {
  for (let turn = 0; turn < 10; turn++) await Promise.resolve();
}

const guest = `.${btoa('{"sub":"1","gue":1}')}.`;

/** Responds instantly, with the minimum that the launch needs. */
function instantBackend() {
  const responses: [path: string, body: unknown][] = [
    ['/realm-settings', { ...builtInRealmDocument, fullGuestAccess: 'ALLOWED' }],
    ['/login/guest', { authorisationToken: guest, refreshToken: 'refresh' }],
    ['/label', defaultTranslations],
  ];
  globalThis.fetch = async url => {
    // The launch does not wait for realtime or log requests.
    if (!String(url).includes('/api/')) return new Promise(() => {});
    const [, body = {}] = responses.find(([path]) => String(url).includes(path)) ?? [];
    const headers = { 'content-type': 'application/json' };
    return new Response(JSON.stringify(body), { headers });
  };
}

// Timers are unref'd in tests, so they would not keep the process alive.
const nextTurn = () => new Promise(resolve => setImmediate(resolve));

test('the start', async () => {
  instantBackend();
  wire();
  const { dispatch } = getStore();
  const app = new App();
  // Loading modules takes Jest far longer than a device, so it is not timed.
  await Promise.all([loadMainLayoutAreas(), import('@/app/mainLayout')]);
  const started = performance.now();
  navigation.launch();
  while (app.isFirstLaunch) await nextTurn();
  report('Launch sequence with an instant backend', {
    value: performance.now() - started,
    unit: 'ms',
  });

  dispatch(ProfileActions.update({ showInitialSplashscreen: false }));
  while (app.appScreenState !== 'GUEST') await nextTurn();
  dispatch(ContentActions.fetchContentSuccess({ section: 'home', buckets: [bucket], paging }));

  const begun = performance.now();
  for (let action = 0; action < ACTIONS; action++) {
    dispatch(LiveEventActions.incrementCount(1));
    await evaluated();
  }
  const each = (performance.now() - begun) / ACTIONS;
  report('Store: dispatch an action, screen state included, with 10,000 items', {
    value: each,
    unit: 'ms',
  });
});
