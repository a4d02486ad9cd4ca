import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenStackItem } from 'react-native-screens';
import { navigation } from '../index.scripted';
import type { Props } from '../types';
import { NavigationRoot } from './NavigationRoot';

const Page = ({ componentId }: Props) => <Text>{`Page ${componentId}`}</Text>;
const page = (id: string) => ({ component: { name: 'page', id } });

/** The system's stack, as far as it speaks to ours. */
const system = {
  layers: () => screen.UNSAFE_getAllByType(ScreenStackItem),
  endsTransitions: () =>
    act(async () => {
      for (const layer of system.layers()) layer.props.onAppear();
    }),
  swipesTopAway: () => act(async () => system.layers().at(-1)?.props.onDismissed()),
};

test('on devices the system draws the stacks, ends the commands, and can take a page away', async () => {
  navigation.registerComponent(
    'page',
    () => Page,
    () => Page,
  );
  render(<NavigationRoot />);
  await act(async () => {
    void navigation.setRoot({
      sideMenu: {
        left: page('menu'),
        center: { bottomTabs: { id: 'tabs', children: [{ stack: { children: [page('home')] } }] } },
      },
    });
  });
  screen.getByText('Page home');

  const done = jest.fn();
  await act(async () => {
    void navigation.push('home', page('film')).then(done);
  });
  screen.getByText('Page film');
  expect(done).not.toHaveBeenCalled();
  await system.endsTransitions();
  expect(done).toHaveBeenCalled();

  await system.swipesTopAway();
  expect(screen.queryByText('Page film')).toBeNull();
  await act(async () => {
    void navigation.showModal(page('modal'));
  });
  screen.getByText('Page modal');
  await act(async () => {
    void navigation.showOverlay(page('sheet'));
  });
  screen.getByText('Page sheet');
  expect(screen.queryByText('Page modal')).toBeNull();
});
