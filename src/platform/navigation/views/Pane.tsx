import { type ReactNode, useLayoutEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

interface Props {
  isShown: boolean;
  isInert: boolean;
  /** The children are laid out even while the pane is hidden. */
  keepsLayout?: boolean;
  /** Touches that miss the children reach the views below. */
  passesTouches?: boolean;
  children: ReactNode;
}

export function Pane({ isShown, isInert, keepsLayout, passesTouches, children }: Props) {
  // The keyboard would otherwise stay open over the view that now covers this pane.
  useLayoutEffect(() => {
    if (isInert) Keyboard.dismiss();
  }, [isInert]);

  return (
    <View
      // A flattened pane would detach and re-attach its native screens whenever it stops being inert.
      collapsable={false}
      style={[
        StyleSheet.absoluteFill,
        passesTouches && styles.passThrough,
        isInert && styles.inert,
        !isShown && (keepsLayout ? styles.invisible : styles.hidden),
      ]}
      accessibilityElementsHidden={isInert}
      importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  passThrough: { pointerEvents: 'box-none' },
  inert: { pointerEvents: 'none' },
  invisible: { opacity: 0 },
  hidden: { display: 'none' },
});
