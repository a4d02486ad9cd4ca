import { type ReactNode, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import type { Side } from '../tree';
import { useMenuMotion } from './menuMotion';
import { Pane } from './Pane';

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

export function SideMenu({ side, width = 280, isOpen, onChange, ...props }: Props) {
  const { canDrag, isParallax, menu, children } = props;
  const { position, shift, isAway, panHandlers } = useMenuMotion({ side, width, isOpen, onChange });
  const [hasOpened, setHasOpened] = useState(false);
  if (!isAway && !hasOpened) setHasOpened(true);

  return (
    <View style={styles.whole}>
      <Animated.View style={[styles.whole, isParallax && shift(0, width / 3)]}>
        <Pane isShown isInert={isOpen}>
          {children}
        </Pane>
      </Animated.View>
      {canDrag && !isOpen && <View style={[styles.edge, { [side]: 0 }]} {...panHandlers} />}
      {hasOpened && (
        <View
          style={[StyleSheet.absoluteFill, !isOpen && styles.closing, isAway && styles.away]}
          aria-hidden={!isOpen}
          {...(isOpen && panHandlers)}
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
  // A mouse that drags would select the texts it passes.
  edge: { position: 'absolute', top: 0, bottom: 0, width: 20, userSelect: 'none' },
  closing: { pointerEvents: 'none' },
  away: { display: 'none' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: { position: 'absolute', top: 0, bottom: 0, maxWidth: '85%' },
});
