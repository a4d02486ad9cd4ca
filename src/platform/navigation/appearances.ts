import { createSignal } from '@/utils/signal';
import { barPlaces, optionsOf } from './effective';
import { frontStack, type Placed, type Tree, topOf } from './tree';
import type { Appearance } from './types';

/** What the user can see or reach. An overlay hides nothing; a modal hides all that lies below it. */
function visibleIn(tree: Tree): Placed[] {
  const stack = frontStack(tree);
  const page = stack && topOf(stack);
  const menu = tree.root?.openMenu && tree.root.menus[tree.root.openMenu];
  return [
    ...(page ? [page, ...barPlaces(page, optionsOf(tree, page, stack))] : []),
    ...(menu && tree.modals.length === 0 ? [menu] : []),
    ...tree.overlays,
  ];
}

export const appeared = createSignal<Appearance>();
export const disappeared = createSignal<Appearance>();

let shown = new Map<string, Appearance>();

/** Tells who came into sight and who left since the last time. */
export function reportAppearances(tree: Tree, isDrawn: (key: string) => boolean) {
  const before = shown;
  shown = new Map(
    visibleIn(tree)
      .filter(({ key }) => isDrawn(key))
      .map(({ key, id, name, props }) => [
        key,
        before.get(key) ?? { componentId: id, componentName: name, passProps: props },
      ]),
  );
  const now = shown;
  for (const [key, appearance] of before) if (!now.has(key)) disappeared.send(appearance);
  for (const [key, appearance] of now) if (!before.has(key)) appeared.send(appearance);
}
