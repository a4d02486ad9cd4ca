import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { navigation } from '../port';
import { blocksTouches } from '../resolveOptions';
import { type ComponentNode, getUncoveredOverlays, type Tree } from '../tree';
import { ComponentView } from './ComponentView';
import { OverlayWindow } from './OverlayWindow';
import { Pane } from './Pane';
import { useAnimatedTarget } from './useAnimatedTarget';

export function Overlays({ tree }: { tree: Tree }) {
  const uncovered = getUncoveredOverlays(tree);
  return tree.overlays.map(overlay => (
    <Overlay
      key={overlay.key}
      overlay={overlay}
      isCovered={!uncovered.includes(overlay)}
      isBlocking={blocksTouches(tree, overlay)}
    />
  ));
}

interface Props {
  overlay: ComponentNode;
  isCovered: boolean;
  isBlocking: boolean;
}

/** A covered overlay fades out in place, because moving it below the modal would remount it. */
const Overlay = memo(function Overlay({ overlay, isCovered, isBlocking }: Props) {
  const opacity = useAnimatedTarget(isCovered ? 0 : 1, 200);
  return (
    <OverlayWindow blocksTouches={isBlocking && !isCovered}>
      <Pane isShown isInert={isCovered} passesTouches>
        <Animated.View
          style={[styles.fill, isBlocking ? styles.blocking : styles.passThrough, { opacity }]}
        >
          <ComponentView
            node={overlay}
            // A crashed overlay renders nothing but would still block touches.
            onError={() => void navigation.dismissOverlay(overlay.id)}
          />
        </Animated.View>
      </Pane>
    </OverlayWindow>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  blocking: { pointerEvents: 'auto' },
  passThrough: { pointerEvents: 'box-none' },
});
