import { type ReactNode, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { showMenu } from '../commands';
import { resolveOptions } from '../resolveOptions';
import { updateTree } from '../store';
import { getTopScreen, type Root, type Side, type Tree } from '../tree';
import { ComponentView } from './ComponentView';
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
  const hasTabs = root.tabsId !== undefined;
  const screenOptions = getTopScreenOptions(tree, root);
  return (
    <View style={styles.tabs}>
      {/* The tab bar is first, so that keyboards and screen readers reach it before the cards. */}
      {hasTabs && (
        <TabBar
          tabs={root.stacks.flatMap(stack => {
            const first = stack.children[0];
            return first ? [{ key: stack.key, options: resolveOptions(tree, first, stack) }] : [];
          })}
          selected={root.selected}
          options={screenOptions?.bottomTabs}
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
    (isOpen: boolean) => updateTree(current => showMenu(current, isOpen ? side : undefined)),
    [side],
  );
  if (!menu) return children;
  return (
    <SideMenu
      side={side}
      isOpen={root.openMenu === side}
      canDrag={getTopScreenOptions(tree, root)?.sideMenu?.[side]?.enabled !== false}
      onChange={onChange}
      menu={<ComponentView node={menu} />}
    >
      {children}
    </SideMenu>
  );
}

/** The options of the selected tab's top screen. */
function getTopScreenOptions(tree: Tree, root: Root) {
  const stack = root.stacks[root.selected];
  const screen = stack && getTopScreen(stack);
  return screen && resolveOptions(tree, screen, stack);
}

const styles = StyleSheet.create({ tabs: { flex: 1 } });
