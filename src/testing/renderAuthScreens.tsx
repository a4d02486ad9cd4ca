import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import type { ScreenTarget } from '@/navigation';
import { navigation } from '@/platform/navigation/index.scripted';
import { getComponent } from '@/platform/navigation/registry';
import { subscribeToTree } from '@/platform/navigation/store';
import { areas } from '@/screens/areas';
import { registerScreens } from '@/screens/registerScreens';
import { getStore } from '@/store';
import { compileFirst } from './compileFirst';
import { waitForRequests } from './requests';

compileFirst(() => import('@/screens/auth'));

const setActEnvironment = (isOn: boolean) =>
  void Reflect.set(globalThis, 'IS_REACT_ACT_ENVIRONMENT', isOn);
beforeEach(() => setActEnvironment(true));

/** Lets requests, and the renders that they cause, finish. */
export const settle = () => act(waitForRequests);

export const type = (testID: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(testID), text);

export async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
}

function Modals() {
  const { modals } = useSyncExternalStore(subscribeToTree, navigation.tree);
  return modals
    .flatMap(stack => stack.children)
    .map(node => {
      const Screen = getComponent(node.name);
      return (
        <View key={node.key} aria-hidden={node !== navigation.top()}>
          {Screen && <Screen {...node.props} componentId={node.id} />}
        </View>
      );
    });
}

/**
 * Opens a sign-in screen as a modal, on the current store, and renders the screens that follow from
 * it. Queries find only the top one.
 */
export async function renderAuthScreens({ screen: name, passProps }: ScreenTarget) {
  await areas.auth.load();
  // Animations and requests run in real time here, so not every update can be inside `act`.
  setActEnvironment(false);
  registerScreens(Provider, getStore());
  navigation.reset();
  await navigation.setRoot({ component: { name: 'home' } });
  const component = { name, passProps: { ...passProps, navigationType: 'modal' } };
  await navigation.showModal({ stack: { children: [{ component }] } });
  render(<Modals />);
  await settle();
}
