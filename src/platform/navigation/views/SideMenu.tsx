import { type ReactNode, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SIDE_MENU_WIDTH, TOP_BAR_HEIGHT } from '../dimensions';
import type { Side } from '../types';
import { Pane } from './Pane';
import { useTabBarHeight } from './TabBar';
import { useDrawerAnimation } from './useDrawerAnimation';

interface Props {
  side: Side;
  isOpen: boolean;
  /** A drag from the screen's edge opens the menu. */
  canDrag: boolean;
  menu: ReactNode;
  children: ReactNode;
  onChange: (isOpen: boolean) => void;
}

export function SideMenu({ side, isOpen, canDrag, menu, children, onChange }: Props) {
  const { position, shift, isFullyClosed, panHandlers } = useDrawerAnimation({
    side,
    isOpen,
    onChange,
  });
  // The buttons of the bars extend to the edge, where the drag area would take their taps.
  const betweenBars = { top: useSafeAreaInsets().top + TOP_BAR_HEIGHT, bottom: useTabBarHeight() };
  const [hasOpened, setHasOpened] = useState(false);
  if (!isFullyClosed && !hasOpened) setHasOpened(true);

  return (
    <View style={styles.fill}>
      <Animated.View style={[styles.fill, shift(0, SIDE_MENU_WIDTH / 3)]}>
        <Pane isShown isInert={isOpen}>
          {children}
        </Pane>
      </Animated.View>
      {canDrag && !isOpen && (
        <View style={[styles.edge, betweenBars, { [side]: 0 }]} {...panHandlers} />
      )}
      {hasOpened && (
        <View
          style={[StyleSheet.absoluteFill, isFullyClosed && styles.hidden]}
          aria-hidden={!isOpen}
          {...(isOpen && panHandlers)}
        >
          <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: position }]}>
            <Pressable
              style={styles.fill}
              accessible={false}
              tabIndex={-1}
              onPress={() => onChange(false)}
            />
          </Animated.View>
          <Animated.View
            style={[
              styles.panel,
              !isOpen && styles.closing,
              { [side]: 0 },
              shift(-SIDE_MENU_WIDTH, 0),
            ]}
          >
            {menu}
          </Animated.View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Narrow, because it also takes the taps on an inline player's buttons.
  edge: {
    position: 'absolute',
    width: 12,
    // A mouse drag would otherwise select text.
    userSelect: 'none',
  },
  // The second tap of a double tap then lands on the backdrop, not on an entry or the content.
  closing: { pointerEvents: 'none' },
  hidden: { display: 'none' },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: { position: 'absolute', top: 0, bottom: 0, width: SIDE_MENU_WIDTH, maxWidth: '85%' },
});
