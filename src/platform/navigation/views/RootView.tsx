/*
 * Draws one root: its stacks as scenes, the tab bar if it has tabs, and a side menu around both if
 * it has one. The options of the selected stack's top screen control the tab bar and whether the
 * menu can be dragged. Opening or closing the menu goes through the store, and the new state comes
 * back in `tree`.
 */
import { StyleSheet, View } from 'react-native';
import { showMenu } from '../commands';
import { resolveOptions } from '../resolveOptions';
import { updateTree } from '../store';
import { getTopScreen, type Root, type Tree } from '../tree';
import type { Options } from '../types';
import { ComponentView } from './ComponentView';
import { Scene, Scenes } from './Scenes';
import { SideMenu } from './SideMenu';
import { StackView } from './StackView';
import { TabBar } from './TabBar';

interface Props {
  tree: Tree;
  root: Root;
}

/**
 * Defined outside the component, so `SideMenu` gets the same function on each render.
 */
const setMenuOpen = (isOpen: boolean) => updateTree(tree => showMenu(tree, isOpen));

export function RootView({ tree, root }: Props) {
  const { menu } = root;
  const stack = root.stacks[root.selected];
  const screen = stack && getTopScreen(stack);
  // Without a selected stack or a top screen the options are empty, which leaves the tab bar
  // visible and the menu draggable.
  const { bottomTabs, sideMenu }: Options = screen ? resolveOptions(tree, screen, stack) : {};
  const tabs = <Tabs tree={tree} root={root} options={bottomTabs} />;
  // The tabs sit at another place in the element tree with a menu than without, so a root that
  // gains or loses its menu remounts its screens.
  if (!menu) return tabs;
  return (
    <SideMenu
      side={menu.side}
      isOpen={menu.isOpen}
      canDrag={sideMenu?.enabled !== false}
      onChange={setMenuOpen}
      menu={<ComponentView node={menu.node} />}
    >
      {tabs}
    </SideMenu>
  );
}

/** `options` are those of the top screen, which can hide the tab bar. */
function Tabs({ tree, root, options }: Props & { options: Options['bottomTabs'] }) {
  const hasTabs = root.tabsId !== undefined;
  return (
    <View style={styles.tabs}>
      {/* The tab bar is first, so that keyboards and screen readers reach it before the cards. */}
      {hasTabs && (
        <TabBar
          tabs={root.stacks.flatMap(stack => {
            // A tab's button is described by the first screen of its stack, so pushing further
            // screens does not change it.
            const first = stack.children[0];
            return first ? [{ key: stack.key, options: resolveOptions(tree, first, stack) }] : [];
          })}
          selected={root.selected}
          options={options}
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

const styles = StyleSheet.create({ tabs: { flex: 1 } });
