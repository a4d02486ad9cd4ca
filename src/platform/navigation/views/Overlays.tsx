import { memo, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { navigation } from '../port';
import { blocksTouches } from '../resolveOptions';
import { type ComponentNode, getUncoveredOverlays, type Tree } from '../tree';
import { ComponentView } from './ComponentView';
import { OverlayWindow } from './OverlayWindow';
import { Pane } from './Pane';
import { useAnimatedTarget } from './useAnimatedTarget';

/** The second tap of a double tap starts within this time after the first. */
const DOUBLE_TAP_MS = 400;

export function Overlays({ tree }: { tree: Tree }) {
  const uncovered = getUncoveredOverlays(tree);
  const [isShielded, setIsShielded] = useState(false);

  // The second tap on an entry that closes its overlay would press what lies behind.
  const shieldAfterTap = useCallback((tappedAt: number) => {
    const remaining = tappedAt + DOUBLE_TAP_MS - Date.now();
    if (remaining <= 0) return;
    setIsShielded(true);
    setTimeout(() => setIsShielded(false), remaining);
  }, []);

  return (
    <>
      {tree.overlays.map(overlay => (
        <Overlay
          key={overlay.key}
          overlay={overlay}
          isCovered={!uncovered.includes(overlay)}
          isBlocking={blocksTouches(tree, overlay)}
          onClosed={shieldAfterTap}
        />
      ))}
      {isShielded && (
        <OverlayWindow blocksTouches={false}>
          <View style={[StyleSheet.absoluteFill, styles.blocking]} />
        </OverlayWindow>
      )}
    </>
  );
}

interface Props {
  overlay: ComponentNode;
  isCovered: boolean;
  isBlocking: boolean;
  onClosed: (lastTappedAt: number) => void;
}

/** A covered overlay fades out in place, because moving it below the modal would remount it. */
const Overlay = memo(function Overlay({ overlay, isCovered, isBlocking, onClosed }: Props) {
  const opacity = useAnimatedTarget(isCovered ? 0 : 1);
  const lastTappedAt = useRef(0);
  useLayoutEffect(() => () => onClosed(lastTappedAt.current), [onClosed]);
  return (
    <OverlayWindow blocksTouches={isBlocking && !isCovered}>
      <Pane isShown isInert={isCovered} passesTouches>
        <Animated.View
          style={[styles.fill, isBlocking ? styles.blocking : styles.passThrough, { opacity }]}
          // Called for every touch on the overlay, and takes none of them.
          onStartShouldSetResponderCapture={() => {
            lastTappedAt.current = Date.now();
            return false;
          }}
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
