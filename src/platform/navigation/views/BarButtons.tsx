import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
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
  const { color, icon, testID, accessibilityLabel = 'Back' } = options;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onPress}
      style={pressable}
    >
      {icon ? (
        <Image source={icon} tintColor={color} style={styles.icon} resizeMode="contain" />
      ) : (
        <View style={[styles.arrow, isRtl && styles.arrowRtl, { borderColor: color }]} />
      )}
    </Pressable>
  );
}

export function Button({ owner, button }: { owner: ComponentNode; button: BarButton }) {
  const { id, component, icon, text, color, enabled = true, testID, accessibilityLabel } = button;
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
      accessibilityLabel={accessibilityLabel ?? text ?? id}
      testID={testID}
      disabled={!enabled}
      onPress={() => pressButton(owner.id, id)}
      style={state => [pressable(state), !enabled && styles.disabled]}
    >
      {icon ? (
        <Image source={icon} tintColor={color} style={styles.icon} resizeMode="contain" />
      ) : (
        <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={[styles.text, { color }]}>
          {text}
        </Text>
      )}
    </Pressable>
  );
}

const pressable = ({ pressed }: { pressed: boolean }) => [styles.button, pressed && styles.pressed];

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
  disabled: { opacity: 0.4 },
  icon: { width: 24, height: 24 },
  text: { fontSize: 14, fontWeight: 'bold' },
  arrow: {
    width: 12,
    height: 12,
    borderTopWidth: 2,
    borderLeftWidth: 2,
    transform: [{ translateX: 3 }, { rotate: '-45deg' }],
  },
  arrowRtl: { transform: [{ translateX: -3 }, { rotate: '135deg' }] },
});
