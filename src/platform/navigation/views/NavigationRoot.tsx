/*
 * Turns the navigation tree from the store into layers, the root lowest and the modals above it,
 * and draws the overlays after them. Safe area, frame and window settings wrap both, so direction
 * and insets reach every layer. Helpers that render nothing pass on the insets and handle back
 * presses for modals.
 */
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { back } from '@/platform/back';
import { windowInsets } from '@/platform/window/insets';
import { goBack } from '../goBack';
import { launch } from '../port';
import { hasBlockingOverlay, resolveOptions } from '../resolveOptions';
import { useTree } from '../store';
import { registerRootView } from '../transitions';
import { getTopScreen } from '../tree';
import { AppFrame } from './AppFrame';
import { Layers } from './Layers';
import type { Layer } from './layer';
import { reportMounted } from './MountReporter';
import { Overlays } from './Overlays';
import { Pane } from './Pane';
import { Roots } from './Roots';
import { StackView } from './StackView';
import { WindowSettings } from './WindowSettings';

/**
 * `SafeAreaProvider` renders no children until it has insets, so zeros stand in where the platform
 * supplies no initial metrics.
 */
const INITIAL_METRICS = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function NavigationRoot() {
  const tree = useTree();
  const { root, modals, defaults } = tree;

  // Effects run in source order, so the root view is registered before `launch` is called.
  useEffect(registerRootView, []);
  useEffect(launch, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs after every render of a new tree
  useEffect(reportMounted, [tree]);

  const layers: Layer[] = modals.map(modal => {
    // A modal is presented by the options of its top screen. Without one it gets empty options.
    const top = getTopScreen(modal);
    return {
      key: modal.key,
      kind: 'modal',
      options: top ? resolveOptions(tree, top, modal) : {},
      content: (
        <>
          <ModalBackHandler />
          <StackView tree={tree} stack={modal} hasTabs={false} isModal />
        </>
      ),
    };
  });
  // `Layers` treats the last entry as the top, so the root must go in first. Before a root is set,
  // the list holds only modals or nothing.
  if (root) {
    const content = <Roots tree={tree} root={root} />;
    layers.unshift({ key: root.key, kind: 'root', options: {}, content });
  }

  return (
    <SafeAreaProvider initialMetrics={INITIAL_METRICS}>
      <InsetsReporter />
      <AppFrame
        direction={defaults.layout?.direction}
        language={defaults.layout?.language}
        backgroundColor={defaults.layout?.backgroundColor}
      >
        <WindowSettings tree={tree}>
          <View style={styles.below}>
            <Pane isShown isInert={hasBlockingOverlay(tree)}>
              <Layers layers={layers} />
            </Pane>
          </View>
          <Overlays tree={tree} />
        </WindowSettings>
      </AppFrame>
    </SafeAreaProvider>
  );
}

/** Passes the insets on to the code that renders nothing. */
function InsetsReporter() {
  const insets = useSafeAreaInsets();
  const frame = useSafeAreaFrame();
  // A layout effect delivers new values before the passive effects of the same commit run.
  useLayoutEffect(() => windowInsets.update({ insets, frame }), [insets, frame]);
  return null;
}

/**
 * Keeps back presses from the handlers of the screens and overlays below a modal. The layout effect
 * runs before the modal's own screens add their handlers, so those still run first.
 */
function ModalBackHandler() {
  // The returned unsubscribe function removes the handler when the modal unmounts.
  useLayoutEffect(() => back.onBack(goBack), []);
  return null;
}

const styles = StyleSheet.create({ below: { flex: 1 } });
