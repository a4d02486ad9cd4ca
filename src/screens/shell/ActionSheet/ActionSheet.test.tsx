/*
 * Tests how the action sheet closes: on request, when a new root is set, and by a tap beside it.
 * The sheet is shown as an overlay in the scripted navigation and rendered separately under the
 * same id, so an empty overlay list means that the sheet has dismissed itself.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Screens } from '@/config/screens';
import { NavigationState, NavigationStateListeners } from '@/navigation';
import { back } from '@/platform/back/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { setupServices } from '@/testing/setupServices';
import { sleep } from '@/utils/sleep';
import { ActionSheet } from '.';
import type { Close } from './useSheetMotion';

const Screen = withProviders(ActionSheet, Provider, getStore());

/**
 * Content stores the close function it receives here, so that a test can call it from outside the
 * sheet.
 */
let close: Close;
function Content({ onPressClose }: { onPressClose: Close }) {
  close = onPressClose;
  return <Text>Seasons</Text>;
}

const overlays = () => navigation.tree().overlays;

/**
 * Has to run first in each test, since it sets up the services and registers the screens before
 * the overlay is shown.
 */
async function openSheet() {
  await setupServices();
  registerScreens(Provider, getStore());
  await navigation.showOverlay({ component: { id: 'sheet', name: Screens.ACTION_SHEET } });
  render(<Screen componentId="sheet" EmbeddedComponent={Content} />);
}

test('the sheet closes only once and calls back after it is dismissed', async () => {
  await openSheet();
  const fireLayout = (height: number) =>
    fireEvent(screen.getByText('Seasons'), 'layout', { nativeEvent: { layout: { height } } });
  // The first callback checks when it is called that the overlay is already gone.
  const [first, second] = [jest.fn(() => expect(overlays()).toEqual([])), jest.fn()];

  fireLayout(300);
  act(() => close(first));
  // Dismissing the keyboard triggers another layout.
  fireLayout(260);
  act(() => close(second));
  // The back press must still be handled by the sheet while it is closing.
  expect(back.press()).toBe(true);

  await waitFor(() => expect(first).toHaveBeenCalledTimes(1));
  expect(second).not.toHaveBeenCalled();
});

test('the sheet closes when a new root replaces the screen below it', async () => {
  await openSheet();
  act(() => NavigationState.triggerEventListeners(NavigationStateListeners.STACK_READY));
  await waitFor(() => expect(overlays()).toEqual([]));
});

test('a tap beside the sheet closes it, but not the second tap of the double tap that opened it', async () => {
  await openSheet();
  const touch = { touchHistory: { touchBank: [], numberActiveTouches: 0 } };
  const tapBeside = () =>
    act(() => {
      const background = screen.getByTestId('ACTION_SHEET_CONTAINER');
      fireEvent(background, 'responderGrant', touch);
      fireEvent(background, 'responderRelease', touch);
    });
  fireEvent(screen.getByText('Seasons'), 'layout', { nativeEvent: { layout: { height: 300 } } });
  tapBeside();
  // The wait is in real time: it gives a closing started by the first tap the chance to show up,
  // and lets the next tap count as a separate one.
  await act(() => sleep(500));
  expect(overlays()).toHaveLength(1);
  tapBeside();
  await waitFor(() => expect(overlays()).toEqual([]));
});
