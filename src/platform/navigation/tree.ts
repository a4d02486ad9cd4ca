import type { ComponentLayout, Options, Props, RootLayout, Side, StackLayout } from './types';

/** A component in the tree. Its key is unique even when a later component reuses the id. */
export interface ComponentNode {
  key: string;
  id: string;
  name: string;
  props: Props;
  options: Options;
  /** It took the place of the screens of its stack, instead of being pushed onto them. */
  isReplacement?: boolean;
}

export interface Stack {
  key: string;
  /** Never empty; the last one is on top. */
  children: readonly ComponentNode[];
  options: Options;
  /** A single component without a stack of its own has no top bar. */
  isBare: boolean;
  /** For a modal: the keys of the overlays that were open before it. */
  coveredOverlays?: readonly string[];
}

export interface Root {
  key: string;
  /** One for each tab, or the only one. */
  stacks: readonly Stack[];
  selected: number;
  defaultTab: number;
  /** The keys of the tabs that have been built. */
  opened: readonly string[];
  /** The id of the tab container; undefined for a root without tabs. */
  tabsId?: string;
  menu?: { side: Side; node: ComponentNode; isOpen: boolean };
}

/** The navigation state that the views render. */
export interface Tree {
  defaults: Options;
  root?: Root;
  /** The likely next root, mounted but not shown. */
  prepared?: { layout: RootLayout; root: Root };
  modals: readonly Stack[];
  overlays: readonly ComponentNode[];
}

export const emptyTree: Tree = { defaults: {}, modals: [], overlays: [] };

let lastKey = 0;
const newKey = (id: string) => `${id}#${++lastKey}`;

export function createNode({ component }: ComponentLayout): ComponentNode {
  const id = component.id ?? newKey(component.name);
  const { name, passProps = {}, options = {} } = component;
  return { key: newKey(id), id, name, props: passProps, options };
}

export function buildStack(layout: ComponentLayout | StackLayout): Stack {
  const isBare = 'component' in layout;
  const { children, options = {} }: StackLayout['stack'] = isBare
    ? { children: [layout] }
    : layout.stack;
  return { key: newKey('stack'), children: children.map(createNode), options, isBare };
}

export function buildRoot(layout: RootLayout): Root {
  if ('sideMenu' in layout) {
    const { side, menu, center } = layout.sideMenu;
    return { ...buildRoot(center), menu: { side, node: createNode(menu), isOpen: false } };
  }
  const root = { key: newKey('root'), selected: 0, defaultTab: 0, opened: [] };
  if (!('bottomTabs' in layout)) return selectTab({ ...root, stacks: [buildStack(layout)] }, 0);
  const { id, children, defaultTabIndex: defaultTab = 0, currentTabIndex } = layout.bottomTabs;
  const stacks = children.map(buildStack);
  return selectTab({ ...root, stacks, tabsId: id, defaultTab }, currentTabIndex ?? defaultTab);
}

export function selectTab(root: Root, index: number): Root {
  const stack = root.stacks[index];
  if (!stack) return root;
  const opened = root.opened.includes(stack.key) ? root.opened : [...root.opened, stack.key];
  return { ...root, selected: index, opened };
}

export const getTopScreen = (stack: Stack) => stack.children.at(-1);

/** The top modal's stack, or else the selected tab's. */
export const getActiveStack = ({ root, modals }: Tree) =>
  modals.at(-1) ?? root?.stacks[root.selected];

/** Modals and overlays stack in the order in which they were opened, as they do natively on iOS. */
export const getUncoveredOverlays = ({ modals, overlays }: Tree) =>
  overlays.filter(({ key }) => !modals.at(-1)?.coveredOverlays?.includes(key));

export const findStack = ({ root, modals }: Tree, id: string) =>
  [...modals, ...(root?.stacks ?? [])].find(({ children }) =>
    children.some(child => child.id === id),
  );

export const getAllNodes = ({ root, modals, overlays }: Tree): ComponentNode[] => [
  ...[...(root?.stacks ?? []), ...modals].flatMap(stack => stack.children),
  ...(root?.menu ? [root.menu.node] : []),
  ...overlays,
];

export function replaceStack(tree: Tree, stack: Stack, changes: Partial<Stack>): Tree {
  const replace = (other: Stack) => (other === stack ? { ...stack, ...changes } : other);
  return {
    ...tree,
    root: tree.root && { ...tree.root, stacks: tree.root.stacks.map(replace) },
    modals: tree.modals.map(replace),
  };
}

/** Updates the component with this id. Returns the same tree if there is none. */
export function updateNode(
  tree: Tree,
  id: string,
  update: (node: ComponentNode) => ComponentNode,
): Tree {
  const { root, overlays } = tree;
  const apply = (node: ComponentNode) => (node.id === id ? update(node) : node);
  const stack = findStack(tree, id);
  if (stack) return replaceStack(tree, stack, { children: stack.children.map(apply) });
  if (overlays.some(overlay => overlay.id === id)) {
    return { ...tree, overlays: overlays.map(apply) };
  }
  if (root?.menu?.node.id !== id) return tree;
  return { ...tree, root: { ...root, menu: { ...root.menu, node: update(root.menu.node) } } };
}
