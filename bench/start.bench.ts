import type { RawBucket } from '@/api/contentModel';
import { App } from '@/app/App';
import { wire } from '@/app/wiring';
import { builtInRealmDocument } from '@/config/realm';
import { navigation } from '@/platform/navigation/index.scripted';
import { mainScreens } from '@/screens/registry';
import { defaultTranslations } from '@/services/translations';
import { getStore } from '@/store';
import { ContentActions } from '@/store/content/actions';
import { LiveEventActions } from '@/store/liveEvent/actions';
import { ProfileActions } from '@/store/profile/actions';
import { report } from './measure';

const ACTIONS = 5000;
const paging = { lastSeen: 'end', moreDataAvailable: false };
const bucket: RawBucket = {
  exid: 'all',
  type: 'VOD_VIDEO',
  contentList: Array.from({ length: 10_000 }, (_, id) => ({ id, type: 'VOD' })),
};

/** The app computes its state a few turns after an action. */
async function evaluated() {
  for (let turn = 0; turn < 10; turn++) await Promise.resolve();
}

const guest = `.${btoa('{"sub":"1","gue":1}')}.`;

/** Answers at once, as little as the launch can do with. */
function instantBackend() {
  const answers: [path: string, body: unknown][] = [
    ['/realm-settings', { ...builtInRealmDocument, fullGuestAccess: 'ALLOWED' }],
    ['/login/guest', { authorisationToken: guest, refreshToken: 'refresh' }],
    ['/label', defaultTranslations],
  ];
  globalThis.fetch = async address => {
    // Realtime messages and logs: nobody waits for them.
    if (!String(address).includes('/api/')) return new Promise(() => {});
    const [, body = {}] = answers.find(([path]) => String(address).includes(path)) ?? [];
    const headers = { 'content-type': 'application/json' };
    return new Response(JSON.stringify(body), { headers });
  };
}

// Timers alone do not keep the process.
const nextTurn = () => new Promise(resolve => setImmediate(resolve));

test('the start', async () => {
  instantBackend();
  wire();
  const { dispatch } = getStore();
  const app = new App();
  // Which takes Jest many times as long as a device.
  await mainScreens.fetch();
  const started = performance.now();
  navigation.launch();
  while (app.isFirstLaunch) await nextTurn();
  report('launch sequence with an instant backend', performance.now() - started);

  dispatch(ProfileActions.update({ showInitialSplashscreen: false }));
  while (app.appScreenState !== 'GUEST') await nextTurn();
  dispatch(ContentActions.fetchContentSuccess({ section: 'home', buckets: [bucket], paging }));

  const begun = performance.now();
  for (let action = 0; action < ACTIONS; action++) {
    dispatch(LiveEventActions.incrementCount());
    await evaluated();
  }
  const each = (performance.now() - begun) / ACTIONS;
  report('dispatch an action, screen state included, with 10,000 items', each);
});
