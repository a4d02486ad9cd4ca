import { optionsOf } from '../effective';
import type { Placed, Stack, Tree } from '../tree';
import { Layers } from './Layers';
import type { Layer } from './layer';
import { PageView } from './PageView';

interface Props {
  tree: Tree;
  stack: Stack;
  hasTabs: boolean;
  /** The first page can be left too, as that of a modal can. */
  isModal: boolean;
}

export function StackView({ tree, stack, hasTabs, isModal }: Props) {
  const layerOf = (placed: Placed, index: number): Layer => {
    const options = optionsOf(tree, placed, stack);
    const content = (
      <PageView
        placed={placed}
        options={options}
        hasTopBar={!stack.isBare || index > 0}
        hasTabs={hasTabs}
        hasBackButton={index > 0}
        canLeave={isModal || index > 0}
      />
    );
    return { key: placed.key, kind: 'page', options, content };
  };
  return <Layers layers={stack.children.map(layerOf)} />;
}
