import { mergeOptions } from './mergeOptions';
import { getStaticOptions } from './registry';
import { type ComponentNode, getUncoveredOverlays, type Stack, type Tree } from './tree';
import type { BarComponent, Options, Props } from './types';

interface CacheEntry {
  inherited: (Options | undefined)[];
  options: Options;
}
const cache = new WeakMap<ComponentNode, CacheEntry>();

/** Merges a component's inherited and own options. The result is cached until an input changes. */
export function resolveOptions({ defaults }: Tree, node: ComponentNode, stack?: Stack): Options {
  const inherited = [defaults, stack?.options];
  const cached = cache.get(node);
  if (cached?.inherited.every((options, index) => options === inherited[index])) {
    return cached.options;
  }
  const own = [getStaticOptions(node.name, getProps(node)), node.options];
  const options = mergeOptions(...inherited, ...own);
  cache.set(node, { inherited, options });
  return options;
}

/** Whether an overlay blocks touches to everything below it. */
export const blocksTouches = (tree: Tree, overlay: ComponentNode) =>
  resolveOptions(tree, overlay).overlay?.interceptTouchOutside !== false;

export const hasBlockingOverlay = (tree: Tree) =>
  getUncoveredOverlays(tree).some(overlay => blocksTouches(tree, overlay));

export const getProps = ({ id, props }: Pick<ComponentNode, 'id' | 'props'>) => ({
  ...props,
  componentId: id,
});

/** One object, because new props would re-render the component. */
const noProps: Props = {};

/** Builds the node for a component in a top bar slot. */
export function getBarNode(
  owner: ComponentNode,
  slot: string,
  component: BarComponent,
): ComponentNode {
  const { name, passProps = noProps } = component;
  return {
    key: `${owner.key}/${slot}`,
    id: `${owner.id}/${slot}`,
    name,
    props: passProps,
    options: {},
  };
}

export function getBarNodes(owner: ComponentNode, { topBar = {} }: Options): ComponentNode[] {
  const { title, leftButtons = [], rightButtons = [] } = topBar;
  return [{ id: 'title', component: title?.component }, ...leftButtons, ...rightButtons].flatMap(
    ({ id, component }) => (component ? [getBarNode(owner, id, component)] : []),
  );
}
