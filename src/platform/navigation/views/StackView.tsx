/*
 * Turns a stack's screens into layers, from the bottom one up, and leaves showing and animating
 * them to `Layers`.
 */
import { resolveOptions } from '../resolveOptions';
import type { ComponentNode, Stack, Tree } from '../tree';
import { Layers } from './Layers';
import type { Layer } from './layer';
import { ScreenView } from './ScreenView';

interface Props {
  tree: Tree;
  stack: Stack;
  hasTabs: boolean;
  /** In a modal, the first screen can be closed too. */
  isModal: boolean;
}

export function StackView({ tree, stack, hasTabs, isModal }: Props) {
  // In a bare stack outside a modal, index 0 gets no top bar, no back button and cannot be closed;
  // index 1 gets all three.
  const toLayer = (node: ComponentNode, index: number): Layer => {
    const options = resolveOptions(tree, node, stack);
    const content = (
      <ScreenView
        node={node}
        options={options}
        hasTopBar={!stack.isBare || index > 0}
        hasTabs={hasTabs}
        hasBackButton={index > 0}
        canClose={isModal || index > 0}
      />
    );
    // The key is the node's own, not its index, so a screen keeps its state when one below it is
    // removed.
    return { key: node.key, kind: 'screen', options, isReplacement: node.isReplacement, content };
  };
  return <Layers layers={stack.children.map(toLayer)} />;
}
