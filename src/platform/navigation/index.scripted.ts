import { reportAppearances } from './appearances';
import { launch, navigation as port, pressButton, pressTab } from './port';
import { change, getTree, onTree } from './store';
import { emptyTree, frontStack, topOf } from './tree';
import type { NavigationPort } from './types';

// The layer as it is, with nobody to draw it: every component is there as soon as it is shown.
onTree(tree => reportAppearances(tree, () => true));

export const navigation = {
  ...port,
  launch,
  pressButton,
  pressTab,
  /** All that is on screen or waits below. */
  tree: getTree,
  /** The screen that the user sees. */
  top() {
    const stack = frontStack(getTree());
    return stack && topOf(stack);
  },
  reset: () => change(() => emptyTree),
} satisfies NavigationPort & Record<string, unknown>;

export const startNavigation = launch;
