import { type ReactNode, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { showMenu } from '../commands';
import { optionsOf } from '../effective';
import { change } from '../store';
import { type Root, type Side, type Tree, topOf } from '../tree';
import { PlacedView } from './PlacedView';
import { Scene, Scenes } from './Scenes';
import { SideMenu } from './SideMenu';
import { StackView } from './StackView';
import { TabBar } from './TabBar';

interface Props {
  tree: Tree;
  root: Root;
}

export const RootView = (props: Props) => (
  <RootMenu {...props} side="left">
    <RootMenu {...props} side="right">
      <Tabs {...props} />
    </RootMenu>
  </RootMenu>
);

function Tabs({ tree, root }: Props) {
  const hasTabs = root.bottomTabs !== undefined;
  const page = pageOf(tree, root);
  return (
    <View style={styles.tabs}>
      {/* Before the pages, whose many cards keyboards and screen readers go through one by one. */}
      {hasTabs && (
        <TabBar
          tabs={root.stacks.flatMap(stack => {
            const first = stack.children[0];
            return first ? [{ key: stack.key, options: optionsOf(tree, first, stack) }] : [];
          })}
          selected={root.selected}
          options={page?.bottomTabs}
        />
      )}
      <Scenes>
        {root.stacks.map(
          (stack, index) =>
            root.opened.includes(stack.key) && (
              <Scene key={stack.key} isShown={index === root.selected}>
                <StackView tree={tree} stack={stack} hasTabs={hasTabs} isModal={false} />
              </Scene>
            ),
        )}
      </Scenes>
    </View>
  );
}

function RootMenu({ tree, root, side, children }: Props & { side: Side; children: ReactNode }) {
  const menu = root.menus[side];
  const onChange = useCallback(
    (isOpen: boolean) => change(now => showMenu(now, isOpen ? side : undefined)),
    [side],
  );
  if (!menu) return children;
  const options = pageOf(tree, root)?.sideMenu ?? {};
  return (
    <SideMenu
      side={side}
      width={options[side]?.width}
      isOpen={root.openMenu === side}
      canDrag={options[side]?.enabled !== false}
      isParallax={options.animationType === 'parallax'}
      onChange={onChange}
      menu={<PlacedView placed={menu} />}
    >
      {children}
    </SideMenu>
  );
}

/** The options of the page that the user sees. */
function pageOf(tree: Tree, root: Root) {
  const stack = root.stacks[root.selected];
  const page = stack && topOf(stack);
  return page && optionsOf(tree, page, stack);
}

const styles = StyleSheet.create({ tabs: { flex: 1 } });
