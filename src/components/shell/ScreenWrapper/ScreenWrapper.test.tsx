/*
 * Renders wrapped screens against the app's store and a scripted navigation, to check when the
 * offline banner shows and how the side menu opens. The set-up has to finish before the screens
 * are registered, and registration comes before the test that builds the root layout.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { AppScreenState, Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { buildRootLayout, NavigationState } from '@/navigation';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { update as updateConnection } from '@/store/connectionState/slice';
import { setupApp } from '@/testing/setupApp';
import { type ScreenWrapperProps, withScreenWrapper } from '.';

const Page = (_: { componentId: string } & Partial<ScreenWrapperProps>) => <Text>Page</Text>;

beforeAll(async () => {
  await setupApp();
  registerScreens(Provider, getStore());
  // Fake timers freeze the animations, which these tests do not depend on.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
});

// Each row holds a name, the props, the wrapper's options and whether the banner is expected. The
// tab shows it despite `showOfflineBar: false`, because `isBottomTab || showOfflineBar` is still
// true. In the last row the options are spread after the props, so their `false` wins.
test.each([
  ['a tab', { isBottomTab: true, showOfflineBar: false }, undefined, true],
  ['a page', {}, undefined, true],
  ['a page that opts out', { showOfflineBar: false }, undefined, false],
  ['a page whose options override its props', {}, () => ({ showOfflineBar: false }), false],
])('the offline banner on %s', async (_, props, options, isShown) => {
  // Puts the store in the state that brings up the banner, so that in the rows expecting none it
  // is the props or options that hold it back.
  getStore().dispatch(updateConnection(true));
  const Screen = withProviders(withScreenWrapper(Page, options), Provider, getStore());
  render(<Screen componentId="page" {...props} />);
  // The empty async `act` lets pending promises and effects settle before the query.
  await act(async () => {});
  expect(screen.queryAllByTestId(TestIDs.CONNECTION_ERROR_TEXT)).toHaveLength(isShown ? 1 : 0);
});

test('the menu opens from its button and navigates from the last visible tab', async () => {
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  // Index 1 picks the second tab's stack, the same tab that `pressTab(1)` selects below.
  const id = String(navigation.tree().root?.stacks[1]?.children[0]?.id);
  const Screen = withProviders(withScreenWrapper(Page), Provider, getStore());
  render(<Screen componentId={id} isBottomTab />);

  // Pressing the tab makes the screen appear, and its `didAppear` handler records the id because
  // `isBottomTab` is set.
  await act(async () => navigation.pressTab(1));
  expect(NavigationState.menuComponentId).toBe(id);
  await act(async () => navigation.pressButton(id, 'sideMenuButton'));
  expect(navigation.tree().root?.menu).toMatchObject({
    side: 'left',
    node: { name: Screens.MENU },
    isOpen: true,
  });
});
