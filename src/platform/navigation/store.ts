/*
 * Holds the navigation tree and tells subscribers when it changes. `getTree` returns an update at
 * once, while subscribers hear of it in a microtask, so several updates in a row cause one
 * notification with the latest tree.
 */
import { useSyncExternalStore } from 'react';
import { createSignal } from '@/utils/signal';
import { emptyTree, type Tree } from './tree';

const changes = createSignal<Tree>();
let tree = emptyTree;

export const getTree = () => tree;
export const subscribeToTree = changes.listen;
export const useTree = () => useSyncExternalStore(subscribeToTree, getTree, getTree);

let isNotifyScheduled = false;

export function updateTree(command: (tree: Tree) => Tree) {
  const next = command(tree);
  // A command signals that nothing changed by returning the tree it was given.
  if (next === tree) return;
  tree = next;
  if (isNotifyScheduled) return;
  isNotifyScheduled = true;
  // Screens issue commands while rendering, when React forbids updating other components.
  queueMicrotask(() => {
    // Cleared before sending, so that an update made by a listener schedules another notification.
    isNotifyScheduled = false;
    changes.send(tree);
  });
}
