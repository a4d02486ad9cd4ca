import { useSyncExternalStore } from 'react';
import { createSignal } from '../signal';
import { emptyTree, type Tree } from './tree';

const changes = createSignal<Tree>();
let tree = emptyTree;

export const getTree = () => tree;
export const onTree = changes.listen;
export const useTree = () => useSyncExternalStore(onTree, getTree, getTree);

export function change(command: (tree: Tree) => Tree) {
  const next = command(tree);
  if (next === tree) return;
  tree = next;
  changes.send(tree);
}
