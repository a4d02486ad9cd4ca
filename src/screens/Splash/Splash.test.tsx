/*
 * Renders the splash over the app's real store and a scripted navigation, and checks how it comes
 * to an end. The first test covers the two ways of showing it, the second a theme set-up that
 * fails twice. Both use the same store, so each first dispatches the state it depends on.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Screens } from '../../config/screens';
import { TestIDs } from '../../config/testIDs';
import { eventManager } from '../../platform/events';
import { navigation } from '../../platform/navigation/index.scripted';
import { DependencyManager } from '../../services/dependencyManager';
import { selectedLanguage } from '../../services/translations';
import { getStore } from '../../store';
import { ProfileActions } from '../../store/profile/actions';
import { ThemeActions } from '../../store/theme/actions';
import { registerScreens } from '../registerScreens';
import { withProviders } from '../withProviders';
import { Splash } from './Splash';
import { getThemeSetupError, repeatThemeSetup } from './themeSetup';

const Screen = withProviders(Splash, Provider, getStore());

beforeAll(async () => {
  await DependencyManager.setup();
  registerScreens(Provider, getStore());
  selectedLanguage.fill(() => getStore().getState().services.language);
});

// As root the splash leaves both the overlay and the profile flag alone; as an overlay it removes
// itself and clears the flag.
test.each([
  ['root', false, 1],
  ['overlay', true, 0],
])('as %s it ends the first splash: %p', async (navigationType, isOver, left) => {
  // The overlay run sets this flag to false in the shared store, so each run turns it on again.
  getStore().dispatch(ProfileActions.update({ showInitialSplashscreen: true }));
  // Has the same id as the component rendered below, so dismissing that id shows up in the
  // navigation tree.
  await navigation.showOverlay({ component: { id: 'cover', name: Screens.SPLASH } });
  render(<Screen componentId="cover" navigationType={navigationType} delay={0} />);
  await waitFor(() => expect(navigation.tree().overlays).toHaveLength(left), { timeout: 4000 });
  expect(getStore().getState().data.profile.showInitialSplashscreen).toBe(!isOver);
  navigation.reset();
});

test('a theme that cannot be fetched is tried once more, then done without', async () => {
  const fail = (errorCount: number) => {
    // Filled before the event goes out, so that whoever reads the error on the event finds the new
    // count.
    getThemeSetupError.fill(() => ({ error: true, errorCount }));
    act(() => eventManager.emit('failure'));
  };
  let repeats = 0;
  repeatThemeSetup.fill(async () => void repeats++);
  getStore().dispatch(ThemeActions.setupRequest());
  render(<Screen componentId="root" navigationType="root" showThemeSetup />);

  await screen.findByText('Loading');
  fail(1);
  // The asynchronous `act` lets the promise of the retry settle before the calls are counted.
  await act(async () => fireEvent.press(screen.getByTestId(TestIDs.RETRY_BUTTON)));
  expect(repeats).toBe(1);
  // From the second failure on, the error code and a button to continue replace the retry.
  fail(2);
  screen.getByText('TS-001');
  fireEvent.press(screen.getByTestId(TestIDs.CONTINUE_BUTTON));
  expect(getStore().getState().theme.setupInProgress).toBe(false);
});
