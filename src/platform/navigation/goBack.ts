import { showMenu, showTab } from './commands';
import { hasBlockingOverlay } from './effective';
import { navigation } from './port';
import { change, getTree } from './store';
import { frontStack, stackOf, topOf } from './tree';

/** Takes a page away: off its stack, or with its modal when it is the first. */
export function leave(id: string): boolean {
  const tree = getTree();
  const stack = stackOf(tree, id);
  if (!stack) return false;
  if (stack.children.length > 1) void navigation.pop(id);
  else if (tree.modals.includes(stack)) void navigation.dismissModal(id);
  else return false;
  return true;
}

/** The layer's own answer to the back button, when no handler wants the press. */
export function goBack(): boolean {
  const tree = getTree();
  const { root, modals } = tree;
  // What takes all touches takes the press too: nothing may change out of sight.
  if (hasBlockingOverlay(tree)) return true;
  if (root?.openMenu && modals.length === 0) {
    change(now => showMenu(now, undefined));
    return true;
  }
  const stack = frontStack(tree);
  const top = stack && topOf(stack);
  if (top && leave(top.id)) return true;
  if (!root || root.selected === 0) return false;
  change(now => showTab(now, 0));
  return true;
}
