import { mergeOptions } from './mergeOptions';
import { staticOptionsOf } from './registry';
import { getUncoveredOverlays, type Placed, type Stack, type Tree } from './tree';
import type { BarComponent, Options } from './types';

interface Answer {
  inherited: (Options | undefined)[];
  options: Options;
}
const answers = new WeakMap<Placed, Answer>();

/** How a component looks in its place. The same record until something in it changes. */
export function optionsOf({ defaults, root }: Tree, placed: Placed, stack?: Stack): Options {
  const container = stack && root?.stacks.includes(stack) ? root : undefined;
  const inherited = [defaults, container?.options, container?.bottomTabs?.options, stack?.options];
  const known = answers.get(placed);
  if (known?.inherited.every((options, index) => options === inherited[index])) {
    return known.options;
  }
  const own = [staticOptionsOf(placed.name, propsOf(placed)), placed.options];
  const options = mergeOptions(...inherited, ...own);
  answers.set(placed, { inherited, options });
  return options;
}

/** Whether an overlay leaves nothing below it to be touched. */
export const takesAllTouches = (tree: Tree, overlay: Placed) =>
  optionsOf(tree, overlay).overlay?.interceptTouchOutside !== false;

export const hasBlockingOverlay = (tree: Tree) =>
  getUncoveredOverlays(tree).some(overlay => takesAllTouches(tree, overlay));

export const propsOf = ({ id, props }: Placed) => ({ ...props, componentId: id });

/** A component of a top bar, as one in a place of its own. */
export function barPlace(owner: Placed, slot: string, component: BarComponent): Placed {
  const { name, id = `${owner.id}/${slot}`, passProps = {} } = component;
  return { key: `${owner.key}/${slot}`, id, name, props: passProps, options: {} };
}

export function barPlaces(owner: Placed, { topBar = {} }: Options): Placed[] {
  const { title, leftButtons = [], rightButtons = [] } = topBar;
  return [{ id: 'title', component: title?.component }, ...leftButtons, ...rightButtons].flatMap(
    ({ id, component }) => (component ? [barPlace(owner, id, component)] : []),
  );
}
