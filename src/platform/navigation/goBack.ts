import { showMenu, showTab } from './commands';
import { optionsOf } from './effective';
import { navigation } from './port';
import { change, getTree } from './store';
import { frontStack, topOf } from './tree';

/** The layer's own answer to the back button, when no handler wants the press. */
export function goBack(): boolean {
  const tree = getTree();
  const { root, modals, overlays } = tree;
  const stack = frontStack(tree);
  const top = stack && topOf(stack);
  // What takes all touches takes the press too: nothing may change out of sight.
  const isCovered = overlays.some(
    overlay => optionsOf(tree, overlay).overlay?.interceptTouchOutside !== false,
  );
  if (isCovered) return true;
  if (!root || !top) return false;
  if (modals.length === 0 && root.openMenu) change(now => showMenu(now, undefined));
  else if (stack.children.length > 1) void navigation.pop(top.id);
  else if (modals.length > 0) void navigation.dismissModal(top.id);
  else if (root.selected > 0) change(now => showTab(now, 0));
  else return false;
  return true;
}
