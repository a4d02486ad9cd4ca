import { type Ref, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getLabel } from '@/services/translations';

interface Props {
  ref?: Ref<View>;
  onTap(): void;
  onFocus(): void;
}

/** Makes the video a touch target, and lets the keyboard reveal the controls. */
export function TapSurface({ ref, onTap, onFocus }: Props) {
  // A mouse press also moves the focus, and must not show the controls before it toggles them.
  const isPressed = useRef(false);

  function rememberPress() {
    isPressed.current = true;
    return false;
  }

  function handlePress() {
    isPressed.current = false;
    onTap();
  }

  return (
    <View style={StyleSheet.absoluteFill} onStartShouldSetResponderCapture={rememberPress}>
      <Pressable
        ref={ref}
        accessibilityRole="button"
        aria-label={getLabel('playerControls')}
        style={styles.surface}
        onPress={handlePress}
        onFocus={() => !isPressed.current && onFocus()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ surface: { flex: 1, cursor: 'auto' } });
