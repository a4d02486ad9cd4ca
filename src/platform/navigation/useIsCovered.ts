import { useSyncExternalStore } from 'react';
import { navigation } from './port';
import { getTree, subscribeToTree } from './store';

/** Whether a screen covers a modal's screen or an overlay. Always false for a tab's screens. */
export const useIsCovered = (componentId: string) =>
  useSyncExternalStore(subscribeToTree, () => isCovered(componentId));

function isCovered(componentId: string) {
  const { modals, overlays } = getTree();
  // A screen that is closing has left the tree, and is not covered.
  const open = [...modals.flatMap(({ children }) => children), ...overlays];
  return open.some(({ id }) => id === componentId) && !navigation.isOnTop(componentId);
}
