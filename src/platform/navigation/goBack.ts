import { showMenu, showTab } from './commands';
import { navigation } from './port';
import { hasBlockingOverlay } from './resolveOptions';
import { getTree, updateTree } from './store';
import { findStack, getActiveStack, getTopScreen } from './tree';

/** Pops a screen, or dismisses its modal if it is the modal's only screen. */
export function closeScreen(id: string): boolean {
  const tree = getTree();
  const stack = findStack(tree, id);
  if (!stack) return false;
  if (stack.children.length > 1) void navigation.pop(id);
  else if (tree.modals.includes(stack)) void navigation.dismissModal(id);
  else return false;
  return true;
}

/** The default back handler. Returns whether it handled the press. */
export function goBack(): boolean {
  const tree = getTree();
  const { root, modals } = tree;
  // A blocking overlay consumes the press, so that the screens below it do not change.
  if (hasBlockingOverlay(tree)) return true;
  if (root?.menu?.isOpen && modals.length === 0) {
    updateTree(current => showMenu(current, false));
    return true;
  }
  const stack = getActiveStack(tree);
  const top = stack && getTopScreen(stack);
  if (top && closeScreen(top.id)) return true;
  if (!root || root.selected === root.defaultTab) return false;
  updateTree(current => showTab(current, root.defaultTab));
  return true;
}
