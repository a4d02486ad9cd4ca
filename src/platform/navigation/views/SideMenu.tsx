import { type ReactNode, useEffect, useMemo, useState } from 'react';
import {
  Animated,
  PanResponder,
  type PanResponderGestureState,
  Platform,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import type { Side } from '../tree';
import { Pane } from './Pane';

const DEFAULT_WIDTH = 280;
const EDGE = 20;
const useNativeDriver = Platform.OS !== 'web';

interface Props {
  side: Side;
  width?: number;
  isOpen: boolean;
  /** A drag from the screen's edge opens the menu. */
  canDrag: boolean;
  /** What lies beside the menu gives way a little. */
  isParallax: boolean;
  menu: ReactNode;
  children: ReactNode;
  onChange: (isOpen: boolean) => void;
}

export function SideMenu({ side, width = DEFAULT_WIDTH, isOpen, onChange, ...props }: Props) {
  const { canDrag, isParallax, menu, children } = props;
  // 0 is closed, 1 is open.
  const [position] = useState(() => new Animated.Value(0));
  const [isAway, setIsAway] = useState(true);
  const [hasOpened, setHasOpened] = useState(false);
  if (isOpen && !hasOpened) setHasOpened(true);
  if (isOpen && isAway) setIsAway(false);

  const settle = useMemo(
    () => (open: boolean) =>
      Animated.timing(position, { toValue: open ? 1 : 0, duration: 220, useNativeDriver }).start(
        ({ finished }) => finished && !open && setIsAway(true),
      ),
    [position],
  );
  useEffect(() => settle(isOpen), [isOpen, settle]);

  const inwards = side === 'left' ? 1 : -1;
  const drag = useMemo(() => {
    const start = isOpen ? 1 : 0;
    const at = ({ dx }: PanResponderGestureState) =>
      Math.min(1, Math.max(0, start + (dx * inwards) / width));
    const isSideways = (_: unknown, { dx, dy }: PanResponderGestureState) =>
      Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy);
    const end = (_: unknown, gesture: PanResponderGestureState) => {
      const speed = gesture.vx * inwards;
      const open = Math.abs(speed) > 0.5 ? speed > 0 : at(gesture) > 0.5;
      settle(open);
      if (open !== isOpen) onChange(open);
    };
    return PanResponder.create({
      // The edge takes a touch at once; in the open menu only a drag is taken from the entries.
      onStartShouldSetPanResponder: () => !isOpen,
      onMoveShouldSetPanResponder: isSideways,
      onPanResponderGrant: () => {
        setHasOpened(true);
        setIsAway(false);
      },
      onPanResponderMove: (_, gesture) => position.setValue(at(gesture)),
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
  }, [isOpen, inwards, width, position, settle, onChange]);

  const shift = (from: number, to: number) => ({
    transform: [
      {
        translateX: position.interpolate({
          inputRange: [0, 1],
          outputRange: [from * inwards, to * inwards],
        }),
      },
    ],
  });

  return (
    <View style={styles.whole}>
      <Animated.View style={[styles.whole, isParallax && shift(0, width / 3)]}>
        <Pane isShown isInert={isOpen}>
          {children}
        </Pane>
      </Animated.View>
      {canDrag && !isOpen && <View style={[styles.edge, { [side]: 0 }]} {...drag.panHandlers} />}
      {hasOpened && (
        <View
          style={[StyleSheet.absoluteFill, isAway && styles.away]}
          aria-hidden={!isOpen}
          pointerEvents={isOpen ? 'auto' : 'none'}
          {...(isOpen && drag.panHandlers)}
        >
          <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: position }]}>
            <Pressable
              style={styles.whole}
              accessible={false}
              focusable={false}
              onPress={() => onChange(false)}
            />
          </Animated.View>
          <Animated.View style={[styles.panel, { width, [side]: 0 }, shift(-width, 0)]}>
            {menu}
          </Animated.View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  edge: { position: 'absolute', top: 0, bottom: 0, width: EDGE },
  away: { display: 'none' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: { position: 'absolute', top: 0, bottom: 0, maxWidth: '85%' },
});
