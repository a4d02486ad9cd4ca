/*
 * Computes the next navigation tree from the current one and a command. Commands that address a
 * screen find its stack by the component id and put a changed copy in its place. New screens,
 * modals and overlays are validated against the tree before they are added. Some commands with
 * nothing to change, such as opening an open menu, return the same tree object.
 */
import isEqual from 'fast-deep-equal';
import { mergeOptions } from './mergeOptions';
import { getComponent } from './registry';
import {
  buildRoot,
  buildStack,
  type ComponentNode,
  createNode,
  findStack,
  getActiveStack,
  getAllNodes,
  replaceStack,
  type Stack,
  selectTab,
  type Tree,
  updateNode,
} from './tree';
import type { ComponentLayout, Options, Props, RootLayout, StackLayout } from './types';

// Each command is a pure tree transition. An impossible one throws and leaves the tree unchanged.

function requireStack(tree: Tree, id: string): Stack {
  const stack = findStack(tree, id);
  if (!stack) throw new Error(`No stack contains "${id}"`);
  return stack;
}

/** Throws for an unregistered component or a duplicate id. */
function validateNode(tree: Tree, node: ComponentNode) {
  if (!getComponent(node.name)) throw new Error(`No component is registered as "${node.name}"`);
  if (getAllNodes(tree).some(({ id }) => id === node.id)) {
    throw new Error(`A component with the id "${node.id}" already exists`);
  }
  return node;
}

const createValidNode = (tree: Tree, layout: ComponentLayout) =>
  validateNode(tree, createNode(layout));

/**
 * The prepared root is used only for the very same layout object; an equal copy is built anew.
 * Either way the preparation is dropped and the modals close, while overlays stay.
 */
export const setRoot = ({ prepared, ...tree }: Tree, layout: RootLayout): Tree => ({
  ...tree,
  root: prepared?.layout === layout ? prepared.root : buildRoot(layout),
  modals: [],
});

/**
 * Without a layout this discards an earlier preparation. Without a current root there is no key to
 * share, so nothing is prepared.
 */
export function prepareRoot({ prepared, ...tree }: Tree, layout: RootLayout | undefined): Tree {
  if (!layout || !tree.root) return tree;
  // Both roots share one layer, so that revealing the prepared one does not remount it.
  return { ...tree, prepared: { layout, root: { ...buildRoot(layout), key: tree.root.key } } };
}

/** Applies an update of a component to the prepared root too, whose components are mounted. */
export function inBothRoots(tree: Tree, update: (tree: Tree) => Tree): Tree {
  const { prepared } = tree;
  if (!prepared) return update(tree);
  // Only the root of this first run is kept; modals and overlays come from the second run. The
  // update runs twice, so it must have no side effects.
  const { root = prepared.root } = update({ ...tree, root: prepared.root });
  return { ...update(tree), prepared: { ...prepared, root } };
}

export function push(tree: Tree, fromId: string, layout: ComponentLayout): Tree {
  // Overlays, bar buttons and the side menu belong to no stack, so they push onto the active one.
  const stack = findStack(tree, fromId) ?? getActiveStack(tree);
  if (!stack) throw new Error('There is no stack to push onto');
  return replaceStack(tree, stack, {
    children: [...stack.children, createValidNode(tree, layout)],
  });
}

const truncateStack = (tree: Tree, stack: Stack, count: number): Tree =>
  replaceStack(tree, stack, { children: stack.children.slice(0, count) });

const indexInStack = (stack: Stack, id: string) =>
  stack.children.findIndex(child => child.id === id);

export function pop(tree: Tree, id: string): Tree {
  const stack = requireStack(tree, id);
  const last = stack.children.length - 1;
  if (last < 1) throw new Error(`"${id}" is the only screen of its stack`);
  // Removes the screen and all those above it, but for the bottom screen, whose index 0 is falsy,
  // only the top one. With a, b and c, popping b leaves a, and popping either c or a leaves a and
  // b.
  return truncateStack(tree, stack, indexInStack(stack, id) || last);
}

export function popTo(tree: Tree, id: string): Tree {
  const stack = requireStack(tree, id);
  // Closes the modals above the stack. For a stack of the root, `indexOf` gives -1, so the slice
  // is empty and every modal closes. For the second of three modals, the first two stay.
  const modals = tree.modals.slice(0, tree.modals.indexOf(stack) + 1);
  return truncateStack({ ...tree, modals }, stack, indexInStack(stack, id) + 1);
}

/**
 * Unlike `popTo`, this leaves the modals above the stack open.
 */
export const popToRoot = (tree: Tree, id: string): Tree =>
  truncateStack(tree, requireStack(tree, id), 1);

export function setStackRoot(
  tree: Tree,
  id: string,
  layout: ComponentLayout | ComponentLayout[],
): Tree {
  const stack = requireStack(tree, id);
  // The new screens are checked against a tree without the old ones, so they may reuse the ids
  // that they replace.
  const others = replaceStack(tree, stack, { children: [] });
  const children = [layout]
    .flat()
    .map(child => ({ ...createValidNode(others, child), isReplacement: true }));
  // Starts from `tree`, to which `stack` belongs; `others` serves only for the check.
  return replaceStack(tree, stack, { children });
}

export function showModal(tree: Tree, layout: ComponentLayout | StackLayout): Tree {
  // Records the overlays that exist now, by key. One that is shown later is not in the list, even
  // while this modal is open.
  const modal = { ...buildStack(layout), coveredOverlays: tree.overlays.map(({ key }) => key) };
  for (const child of modal.children) validateNode(tree, child);
  return { ...tree, modals: [...tree.modals, modal] };
}

export function dismissModal(tree: Tree, id: string): Tree {
  const modal = requireStack(tree, id);
  // `requireStack` also finds stacks of the root, which cannot be dismissed.
  if (!tree.modals.includes(modal)) throw new Error(`"${id}" is not in a modal`);
  // Modals above this one stay open.
  return { ...tree, modals: tree.modals.filter(other => other !== modal) };
}

/** Removes a screen or modal that was dismissed natively, and keeps any opened above it since. */
export function removeDismissed(tree: Tree, key: string): Tree {
  // The bottom screen of a stack is skipped, as it cannot be removed without leaving the stack
  // empty. With a, b and c, the key of b leaves a and c, whereas `pop` would leave only a.
  const stack = [...tree.modals, ...(tree.root?.stacks ?? [])].find(({ children }) =>
    children.slice(1).some(child => child.key === key),
  );
  if (stack) {
    return replaceStack(tree, stack, {
      children: stack.children.filter(child => child.key !== key),
    });
  }
  const modals = tree.modals.filter(modal => modal.key !== key);
  // A key that is already gone is no error here, and gives back the same tree.
  return modals.length < tree.modals.length ? { ...tree, modals } : tree;
}

export const dismissAllModals = (tree: Tree): Tree => ({ ...tree, modals: [] });

export const showOverlay = (tree: Tree, layout: ComponentLayout): Tree => ({
  ...tree,
  overlays: [...tree.overlays, createValidNode(tree, layout)],
});

export function dismissOverlay(tree: Tree, id: string): Tree {
  const overlays = tree.overlays.filter(overlay => overlay.id !== id);
  // An equal length means that the filter has found nothing to remove.
  if (overlays.length === tree.overlays.length) throw new Error(`No overlay has the id "${id}"`);
  return { ...tree, overlays };
}

/**
 * The merge is shallow: a given prop replaces the old value as a whole, and props that are not
 * given stay.
 */
export const updateProps = (tree: Tree, id: string, props: Props): Tree =>
  updateNode(tree, id, node => ({ ...node, props: { ...node.props, ...props } }));

export const showTab = (tree: Tree, index: number): Tree =>
  tree.root ? { ...tree, root: selectTab(tree.root, index) } : tree;

export function showMenu(tree: Tree, isOpen: boolean): Tree {
  const { root } = tree;
  // Also covers a root without a side menu, where the command has no effect.
  if (!root?.menu || root.menu.isOpen === isOpen) return tree;
  return { ...tree, root: { ...root, menu: { ...root.menu, isOpen } } };
}

/** `currentTabIndex` and the side menu's `visible` act as one-time commands. */
export function mergeInto(tree: Tree, id: string, options: Options): Tree {
  const { root } = tree;
  if (root?.tabsId === id) {
    // For the tabs' own id, the tab index is the only option applied. Without one, the current tab
    // is selected again.
    return showTab(tree, options.bottomTabs?.currentTabIndex ?? root.selected);
  }
  const merged = updateNode(tree, id, node => {
    const next = mergeOptions(node.options, options);
    // Screens often repeat the options that they already have.
    return isEqual(next, node.options) ? node : { ...node, options: next };
  });
  // Read from the new options and not from the merged ones, so an earlier `visible` does not move
  // the menu again. False closes it, and only undefined leaves it alone.
  const isMenuOpen = options.sideMenu?.visible;
  return isMenuOpen === undefined ? merged : showMenu(merged, isMenuOpen);
}
