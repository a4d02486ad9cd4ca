/*
 * Prepares a signed-in app for playback tests: the realm is replaced before sign-in, and the fake
 * timers come last, so the asynchronous setup runs in real time. Tests act through `run`, then
 * read the spied `track` calls and the engine's shared list of playbacks.
 */
import './measuredLists';
import { act, cleanup, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { buildConfig } from '@/config/build';
import { navigation } from '@/platform/navigation/index.scripted';
import { scriptedEngine } from '@/platform/videoEngine/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { Analytics } from '@/services/analytics';
import { en_US } from '@/services/translations/en_US';
import { getStore } from '@/store';
import { LanguageActionTypes } from '@/store/language/actions';
import { waitForRequests } from './requests';
import { setupSignedInApp } from './setupSignedInApp';

afterEach(async () => {
  cleanup();
  // Can wait while the timers are still fake, because `waitForRequests` uses the `setTimeout` that
  // its module saved on import.
  await waitForRequests();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** A signed-in app on the screen "home", with fake timers, for tests of the player's hosts. */
export async function setupPlayback() {
  // Only this realm has the backend's playback cases.
  jest.replaceProperty(buildConfig, 'VELK_REALM', 'vlk.sandbox');
  const app = await setupSignedInApp();
  app.dispatch({ type: LanguageActionTypes.BUILT_IN_LABELS_LOADED, labels: en_US });
  navigation.reset();
  registerScreens(Provider, getStore());
  await navigation.setRoot({ stack: { children: [{ component: { id: 'home', name: 'home' } }] } });
  // Empties the shared array in place, so that `getPlayingIds` does not count playbacks of an
  // earlier test.
  scriptedEngine.playbacks.length = 0;
  const track = jest.spyOn(Analytics, 'track').mockImplementation(() => {});
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

  // `app` is the target, so its `state` getter stays live; a spread would copy the value that it
  // has now.
  return Object.assign(app, {
    track,
    getEvents: () => track.mock.calls.map(([name]) => name),
    render: (element: ReactElement) =>
      render(element, { wrapper: withProviders(({ children }) => children, Provider, getStore()) }),
    /** Runs an action, advances the clock, and lets the resulting requests complete. */
    async run(action?: () => unknown, milliseconds = 0) {
      // `void` discards the action's result, so a promise that it returns is not awaited: it may
      // need the clock, which advances only in the next step.
      await act(async () => void action?.());
      await act(() => jest.advanceTimersByTimeAsync(milliseconds));
      await act(waitForRequests);
    },
  });
}

export const getPlayingIds = () =>
  scriptedEngine.playbacks.filter(it => !it.isReleased).map(({ source }) => Number(source.id));

export const isPlayerShown = () => screen.queryByTestId('videoEngine') !== null;

export type PlaybackApp = Awaited<ReturnType<typeof setupPlayback>>;
