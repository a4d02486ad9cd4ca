import type { Ref } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { isFocusedByKey } from '@/platform/focus';
import { getLabel } from '@/services/translations';

interface Props {
  ref?: Ref<View>;
  isCovered: boolean;
  show(): void;
  toggle(): void;
}

const isMouse = (event: object) => 'pointerType' in event && event.pointerType === 'mouse';

/** Makes the video a touch target, and lets the keyboard reveal the controls. */
export const TapSurface = ({ ref, isCovered, show, toggle }: Props) => (
  <Pressable
    ref={ref}
    accessibilityRole="button"
    aria-label={getLabel('playerControls')}
    aria-hidden={isCovered}
    tabIndex={isCovered ? -1 : 0}
    style={styles.surface}
    // A mouse shows the controls as it moves, so they must not vanish under its click.
    onPress={({ nativeEvent }) => (isMouse(nativeEvent) ? show() : toggle())}
    // A touch also moves the focus, and must not show the controls before it toggles them.
    onFocus={({ target }) => isFocusedByKey(target) && show()}
  />
);

const styles = StyleSheet.create({
  // The player would clip a focus ring around the surface.
  surface: { ...StyleSheet.absoluteFill, cursor: 'auto', outlineOffset: -4 },
});
