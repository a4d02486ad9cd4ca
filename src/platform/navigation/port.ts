/*
 * Implements the navigation port on top of the shared tree. Commands and updates replace the tree
 * through `updateTree`, queries read it afresh at each call, and events travel through the signals
 * below. Stack, modal and overlay commands are built by `command`, which waits for the visible
 * layers to settle and then announces completion. `setRoot` waits as well, but announces nothing.
 */
import isEqual from 'fast-deep-equal';
import { createSignal } from '@/utils/signal';
import { appeared, disappeared } from './appearances';
import * as commands from './commands';
import { TAB_BAR_HEIGHT } from './dimensions';
import { mergeOptions } from './mergeOptions';
import { registerComponent } from './registry';
import { getTree, updateTree } from './store';
import { waitUntilSettled } from './transitions';
import { getUncoveredOverlays, type Stack, type Tree } from './tree';
import type { CommandName, NavigationPort, Subscription } from './types';

const launches = createSignal<void>();
const completions = createSignal<{ commandName: CommandName }>();
const tabSelections = createSignal<{ selectedTabIndex: number; unselectedTabIndex: number }>();
const buttonPresses = createSignal<{ componentId: string; buttonId: string }>();

export const launch = () => launches.send();

export const pressButton = (componentId: string, buttonId: string) =>
  buttonPresses.send({ componentId, buttonId });

/**
 * Ignored while there is no root. The old root is read before the update, because its `selected`
 * is the tab being left: pressing tab 2 from tab 0 sends 2 and 0, and pressing it again sends 2
 * and 2.
 */
export function pressTab(selectedTabIndex: number) {
  const { root } = getTree();
  if (!root) return;
  updateTree(tree => commands.showTab(tree, selectedTabIndex));
  tabSelections.send({ selectedTabIndex, unselectedTabIndex: root.selected });
}

const subscription = (...unsubscribes: (() => void)[]): Subscription => ({
  remove() {
    for (const unsubscribe of unsubscribes) unsubscribe();
  },
});

/** Builds a command that emits its completion whether it succeeds or fails. */
const command =
  <Args extends unknown[]>(commandName: CommandName, apply: (tree: Tree, ...args: Args) => Tree) =>
  async (...args: Args) => {
    try {
      // This runs before the first await, so queries see the new tree as soon as the command has
      // been called, while its promise is still pending. If `apply` throws, the tree stays as it
      // was and the promise rejects.
      updateTree(tree => apply(tree, ...args));
      await waitUntilSettled();
    } finally {
      // Completion is always asynchronous, even for a command that fails immediately.
      await Promise.resolve();
      // Sent before the promise settles, so listeners hear of the completion before the caller's
      // await continues.
      completions.send({ commandName });
    }
  };

const updateComponent = (update: (tree: Tree) => Tree) =>
  updateTree(tree => commands.inBothRoots(tree, update));

export const navigation: NavigationPort = {
  registerComponent,
  constants: async () => ({ bottomTabsHeight: TAB_BAR_HEIGHT }),
  setDefaultOptions(options) {
    // The new defaults replace the old ones entirely: a field missing from this call is no longer
    // set. If they are deeply equal to the old ones, returning the same tree keeps subscribers
    // quiet and the cached options valid.
    const defaults = mergeOptions(options);
    // New defaults re-render every screen's bars.
    updateTree(tree => (isEqual(tree.defaults, defaults) ? tree : { ...tree, defaults }));
  },
  async setRoot(layout) {
    updateTree(tree => commands.setRoot(tree, layout));
    await waitUntilSettled();
  },
  prepareRoot: layout => updateTree(tree => commands.prepareRoot(tree, layout)),
  mergeOptions: (id, options) => updateComponent(tree => commands.mergeInto(tree, id, options)),
  updateProps: (id, props) => updateComponent(tree => commands.updateProps(tree, id, props)),
  // Uncovered overlays count alongside the top screen, so a screen and an overlay open above it
  // are both on top. Overlays opened before the top modal do not count.
  isOnTop: id =>
    [navigation.getScreens().at(-1), ...getUncoveredOverlays(getTree())].some(it => it?.id === id),
  isModalOpen: () => getTree().modals.length > 0,
  isAtStart() {
    const { modals, root } = getTree();
    // A lone screen that replaced its stack's earlier ones does not count as a first screen.
    const isFirstScreen = ({ children }: Stack) =>
      children.length === 1 && !children[0]?.isReplacement;
    if (!root || root.menu?.isOpen || modals.length > 0) return false;
    // Unselected tabs are checked too: two screens in tab 0 make this false even while tab 1 is
    // showing.
    return root.stacks.every(isFirstScreen);
  },
  getSelectedTab() {
    const { root } = getTree();
    // A root without tabs also has `selected` 0, so `tabsId` is what tells it apart from a first
    // tab.
    return root?.tabsId ? root.selected : undefined;
  },
  getScreens() {
    const { modals, root } = getTree();
    // `isOnTop` relies on this order, taking the last entry as the screen on top.
    return [...(root?.stacks[root.selected]?.children ?? []), ...modals.flatMap(it => it.children)];
  },
  getTabRootIds() {
    const { root } = getTree();
    return root?.tabsId ? root.stacks.flatMap(({ children }) => children[0]?.id ?? []) : [];
  },

  push: command('push', commands.push),
  pop: command('pop', commands.pop),
  popTo: command('popTo', commands.popTo),
  popToRoot: command('popToRoot', commands.popToRoot),
  setStackRoot: command('setStackRoot', commands.setStackRoot),
  showModal: command('showModal', commands.showModal),
  dismissModal: command('dismissModal', commands.dismissModal),
  dismissAllModals: command('dismissAllModals', commands.dismissAllModals),
  showOverlay: command('showOverlay', commands.showOverlay),
  dismissOverlay: command('dismissOverlay', commands.dismissOverlay),
  getOverlays: () => getTree().overlays,

  onAppLaunched: listener => subscription(launches.listen(listener)),
  onCommandCompleted: listener => subscription(completions.listen(listener)),
  onComponentDidAppear: listener => subscription(appeared.listen(listener)),
  onBottomTabSelected: listener => subscription(tabSelections.listen(listener)),
  // The callbacks are read once, here, so replacing them on the listener object later has no
  // effect. One `remove` ends all three subscriptions.
  bind: (componentId, { didAppear, didDisappear, buttonPressed }) =>
    subscription(
      appeared.listen(event => event.componentId === componentId && didAppear?.()),
      disappeared.listen(event => event.componentId === componentId && didDisappear?.()),
      buttonPresses.listen(event => event.componentId === componentId && buttonPressed?.(event)),
    ),
};
