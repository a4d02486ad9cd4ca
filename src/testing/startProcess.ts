import { waitForRequests } from './requests';

interface Device {
  open?: Map<string, string>;
  secret?: Map<string, string>;
}

const running: { disconnect(): void }[] = [];
afterEach(() => {
  jest.useRealTimers();
  for (const realtime of running.splice(0)) realtime.disconnect();
});

/**
 * The whole app as a new process on a device that holds what an earlier one has left. Nobody draws
 * it, so the first splash is over as soon as it is shown.
 */
export async function startProcess({ open, secret }: Device = {}) {
  jest.resetModules();
  // The clock stands still but for what a test lets pass; requests do without it.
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
    import('@/store/profile/actions'),
  ]);
  for (const [key, value] of open ?? []) storage.entries.set(key, value);
  for (const [key, value] of secret ?? []) secureStorage.entries.set(key, value);

  running.push(WebSocketManager);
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
    /** Lets time pass, with all that the app does meanwhile. */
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
