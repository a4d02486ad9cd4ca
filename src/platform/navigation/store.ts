import { useSyncExternalStore } from 'react';
import { createSignal } from '@/utils/signal';
import { emptyTree, type Tree } from './tree';

const changes = createSignal<Tree>();
let tree = emptyTree;

export const getTree = () => tree;
export const onTree = changes.listen;
export const useTree = () => useSyncExternalStore(onTree, getTree, getTree);

let isTelling = false;

export function change(command: (tree: Tree) => Tree) {
  const next = command(tree);
  if (next === tree) return;
  tree = next;
  if (isTelling) return;
  isTelling = true;
  // Screens give commands while they are drawn, when nothing else may be told to draw.
  queueMicrotask(() => {
    isTelling = false;
    changes.send(tree);
  });
}
