/*
 * Works out which components of a navigation tree are visible and sends the changes since the last
 * call as events. The last result is kept in the module, so calls have to follow the order of the
 * tree's changes.
 */
import { createSignal } from '@/utils/signal';
import { getBarNodes, resolveOptions } from './resolveOptions';
import { type ComponentNode, getActiveStack, getTopScreen, type Tree } from './tree';
import type { Appearance } from './types';

/** A modal hides the screens below it. Overlays hide nothing and stay visible until dismissed. */
function getVisibleNodes(tree: Tree): ComponentNode[] {
  const stack = getActiveStack(tree);
  const screen = stack && getTopScreen(stack);
  const menu = tree.root?.menu;
  return [
    ...(screen ? [screen, ...getBarNodes(screen, resolveOptions(tree, screen, stack))] : []),
    ...(menu?.isOpen && tree.modals.length === 0 ? [menu.node] : []),
    ...tree.overlays,
  ];
}

export const appeared = createSignal<Appearance>();
export const disappeared = createSignal<Appearance>();

let shown = new Map<string, Appearance>();

/** Emits the appear and disappear events since the previous call. */
export function reportAppearances(tree: Tree, isMounted: (key: string) => boolean) {
  const previous = shown;
  // A visible component that is not mounted yet is left out, and appears in a later call. An entry
  // that stays keeps its first props, so both of its events carry the same data even if the props
  // change in between.
  shown = new Map(
    getVisibleNodes(tree)
      .filter(({ key }) => isMounted(key))
      .map(({ key, id, name, props }) => [
        key,
        previous.get(key) ?? { componentId: id, componentName: name, passProps: props },
      ]),
  );
  // Both loops keep to this map, even if a listener causes another call that replaces `shown`.
  const current = shown;
  for (const [key, appearance] of previous) if (!current.has(key)) disappeared.send(appearance);
  for (const [key, appearance] of current) if (!previous.has(key)) appeared.send(appearance);
}
