import { mergeOptions } from './mergeOptions';
import { componentOf } from './registry';
import {
  buildRoot,
  buildStack,
  changeComponent,
  componentsOf,
  frontStack,
  type Placed,
  place,
  replaceStack,
  SIDES,
  type Side,
  type Stack,
  selectTab,
  stackOf,
  type Tree,
} from './tree';
import type { ComponentLayout, Options, Props, RootLayout, StackLayout } from './types';

// What each command makes of the tree. One that cannot be done throws, and the tree stays.

function stackWith(tree: Tree, id: string): Stack {
  const stack = stackOf(tree, id);
  if (!stack) throw new Error(`No stack on screen holds "${id}"`);
  return stack;
}

/** Refuses what could not be drawn, or could not be told apart from what is there. */
function check(tree: Tree, placed: Placed) {
  if (!componentOf(placed.name)) throw new Error(`No component is registered as "${placed.name}"`);
  if (componentsOf(tree).some(({ id }) => id === placed.id)) {
    throw new Error(`A component with the id "${placed.id}" is on screen already`);
  }
  return placed;
}

const placeAnew = (tree: Tree, layout: ComponentLayout) => check(tree, place(layout));

export const setRoot = (tree: Tree, layout: RootLayout): Tree => ({
  ...tree,
  root: buildRoot(layout),
  modals: [],
});

export function push(tree: Tree, fromId: string, layout: ComponentLayout): Tree {
  // Overlays, bar buttons and the side menu lie outside every stack: what they open goes where
  // the user is.
  const stack = stackOf(tree, fromId) ?? frontStack(tree);
  if (!stack) throw new Error('Nothing is on screen to push onto');
  return replaceStack(tree, stack, { children: [...stack.children, placeAnew(tree, layout)] });
}

const keepTo = (tree: Tree, stack: Stack, count: number): Tree =>
  replaceStack(tree, stack, { children: stack.children.slice(0, count) });

/** The id of a stack stands for its first page. */
const positionOf = (stack: Stack, id: string) =>
  Math.max(
    0,
    stack.children.findIndex(child => child.id === id),
  );

export function pop(tree: Tree, id: string): Tree {
  const stack = stackWith(tree, id);
  const last = stack.children.length - 1;
  if (last < 1) throw new Error(`"${id}" has nothing below it`);
  return keepTo(tree, stack, positionOf(stack, id) || last);
}

export function popTo(tree: Tree, id: string): Tree {
  const stack = stackWith(tree, id);
  return keepTo(tree, stack, positionOf(stack, id) + 1);
}

export const popToRoot = (tree: Tree, id: string): Tree => keepTo(tree, stackWith(tree, id), 1);

export function setStackRoot(
  tree: Tree,
  id: string,
  layout: ComponentLayout | ComponentLayout[],
): Tree {
  const stack = stackWith(tree, id);
  const others = replaceStack(tree, stack, { children: [] });
  const children = [layout].flat().map(child => placeAnew(others, child));
  return replaceStack(tree, stack, { children });
}

export function showModal(tree: Tree, layout: ComponentLayout | StackLayout): Tree {
  const modal = { ...buildStack(layout), coveredOverlays: tree.overlays.map(({ key }) => key) };
  for (const child of modal.children) check(tree, child);
  return { ...tree, modals: [...tree.modals, modal] };
}

export function dismissModal(tree: Tree, id: string): Tree {
  const modal = stackWith(tree, id);
  if (!tree.modals.includes(modal)) throw new Error(`"${id}" is in no modal`);
  return { ...tree, modals: tree.modals.filter(other => other !== modal) };
}

/** The system itself has taken a page or a modal away. What came over it meanwhile stays. */
export function forget(tree: Tree, key: string): Tree {
  const stack = [...tree.modals, ...(tree.root?.stacks ?? [])].find(({ children }) =>
    children.slice(1).some(child => child.key === key),
  );
  if (stack) {
    return replaceStack(tree, stack, {
      children: stack.children.filter(child => child.key !== key),
    });
  }
  const modals = tree.modals.filter(modal => modal.key !== key);
  return modals.length < tree.modals.length ? { ...tree, modals } : tree;
}

export const dismissAllModals = (tree: Tree): Tree => ({ ...tree, modals: [] });

export const showOverlay = (tree: Tree, layout: ComponentLayout): Tree => ({
  ...tree,
  overlays: [...tree.overlays, placeAnew(tree, layout)],
});

export function dismissOverlay(tree: Tree, id: string): Tree {
  const overlays = tree.overlays.filter(overlay => overlay.id !== id);
  if (overlays.length === tree.overlays.length) throw new Error(`No overlay has the id "${id}"`);
  return { ...tree, overlays };
}

export const updateProps = (tree: Tree, id: string, props: Props): Tree =>
  changeComponent(tree, id, placed => ({ ...placed, props: { ...placed.props, ...props } }));

export const showTab = (tree: Tree, index: number): Tree =>
  tree.root ? { ...tree, root: selectTab(tree.root, index) } : tree;

export const showMenu = (tree: Tree, side: Side | undefined): Tree =>
  tree.root ? { ...tree, root: { ...tree.root, openMenu: side } } : tree;

/** Two options are wishes for this once: which tab is selected, and whether a side menu is open. */
export function mergeInto(tree: Tree, id: string, options: Options): Tree {
  const { root } = tree;
  if (root?.bottomTabs?.id === id) {
    const bottomTabs = { id, options: mergeOptions(root.bottomTabs.options, options) };
    const index = options.bottomTabs?.currentTabIndex ?? root.selected;
    return { ...tree, root: selectTab({ ...root, bottomTabs }, index) };
  }
  const merged = changeComponent(tree, id, placed => ({
    ...placed,
    options: mergeOptions(placed.options, options),
  }));
  return SIDES.reduce((result, side) => {
    const visible = options.sideMenu?.[side]?.visible;
    if (visible === undefined || !root?.menus[side]) return result;
    if (visible) return showMenu(result, side);
    return root.openMenu === side ? showMenu(result, undefined) : result;
  }, merged);
}
