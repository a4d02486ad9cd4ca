import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import type { ScreenTarget } from '@/navigation';
import { navigation } from '@/platform/navigation/index.scripted';
import { subscribeToTree } from '@/platform/navigation/store';
import { areas } from '@/screens/areas';
import { screenComponents } from '@/screens/registry';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { waitForRequests } from './requests';

/** Lets requests, and the renders that they cause, finish. */
export const settle = () => act(waitForRequests);

export const type = (testID: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(testID), text);

export async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
}

/**
 * Opens a sign-in screen as a modal, on the current store, and renders the screens that follow from
 * it. Queries find only the top one.
 */
export async function renderAuthScreens({ screen: name, passProps }: ScreenTarget) {
  await areas.auth.load();
  const screens = new Map(
    Object.entries(screenComponents).map(([key, component]) => [
      key,
      withProviders(component, Provider, getStore()),
    ]),
  );
  function Modals() {
    const { modals } = useSyncExternalStore(subscribeToTree, navigation.tree);
    return modals
      .flatMap(stack => stack.children)
      .map(node => {
        const Screen = screens.get(node.name);
        return (
          <View key={node.key} aria-hidden={node !== navigation.top()}>
            {Screen && <Screen {...node.props} componentId={node.id} />}
          </View>
        );
      });
  }

  navigation.reset();
  await navigation.setRoot({ component: { name: 'home' } });
  const component = { name, passProps: { ...passProps, navigationType: 'modal' } };
  await navigation.showModal({ stack: { children: [{ component }] } });
  render(<Modals />);
  await settle();
}
