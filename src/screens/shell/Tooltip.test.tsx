/*
 * Tests the tooltip against the scripted navigation, whose tree shows which overlays are still
 * open. An overlay with the id `tip` is opened before each test, and the screen is rendered
 * separately under the same id, so a dismissal by the component shows up as an empty overlay list.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Screens } from '@/config/screens';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { setupServices } from '@/testing/setupServices';
import { Tooltip } from './Tooltip';

const Screen = withProviders(Tooltip, Provider, getStore());
const Component = <Text>Goal</Text>;
const overlays = () => navigation.tree().overlays;

beforeAll(async () => {
  await setupServices();
  registerScreens(Provider, getStore());
});
// The reset comes first, so that an overlay left by an earlier test is not counted.
beforeEach(async () => {
  navigation.reset();
  await navigation.showOverlay({ component: { id: 'tip', name: Screens.TOOLTIP } });
});

test('the tooltip is centered above its anchor and closes after one press', async () => {
  const onPress = jest.fn();
  const anchor = { x: 100, y: 0, width: 20, height: 20 };
  render(<Screen componentId="tip" Component={Component} {...anchor} onPress={onPress} />);

  const tooltip = screen.getByTestId('tooltip', { includeHiddenElements: true });
  expect(tooltip).toHaveStyle({ opacity: 0 });
  // The width is unknown until this event. The anchor's centre is 100 + 20 / 2 = 110 and half of
  // the tooltip is 40, which gives 70.
  fireEvent(tooltip, 'layout', { nativeEvent: { layout: { width: 80 } } });
  expect(tooltip).toHaveStyle({ opacity: 1, transform: [{ translateX: 70 }] });

  fireEvent.press(screen.getByText('Goal'));
  // This press comes while the closing fade still runs and must not call `onPress` again.
  fireEvent.press(screen.getByText('Goal'));
  await waitFor(() => expect(overlays()).toEqual([]));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a tooltip without an anchor size dismisses itself', async () => {
  render(<Screen componentId="tip" Component={Component} x={0} y={0} />);
  await waitFor(() => expect(overlays()).toEqual([]));
});
