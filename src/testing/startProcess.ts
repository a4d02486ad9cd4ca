import { compileFirst } from './compileFirst';
import { waitForRequests } from './requests';

interface StoredData {
  storage?: Map<string, string>;
  secureStorage?: Map<string, string>;
}

compileFirst(async () => {
  await Promise.all([import('@/app/App'), import('@/app/mainLayout'), import('@/app/wiring')]);
  const { areas } = await import('@/screens/areas');
  const { auth, browse, discover, popUps, shell, video } = areas;
  await Promise.all([auth, browse, discover, popUps, shell, video].map(area => area.load()));
});

const realtimeClients: { disconnect(): void }[] = [];
afterEach(() => {
  jest.useRealTimers();
  for (const realtime of realtimeClients.splice(0)) realtime.disconnect();
});

/**
 * Loads the whole app as a new process, with the data that an earlier one stored. Nothing is
 * rendered, so splash overlays are dismissed as soon as they appear.
 */
export async function startProcess(stored: StoredData = {}) {
  jest.resetModules();
  // Timers run only in `advanceTime`, while requests complete in real time.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
  const [{ storage }, { secureStorage }, { navigation }, { alert }, { network }, store, app] =
    await Promise.all([
      import('@/platform/storage/index.scripted'),
      import('@/platform/secureStorage/index.scripted'),
      import('@/platform/navigation/index.scripted'),
      import('@/platform/alert/index.scripted'),
      import('@/platform/network/index.scripted'),
      import('@/store'),
      import('@/app/App'),
    ]);
  const [{ wire }, { WebSocketManager }, { ProfileActions }] = await Promise.all([
    import('@/app/wiring'),
    import('@/services/realtime'),
    import('@/store/profile/slice'),
  ]);
  for (const [key, value] of stored.storage ?? []) storage.entries.set(key, value);
  for (const [key, value] of stored.secureStorage ?? []) secureStorage.entries.set(key, value);

  realtimeClients.push(WebSocketManager);
  wire();
  const { dispatch, getState } = store.getStore();
  navigation.onComponentDidAppear(({ componentId, componentName, passProps }) => {
    if (componentName !== 'splash' || passProps?.navigationType !== 'overlay') return;
    if (passProps.showInitialAnimation) {
      dispatch(ProfileActions.update({ showInitialSplashscreen: false }));
    }
    navigation.dismissOverlay(componentId);
  });

  const process = {
    app: new app.App(),
    storage,
    secureStorage,
    navigation,
    alert,
    network,
    dispatch,
    getState,
    /** The name of the screen that the user sees. */
    get screen() {
      return navigation.top()?.name ?? navigation.tree().root?.key;
    },
    /** Advances the fake clock in steps, and lets the requests of each step complete. */
    async advanceTime(milliseconds: number) {
      for (let left = milliseconds; left > 0; left -= 100) {
        await waitForRequests();
        await jest.advanceTimersByTimeAsync(100);
      }
      await waitForRequests();
    },
  };
  return process;
}
