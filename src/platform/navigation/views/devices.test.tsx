/*
 * Runs the navigation views against react-native-screens with the scripted back, orientation and
 * status bar ports. No native side answers in these tests, so `system` calls the handlers that the
 * platform would call when a transition ends or a page is swiped away. Commands go through
 * `begin`, which returns a mock that is called once the command's promise resolves. Most checks
 * therefore run in pairs: the state right after a command, and the state after the system has
 * answered.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { FullWindowOverlay, ScreenStack, ScreenStackItem } from 'react-native-screens';
import { back } from '@/platform/back/index.scripted';
import { orientation } from '@/platform/orientation/index.scripted';
import { statusBar } from '@/platform/statusBar/index.scripted';
import { navigation } from '../index.scripted';
import type { Options, Props } from '../types';
import { NavigationRoot } from './NavigationRoot';

/**
 * Puts the id on screen, so that a test can tell by text which page is shown.
 */
const Page = ({ componentId }: Props) => <Text>{`Page ${componentId}`}</Text>;
/**
 * All pages use the one registered component and differ only in id and options.
 */
const page = (id: string, options?: Options) => ({ component: { name: 'page', id, options } });

/** The system's stacks, as far as they speak to ours. */
const system = {
  layers: () => screen.UNSAFE_getAllByType(ScreenStackItem),
  endsTransitions: () =>
    act(async () => {
      // Tells each layer that it has appeared, not just the top one, so a test need not know which
      // layer a command waits for.
      for (const layer of system.layers()) layer.props.onAppear();
    }),
  /** As when a modal goes that has left the page beneath it in sight. */
  endsTransitionsUnseen: () =>
    act(async () => {
      // Reports only that the stacks are done; no layer gets `onAppear`.
      for (const stack of screen.UNSAFE_getAllByType(ScreenStack)) {
        stack.props.onFinishTransitioning();
      }
    }),
  swipesAway: (id: string) => {
    // The `#` ends the id in the prefix, so `film` does not match a layer of `film2`.
    const layer = system.layers().find(({ props }) => props.screenId.startsWith(`${id}#`));
    // If no layer has this id, nothing is called and the test goes on.
    return act(async () => layer?.props.onDismissed());
  },
};

/** Gives a command, and answers what tells whether it is done. */
async function begin(command: () => Promise<void>) {
  const done = jest.fn();
  // The promise is deliberately not awaited: a command may finish only after `endsTransitions`,
  // and waiting here would block the test before it gets there.
  await act(async () => void command().then(done));
  return done;
}

// Also puts back `Platform.OS`, which some tests replace.
afterEach(() => jest.restoreAllMocks());

beforeEach(async () => {
  // The scripted navigation is shared by the tests, so the tree of the previous one has to go
  // first.
  navigation.reset();
  navigation.registerComponent(
    'page',
    () => Page,
    () => Page,
  );
  render(<NavigationRoot />);
  // The starting point is a menu and one tab whose stack holds only `home`.
  await begin(() =>
    navigation.setRoot({
      sideMenu: {
        left: page('menu'),
        center: { bottomTabs: { id: 'tabs', children: [{ stack: { children: [page('home')] } }] } },
      },
    }),
  );
  // Ends the transitions of the first root, so that a test's own command is the only one waiting.
  await system.endsTransitions();
});

test('the system draws the stacks and ends the commands', async () => {
  screen.getByText('Page home');
  const pushed = await begin(() => navigation.push('home', page('film')));
  screen.getByText('Page film');
  // The page is already rendered, but the command is not done until the system reports the end of
  // the transition.
  expect(pushed).not.toHaveBeenCalled();
  await system.endsTransitions();
  expect(pushed).toHaveBeenCalled();

  await begin(() => navigation.showModal(page('modal')));
  screen.getByText('Page modal');
  await begin(() => navigation.showOverlay(page('sheet')));
  screen.getByText('Page sheet');
  expect(screen.queryByText('Page modal')).toBeNull();
});

test('a page that is swiped away is gone, and what was opened meanwhile stays', async () => {
  await begin(() => navigation.push('home', page('film')));
  await begin(() => navigation.push('film', page('next')));
  // `film` lies beneath `next` by now, so only `film` may go and the top must stay.
  await system.swipesAway('film');
  expect(navigation.top()?.id).toBe('next');
  // With `film` gone already, removing `next` leads straight to `home`.
  await system.swipesAway('next');
  expect(navigation.top()?.id).toBe('home');
  // The system tells of pages that the app has taken away, too.
  await system.swipesAway('home');
  expect(navigation.top()?.id).toBe('home');
});

test('a page that was in sight behind a modal is at rest when the modal is gone', async () => {
  // This presentation keeps the page beneath visible, so that page does not appear anew when the
  // modal goes.
  const options: Options = { modal: { presentation: 'overCurrentContext' } };
  await begin(() => navigation.showModal(page('consent', options)));
  await system.endsTransitions();
  const dismissed = await begin(() => navigation.dismissModal('consent'));
  // Shows that the command really waits; otherwise the last check would pass without the stack's
  // event.
  expect(dismissed).not.toHaveBeenCalled();
  await system.endsTransitionsUnseen();
  expect(dismissed).toHaveBeenCalled();
});

test('on iOS a modal that is dismissed beneath another leaves the system with it', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  await begin(() => navigation.showModal(page('film')));
  await begin(() => navigation.showModal(page('article')));
  // Counted with both modals open; the expectations below are relative to it.
  const count = system.layers().length;

  // `film` lies beneath `article`, so its content goes while the layer that holds its place stays.
  await begin(() => navigation.dismissModal('film'));
  expect(screen.queryByText('Page film')).toBeNull();
  screen.getByText('Page article');
  // Its page has gone; its place has not.
  expect(system.layers()).toHaveLength(count - 1);

  await begin(() => navigation.dismissModal('article'));
  // The two modals account for four layers, a place and a page each. The first dismissal removed
  // one, the page of `film`; this one removes the remaining three.
  expect(system.layers()).toHaveLength(count - 4);
});

test('on iOS readers are kept from the screen by a sheet, not by a toast', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // Without this option an overlay blocks what lies behind it, as the sheet does.
  const options: Options = { overlay: { interceptTouchOutside: false } };
  await begin(() => navigation.showOverlay(page('toast', options)));
  await begin(() => navigation.showOverlay(page('sheet')));
  const windows = screen.UNSAFE_getAllByType(FullWindowOverlay);
  // The windows come in the order of opening: the toast first, then the sheet.
  expect(windows.map(({ props }) => props.unstable_accessibilityContainerViewIsModal)).toEqual([
    false,
    true,
  ]);
});

const passThrough: Options = { overlay: { interceptTouchOutside: false } };
/**
 * Differs from `inline` in both orientation and status bar, so each expected pair shows whose
 * options were applied.
 */
const fullScreen: Options = { layout: { orientation: 'landscape' }, statusBar: { visible: false } };
const inline: Options = { layout: { orientation: 'portrait' }, statusBar: { visible: true } };
const merge = (id: string, options: Options) =>
  act(async () => navigation.mergeOptions(id, options));
/**
 * Read from the scripted ports, so it shows what reached the device layer and not what the tree
 * asks for.
 */
const getWindow = () => [orientation.getAppliedLock(), statusBar.visible];

describe('orientation and status bar options', () => {
  beforeEach(async () => {
    // Sets a known lock first, because a test may leave another one behind.
    orientation.lock('portrait');
    await act(async () => navigation.setDefaultOptions({ layout: { orientation: 'portrait' } }));
  });

  test('those of an overlay apply while it is open and not covered by a modal', async () => {
    await begin(() => navigation.showOverlay(page('player', fullScreen)));
    // The sheet sets neither option, so those of the player beneath it still apply.
    await begin(() => navigation.showOverlay(page('sheet')));
    expect(getWindow()).toEqual(['landscape', false]);
    await begin(() => navigation.showModal(page('signIn')));
    // The modal has no options of its own, so the default orientation and a visible status bar
    // return.
    expect(getWindow()).toEqual(['portrait', true]);
    await begin(() => navigation.dismissModal('signIn'));
    expect(getWindow()).toEqual(['landscape', false]);
    await begin(() => navigation.dismissOverlay('player'));
    // The sheet is still open here, but it has nothing to contribute.
    expect(getWindow()).toEqual(['portrait', true]);
  });

  test('an idle pass-through overlay leaves them to the screen, a blocking one does not', async () => {
    await begin(() => navigation.showOverlay(page('player', passThrough)));
    // The player now asks for portrait with a status bar, so the landscape result below can only
    // come from `home`.
    await merge('player', inline);
    await merge('home', fullScreen);
    expect(getWindow()).toEqual(['landscape', false]);
    // The dialog blocks touches, so its options win over those of the screen.
    await begin(() => navigation.showOverlay(page('dialog', inline)));
    expect(getWindow()).toEqual(['portrait', true]);
  });

  test('a lock to one side survives navigation and a landscape option', async () => {
    // Narrower than the `landscape` option of the tooltip, which must not widen it to both sides,
    // and opposed to the portrait default.
    orientation.lock('landscapeRight');
    await begin(() => navigation.push('home', page('film')));
    await begin(() => navigation.showOverlay(page('tooltip', fullScreen)));
    expect(orientation.getAppliedLock()).toBe('landscapeRight');
    await begin(() => navigation.dismissOverlay('tooltip'));
    expect(orientation.getAppliedLock()).toBe('landscapeRight');
    // No layer may carry the native orientation prop, since it would compete with the port's lock.
    expect(system.layers().filter(({ props }) => props.screenOrientation)).toEqual([]);
  });
});

test.each(['android', 'ios'] as const)(
  'on %s a modal covers earlier overlays and gets the back press before them',
  async os => {
    jest.replaceProperty(Platform, 'OS', os);
    await begin(() => navigation.showOverlay(page('player')));
    // Returns true, meaning handled, so the player would use up the back press if it were asked
    // first.
    const onPlayerBack = jest.fn(() => true);
    const unsubscribe = back.onBack(onPlayerBack);
    await begin(() => navigation.showModal(page('signIn')));
    // Opened after the modal, the toast stays visible above it; it passes touches through and does
    // not take the back press.
    await begin(() => navigation.showOverlay(page('toast', passThrough)));
    expect(screen.queryByText('Page player')).toBeNull();
    screen.getByText('Page signIn');
    screen.getByText('Page toast');

    await act(async () => void back.press());
    // The press closed the modal instead, which uncovers the player again.
    expect(onPlayerBack).not.toHaveBeenCalled();
    screen.getByText('Page player');
    // The scripted `back` is shared, so a handler left behind would still be subscribed in the
    // next run.
    unsubscribe();
  },
);
