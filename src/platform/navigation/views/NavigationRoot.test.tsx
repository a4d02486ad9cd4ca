/*
 * Runs the real navigation views against scripted back, orientation and status bar modules. No
 * native stack runs here, so the tests fire its events by hand through `native`, and a command
 * stays pending until they do. Each test starts from a settled root with the screen `home` in a
 * tab beside a side menu, then checks the rendered text, the props of the native layers or the
 * scripted modules.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Platform, Text } from 'react-native';
import { FullWindowOverlay, ScreenStack, ScreenStackItem } from 'react-native-screens';
import { back } from '@/platform/back/index.scripted';
import { orientation } from '@/platform/orientation/index.scripted';
import { statusBar } from '@/platform/statusBar/index.scripted';
import { navigation } from '../index.scripted';
import type { Options, Props } from '../types';
import { NavigationRoot } from './NavigationRoot';

const Page = ({ componentId }: Props) => <Text>{`Page ${componentId}`}</Text>;
/**
 * The id appears in the rendered text, so `page('film')` can be found as "Page film".
 */
const page = (id: string, options?: Options) => ({ component: { name: 'page', id, options } });

/** Simulates the events of the native stacks. */
const native = {
  layers: () => screen.UNSAFE_getAllByType(ScreenStackItem),
  // Each stack keeps one settled key and the calls are batched, so the last layer to report wins.
  // That is the stack's top layer, the one its pending command waits for.
  finishTransitions: () =>
    act(async () => {
      for (const layer of native.layers()) layer.props.onAppear();
    }),
  /** Dismissing a transparent modal emits only this event. */
  finishTransitionsWithoutAppear: () =>
    act(async () => {
      for (const stack of screen.UNSAFE_getAllByType(ScreenStack)) {
        stack.props.onFinishTransitioning();
      }
    }),
  // Layer keys start with the component's id and a `#`, which keeps `film` from matching an id
  // such as `film2`. If no layer matches, nothing is dismissed.
  swipeAway: (id: string) => {
    const layer = native.layers().find(({ props }) => props.screenId.startsWith(`${id}#`));
    return act(async () => layer?.props.onDismissed());
  },
};

/** Starts a command and returns a mock that is called when it resolves. */
async function startCommand(command: () => Promise<void>) {
  // The command's promise is deliberately not awaited inside `act`: it resolves only after a later
  // native event, so waiting for it here would hang the test.
  const done = jest.fn();
  await act(async () => void command().then(done));
  return done;
}

// This also puts back `Platform.OS` where a test replaced it.
afterEach(() => jest.restoreAllMocks());

beforeEach(async () => {
  navigation.reset();
  navigation.registerComponent('page', Page);
  render(<NavigationRoot />);
  await startCommand(() =>
    navigation.setRoot({
      sideMenu: {
        side: 'left',
        menu: page('menu'),
        center: { bottomTabs: { id: 'tabs', children: [{ stack: { children: [page('home')] } }] } },
      },
    }),
  );
  // Settles the first root, so that later events belong to the test's own commands.
  await native.finishTransitions();
});

test('commands resolve when the native transition ends', async () => {
  screen.getByText('Page home');
  const pushed = await startCommand(() => navigation.push('home', page('film')));
  screen.getByText('Page film');
  expect(pushed).not.toHaveBeenCalled();
  await native.finishTransitions();
  expect(pushed).toHaveBeenCalled();

  await startCommand(() => navigation.showModal(page('modal')));
  screen.getByText('Page modal');
  await startCommand(() => navigation.showOverlay(page('sheet')));
  screen.getByText('Page sheet');
  // The sheet blocks touches by default, so everything below it sits in an inert pane, where the
  // text query does not find it.
  expect(screen.queryByText('Page modal')).toBeNull();
});

const events: string[] = [];
function Prepared({ componentId }: Props) {
  useEffect(() => {
    events.push('mounted');
    // The options are merged while the root is still unseen. The test later looks for this title
    // to prove that they survive until the reveal.
    navigation.mergeOptions(String(componentId), { topBar: { title: { text: 'Title' } } });
    return () => void events.push('unmounted');
  }, [componentId]);
  return <Text>Prepared</Text>;
}

test('a prepared root mounts unseen, and is revealed with its state and options', async () => {
  navigation.registerComponent('prepared', Prepared);
  const appearances = navigation.bind('next', { didAppear: () => events.push('appeared') });
  const layout = { stack: { children: [{ component: { name: 'prepared', id: 'next' } }] } };

  await act(async () => navigation.prepareRoot(layout));
  expect(screen.queryByText('Prepared')).toBeNull();
  await startCommand(() => navigation.setRoot({ stack: { children: [page('other')] } }));
  // Setting a different root discards the prepared one, which never appeared. `splice` also
  // empties the list for the second half.
  expect(events.splice(0)).toEqual(['mounted', 'unmounted']);

  await act(async () => navigation.prepareRoot(layout));
  await startCommand(() => navigation.setRoot(layout));
  screen.getByText('Prepared');
  screen.getByText('Title');
  // A single 'mounted' shows that the prepared instance itself was revealed, not a new one.
  expect(events).toEqual(['mounted', 'appeared']);
  appearances.remove();
});

const renders: string[] = [];
const Counted = ({ componentId }: Props) => void renders.push(String(componentId));

test('new options re-render neither the screen nor the components of its top bar', async () => {
  navigation.registerComponent('counted', Counted);
  const rightButtons = [{ id: 'search', component: { name: 'counted' } }];
  const component = { name: 'counted', id: 'film', options: { topBar: { rightButtons } } };
  await startCommand(() => navigation.push('home', { component }));
  // Drops the renders caused by the push, so that only later ones count.
  renders.length = 0;

  const topBar = { title: { text: 'New title' } };
  await act(async () => navigation.mergeOptions('film', { topBar }));
  screen.getByText('New title');
  expect(renders).toEqual([]);
  await act(async () => navigation.updateProps('film', { year: 1994 }));
  // New props do reach the screen, which also proves that the empty list above was not due to a
  // broken counter.
  expect(renders).toEqual(['film']);
});

test('a screen that replaces another one fades in, unlike a pushed one', async () => {
  await startCommand(() => navigation.setStackRoot('home', page('login')));
  await startCommand(() => navigation.push('login', page('reset')));
  const animations = native.layers().map(({ props }) => props.stackAnimation);
  // The last two layers are `login`, which replaced `home`, and `reset`, which was pushed onto it.
  // `login` keeps its fade after the push.
  expect(animations.slice(-2)).toEqual(['fade', 'default']);
});

test('a swiped-away screen is removed, and a screen pushed meanwhile stays', async () => {
  await startCommand(() => navigation.push('home', page('film')));
  await startCommand(() => navigation.push('film', page('next')));
  await native.swipeAway('film');
  // `film` lay below `next` when it was reported, so the removal must go by key and not simply pop
  // the top screen.
  expect(navigation.top()?.id).toBe('next');
  await native.swipeAway('next');
  expect(navigation.top()?.id).toBe('home');
  // The native stack also reports screens that the app removed itself.
  await native.swipeAway('home');
  expect(navigation.top()?.id).toBe('home');
});

test('dismissing a transparent modal resolves without an appear event', async () => {
  const options: Options = { modal: { presentation: 'overCurrentContext' } };
  await startCommand(() => navigation.showModal(page('consent', options)));
  await native.finishTransitions();
  const dismissed = await startCommand(() => navigation.dismissModal('consent'));
  expect(dismissed).not.toHaveBeenCalled();
  // The layer below was visible all along and does not appear anew, so only the end of the
  // transition can settle it.
  await native.finishTransitionsWithoutAppear();
  expect(dismissed).toHaveBeenCalled();
});

test('on iOS a covered modal keeps its native layer until the modal above closes', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  await startCommand(() => navigation.showModal(page('film')));
  await startCommand(() => navigation.showModal(page('article')));
  // Each modal accounts for two layers: its own, and that of the screen in its nested stack.
  const count = native.layers().length;

  await startCommand(() => navigation.dismissModal('film'));
  expect(screen.queryByText('Page film')).toBeNull();
  screen.getByText('Page article');
  // The modal's screen is unmounted, but its native layer remains.
  expect(native.layers()).toHaveLength(count - 1);

  await startCommand(() => navigation.dismissModal('article'));
  // Closing `article` removes its two layers and the empty one kept for `film`. With the screen of
  // `film` already gone, that makes 2 + 1 + 1 = 4.
  expect(native.layers()).toHaveLength(count - 4);
});

test('on iOS a sheet is modal for screen readers, and a toast is not', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const options: Options = { overlay: { interceptTouchOutside: false } };
  await startCommand(() => navigation.showOverlay(page('toast', options)));
  await startCommand(() => navigation.showOverlay(page('sheet')));
  const windows = screen.UNSAFE_getAllByType(FullWindowOverlay);
  expect(windows.map(({ props }) => props.unstable_accessibilityContainerViewIsModal)).toEqual([
    false,
    true,
  ]);
});

const passThrough: Options = { overlay: { interceptTouchOutside: false } };
/**
 * `fullScreen` and `inline` differ in both settings, so the pair from `getWindow` tells whose
 * options apply.
 */
const fullScreen: Options = { layout: { orientation: 'landscape' }, statusBar: { visible: false } };
const inline: Options = { layout: { orientation: 'portrait' }, statusBar: { visible: true } };
const merge = (id: string, options: Options) =>
  act(async () => navigation.mergeOptions(id, options));
const getWindow = () => [orientation.getAppliedLock(), statusBar.isVisible];

describe('orientation and status bar options', () => {
  // Starts each test from portrait, whatever lock the previous one left behind.
  beforeEach(async () => {
    orientation.lock('portrait');
    await act(async () => navigation.setDefaultOptions({ layout: { orientation: 'portrait' } }));
  });

  test('those of an overlay apply while it is open and not covered by a modal', async () => {
    await startCommand(() => navigation.showOverlay(page('player', fullScreen)));
    await startCommand(() => navigation.showOverlay(page('sheet')));
    // The sheet on top sets neither option, so those of the player below it still apply.
    expect(getWindow()).toEqual(['landscape', false]);
    await startCommand(() => navigation.showModal(page('signIn')));
    expect(getWindow()).toEqual(['portrait', true]);
    await startCommand(() => navigation.dismissModal('signIn'));
    expect(getWindow()).toEqual(['landscape', false]);
    await startCommand(() => navigation.dismissOverlay('player'));
    // The sheet is still open here, but with the player gone the defaults return.
    expect(getWindow()).toEqual(['portrait', true]);
  });

  test('an idle pass-through overlay leaves them to the screen, a blocking one does not', async () => {
    await startCommand(() => navigation.showOverlay(page('player', passThrough)));
    await merge('player', inline);
    await merge('home', fullScreen);
    // The player asks for portrait and a visible bar, yet the screen's options win.
    expect(getWindow()).toEqual(['landscape', false]);
    await startCommand(() => navigation.showOverlay(page('dialog', inline)));
    // The dialog has the same options as the player but blocks touches, so it overrides the
    // screen.
    expect(getWindow()).toEqual(['portrait', true]);
  });

  test('a lock to one side survives navigation and a landscape option', async () => {
    orientation.lock('landscapeRight');
    await startCommand(() => navigation.push('home', page('film')));
    await startCommand(() => navigation.showOverlay(page('tooltip', fullScreen)));
    // The tooltip asks for landscape in general, which must not loosen the lock to the right side.
    expect(orientation.getAppliedLock()).toBe('landscapeRight');
    await startCommand(() => navigation.dismissOverlay('tooltip'));
    expect(orientation.getAppliedLock()).toBe('landscapeRight');
    // Orientation goes through the orientation module alone. A `screenOrientation` on a layer
    // would make the native stack set it too.
    expect(native.layers().filter(({ props }) => props.screenOrientation)).toEqual([]);
  });
});

test.each(['android', 'ios'] as const)(
  'on %s a modal covers earlier overlays and gets the back press before them',
  async os => {
    jest.replaceProperty(Platform, 'OS', os);
    await startCommand(() => navigation.showOverlay(page('player')));
    const onPlayerBack = jest.fn(() => true);
    // Added before the modal opens, as a handler of the player's own would be. The modal's handler
    // comes later and gets the press first.
    const unsubscribe = back.onBack(onPlayerBack);
    await startCommand(() => navigation.showModal(page('signIn')));
    await startCommand(() => navigation.showOverlay(page('toast', passThrough)));
    expect(screen.queryByText('Page player')).toBeNull();
    screen.getByText('Page signIn');
    screen.getByText('Page toast');

    await act(async () => void back.press());
    expect(onPlayerBack).not.toHaveBeenCalled();
    // The press closed the modal, so the player is uncovered again.
    screen.getByText('Page player');
    // Keeps this handler out of the run for the next platform.
    unsubscribe();
  },
);
