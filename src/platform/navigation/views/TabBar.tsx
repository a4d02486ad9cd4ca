/*
 * Draws the row of tabs at the bottom of a root and reports presses to the navigation port. The
 * bar's look and visibility come from the options of the screen on show, while each tab's look
 * comes from its own options. The bar is positioned absolutely, so views that must not be covered
 * pad themselves by `useTabBarHeight`. A hidden bar stays mounted and is only moved out of sight.
 */
import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { Animated, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
import { TAB_BAR_HEIGHT } from '../dimensions';
import { pressTab } from '../port';
import type { Options } from '../types';
import { useAnimatedTarget } from './useAnimatedTarget';

export function useTabBarHeight() {
  // The bottom inset is part of the height, so the bar's background reaches the screen's edge
  // while the tabs keep to the upper part.
  return TAB_BAR_HEIGHT + useSafeAreaInsets().bottom;
}

interface Props {
  tabs: { key: string; options: Options }[];
  /**
   * Index into `tabs`; the same index is passed to `pressTab`.
   */
  selected: number;
  options: Options['bottomTabs'];
}

export function TabBar({ tabs, selected, options = {} }: Props) {
  const { visible = true, backgroundColor } = options;
  const height = useTabBarHeight();
  // 0 is the resting place and 1 is fully hidden.
  const shift = useAnimatedTarget(visible ? 0 : 1);
  // With a bottom inset of 34 the bar moves down by `TAB_BAR_HEIGHT` + 34, its entire height, so
  // no strip of it remains in view.
  const translateY = shift.interpolate({ inputRange: [0, 1], outputRange: [0, height] });
  // While hidden the bar is still rendered, so touches, screen readers and keyboard focus are each
  // turned off separately.
  return (
    <Animated.View
      accessibilityRole="tablist"
      aria-hidden={!visible}
      style={[
        styles.bar,
        !visible && styles.hidden,
        { height, backgroundColor, transform: [{ translateY }] },
      ]}
    >
      {tabs.map((tab, index) => (
        <Tab
          key={tab.key}
          options={tab.options.bottomTab}
          isSelected={index === selected}
          isFocusable={visible}
          index={index}
        />
      ))}
    </Animated.View>
  );
}

interface TabProps {
  options: Options['bottomTab'];
  isSelected: boolean;
  isFocusable: boolean;
  index: number;
}

// Compared by value, because every navigation command resolves the options again.
const Tab = memo(function Tab({ options = {}, isSelected, isFocusable, index }: TabProps) {
  const { text, icon, selectedIcon, iconColor, selectedIconColor, selectedTextColor } = options;
  const { color = '#FFFFFF', fontFamily, fontSize, fontWeight, testID } = options;
  const textColor = isSelected ? (selectedTextColor ?? color) : color;
  // A selected icon follows the selected text unless it has a colour of its own. With only
  // `selectedTextColor` set to red, the selected tab has a red label and a red icon, and the
  // others have both in white, the default `color`.
  const tintColor = isSelected ? (selectedIconColor ?? textColor) : (iconColor ?? color);
  // The two images lie on top of each other and differ in opacity. In an unselected tab
  // `isSelected` is false: image 0 compares false with false and stays visible, image 1 compares
  // false with true and turns transparent. Selecting the tab reverses both.
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={text}
      aria-selected={isSelected}
      tabIndex={isFocusable ? 0 : -1}
      testID={testID}
      onPress={() => pressTab(index)}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
    >
      {icon && (
        <View style={styles.icon}>
          {/* Both icons load up front, because the device may be offline when the tab changes. */}
          {[icon, selectedIcon ?? icon].map((source, at) => (
            <Image
              key={at === 0 ? 'icon' : 'selected'}
              source={source}
              tintColor={tintColor}
              style={[styles.image, isSelected !== (at === 1) && styles.transparent]}
              resizeMode="contain"
            />
          ))}
        </View>
      )}
      {!!text && (
        <Text
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          numberOfLines={1}
          style={[styles.label, { color: textColor, fontFamily, fontSize, fontWeight }]}
        >
          {text}
        </Text>
      )}
    </Pressable>
  );
}, isEqual);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  hidden: { pointerEvents: 'none' },
  tab: {
    flex: 1,
    maxWidth: 168,
    height: TAB_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    // The inset keeps the focus ring on screen.
    outlineOffset: -2,
  },
  pressed: { opacity: 0.6 },
  icon: { width: 24, height: 24 },
  image: { position: 'absolute', width: 24, height: 24 },
  transparent: { opacity: 0 },
  label: { fontSize: 10, fontWeight: 'bold' },
});
