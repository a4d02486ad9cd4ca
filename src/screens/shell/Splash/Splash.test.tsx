/*
 * Tests the splash with the real store, the scripted navigation and a stubbed backend. The first
 * test compares a root splash with an overlay; the second follows a theme set-up through two
 * failures and a remount. Both share one store and one ThemeSetupManager, so the state they set
 * carries over unless it is reset.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { images } from '@/assets/images';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { ThemeSetupManager } from '@/services/theme/ThemeSetupManager';
import { getStore } from '@/store';
import { ProfileActions } from '@/store/profile/slice';
import { ThemeActions } from '@/store/theme/slice';
import { backend } from '@/testing/backend';
import { setupServices } from '@/testing/setupServices';
import { Splash } from './Splash';

const Screen = withProviders(Splash, Provider, getStore());

beforeAll(async () => {
  await setupServices();
  registerScreens(Provider, getStore());
});

// The last column is the number of overlays left. A root leaves the overlay and the profile flag
// alone, while an overlay dismisses itself and clears the flag.
test.each([
  ['root', false, 1],
  ['overlay', true, 0],
])('as %s it ends the first splash: %p', async (navigationType, isOver, left) => {
  getStore().dispatch(ProfileActions.update({ showInitialSplashscreen: true }));
  // Registers an overlay under the id that the rendered splash receives, so its dismissal has
  // something to remove.
  await navigation.showOverlay({ component: { id: 'cover', name: Screens.SPLASH } });
  render(<Screen componentId="cover" navigationType={navigationType} delay={0} />);
  await waitFor(() => expect(navigation.tree().overlays).toHaveLength(left));
  expect(getStore().getState().data.profile.showInitialSplashscreen).toBe(!isOver);
  navigation.reset();
});

test('a failed theme set-up can be retried once and then skipped', async () => {
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', { status: 503 });
  // Marks set-up as in progress, which makes the first unmount keep the error for the second
  // splash.
  getStore().dispatch(ThemeActions.setupRequest());
  const splash = <Screen componentId="root" navigationType="root" showThemeSetup />;
  const first = render(splash);
  await screen.findByText('Loading');
  await act(() => ThemeSetupManager.setup(images));
  await screen.findByText('Sorry there was an Error');
  first.unmount();

  const second = render(splash);
  fireEvent.press(await screen.findByTestId(TestIDs.RETRY_BUTTON));
  await screen.findByText('TS-001');
  // Continuing ends the set-up in the store, so the unmount below clears the stored error.
  fireEvent.press(screen.getByTestId(TestIDs.CONTINUE_BUTTON));
  expect(getStore().getState().theme.setupInProgress).toBe(false);
  second.unmount();
  expect(ThemeSetupManager.errorState).toEqual({ error: false, errorCount: 0 });
});
