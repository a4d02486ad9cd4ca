import type { Ref } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { isFocusedByKey } from '@/components/hooks/isFocusedByKey';
import { getLabel } from '@/services/translations';

interface Props {
  ref?: Ref<View>;
  show(): void;
  toggle(): void;
}

const isMouse = (event: object) => 'pointerType' in event && event.pointerType === 'mouse';

/** Makes the video a touch target, and lets the keyboard reveal the controls. */
export const TapSurface = ({ ref, show, toggle }: Props) => (
  <Pressable
    ref={ref}
    accessibilityRole="button"
    aria-label={getLabel('playerControls')}
    style={styles.surface}
    // A mouse shows the controls as it moves, so they must not vanish under its click.
    onPress={({ nativeEvent }) => (isMouse(nativeEvent) ? show() : toggle())}
    // A touch also moves the focus, and must not show the controls before it toggles them.
    onFocus={({ target }) => isFocusedByKey(target) && show()}
  />
);

const styles = StyleSheet.create({ surface: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
