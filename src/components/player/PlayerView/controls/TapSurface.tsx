import { useRef } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { isFocusedByKey, returnFocus } from '@/platform/focus';
import { getLabel } from '@/services/translations';

interface Props {
  /** A menu or a panel is open. */
  isCovered: boolean;
  show(): void;
  toggle(): void;
}

const isMouse = (event: object) => 'pointerType' in event && event.pointerType === 'mouse';

/** Makes the video a touch target, and lets the keyboard reveal the controls. */
export function TapSurface({ isCovered, show, toggle }: Props) {
  const surface = useRef<View>(null);
  useOnFinished(isCovered, () => returnFocus(surface.current));
  return (
    <Pressable
      ref={surface}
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
}

const styles = StyleSheet.create({
  // The player would clip a focus ring around the surface.
  surface: { ...StyleSheet.absoluteFill, cursor: 'auto', outlineOffset: -4 },
});
