/*
 * Stacks the visible root over a prepared one, which is mounted and laid out but inert.
 */
import type { Root, Tree } from '../tree';
import { Pane } from './Pane';
import { PreparingContext } from './PreparingContext';
import { RootView } from './RootView';

/** The root, above the prepared one if there is one. */
export function Roots({ tree, root: shown }: { tree: Tree; root: Root }) {
  const roots = tree.prepared ? [tree.prepared.root, shown] : [shown];
  return roots.map(root => {
    // The key comes from the root's first stack, so a prepared root that is later shown under that
    // key stays mounted.
    const isPreparing = root !== shown;
    return (
      <Pane key={root.stacks[0]?.key} isShown={!isPreparing} isInert={isPreparing} keepsLayout>
        <PreparingContext value={isPreparing}>
          <RootView tree={tree} root={root} />
        </PreparingContext>
      </Pane>
    );
  });
}
