import { reportAppearances } from './appearances';
import { launch, navigation as port, pressButton, pressTab } from './port';
import { getTree, subscribeToTree, updateTree } from './store';
import { emptyTree, getActiveStack, getTopScreen } from './tree';
import type { NavigationPort } from './types';

// Nothing is rendered in tests, so every component counts as mounted as soon as it is shown.
subscribeToTree(tree => reportAppearances(tree, () => true));

export const navigation = {
  ...port,
  launch,
  pressButton,
  pressTab,
  /** The whole navigation state. */
  tree: getTree,
  /** The screen that the user sees. */
  top() {
    const stack = getActiveStack(getTree());
    return stack && getTopScreen(stack);
  },
  reset: () => updateTree(() => emptyTree),
} satisfies NavigationPort & Record<string, unknown>;

export const startNavigation = launch;
