/*
 * Draws the two kinds of button for a bar: a back arrow whose press goes to the parent's callback,
 * and an option-defined button whose press goes through the port with the ids of its owner and
 * itself. Both take their touch area and pressed fade from one shared style function.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { TOUCH_SIZE } from '../dimensions';
import { pressButton } from '../port';
import { getBarNode } from '../resolveOptions';
import type { ComponentNode } from '../tree';
import type { BarButton, TopBarOptions } from '../types';
import { ComponentView } from './ComponentView';

interface BackButtonProps {
  options: NonNullable<TopBarOptions['backButton']>;
  isRtl: boolean;
  onPress: () => void;
}

export function BackButton({ options, isRtl, onPress }: BackButtonProps) {
  const { color, testID, accessibilityLabel = 'Back' } = options;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onPress}
      style={pressable}
    >
      <View style={[styles.arrow, isRtl && styles.arrowRtl, { borderColor: color }]} />
    </Pressable>
  );
}

export function Button({ owner, button }: { owner: ComponentNode; button: BarButton }) {
  // Without a label, the button's id is what a screen reader announces, for example "search".
  const { id, component, icon, color, testID, accessibilityLabel = id } = button;
  // A component button gets no `Pressable`, so `pressButton` is not called for it here, and its
  // icon, color and label are ignored.
  if (component) {
    return (
      <View testID={testID}>
        <ComponentView node={getBarNode(owner, id, component)} />
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={() => pressButton(owner.id, id)}
      style={pressable}
    >
      <Image source={icon} tintColor={color} style={styles.icon} resizeMode="contain" />
    </Pressable>
  );
}

const pressable = ({ pressed }: { pressed: boolean }) => [styles.button, pressed && styles.pressed];

/**
 * The arrow is a square with only top and left borders, so its corner points up-left: -45 degrees
 * turns it left, 135 degrees right.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: TOUCH_SIZE,
    height: TOUCH_SIZE,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOUCH_SIZE / 2,
  },
  pressed: { opacity: 0.5 },
  icon: { width: 24, height: 24 },
  arrow: {
    width: 12,
    height: 12,
    borderTopWidth: 2,
    borderLeftWidth: 2,
    transform: [{ translateX: 3 }, { rotate: '-45deg' }],
  },
  arrowRtl: { transform: [{ translateX: -3 }, { rotate: '135deg' }] },
});
