import { useSyncExternalStore } from 'react';
import { getTree, subscribeToTree } from './store';
import { getUncoveredOverlays } from './tree';

/** Whether anything covers an overlay or a screen in a modal. Always false for a tab's screens. */
export const useIsCovered = (componentId: string) =>
  useSyncExternalStore(subscribeToTree, () => isCovered(componentId));

function isCovered(componentId: string) {
  const tree = getTree();
  const uncovered = getUncoveredOverlays(tree);
  return [
    ...tree.modals.flatMap(({ children }) => children).slice(0, -1),
    ...tree.overlays.filter(overlay => !uncovered.includes(overlay)),
  ].some(({ id }) => id === componentId);
}
