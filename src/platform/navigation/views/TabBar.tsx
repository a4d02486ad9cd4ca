import { useEffect, useState } from 'react';
import { Animated, Image, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR_HEIGHT } from '../measures';
import { pressTab } from '../port';
import type { Options } from '../types';

export function useTabBarHeight() {
  return TAB_BAR_HEIGHT + useSafeAreaInsets().bottom;
}

interface Props {
  tabs: { key: string; options: Options }[];
  selected: number;
  /** Those of the page on top, which may want the bar away. */
  options: Options['bottomTabs'];
}

export function TabBar({ tabs, selected, options = {} }: Props) {
  const { visible = true, animate = true, backgroundColor } = options;
  const height = useTabBarHeight();
  const [shift] = useState(() => new Animated.Value(visible ? 0 : 1));

  useEffect(() => {
    const motion = Animated.timing(shift, {
      toValue: visible ? 0 : 1,
      duration: animate ? 200 : 0,
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start();
    return () => motion.stop();
  }, [visible, animate, shift]);

  const translateY = shift.interpolate({ inputRange: [0, 1], outputRange: [0, height] });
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
          isReachable={visible}
          onPress={() => pressTab(index)}
        />
      ))}
    </Animated.View>
  );
}

interface TabProps {
  options: Options['bottomTab'];
  isSelected: boolean;
  isReachable: boolean;
  onPress: () => void;
}

function Tab({ options = {}, isSelected, isReachable, onPress }: TabProps) {
  const { text, icon, selectedIcon, iconColor, selectedIconColor, selectedTextColor } = options;
  const { color = '#FFFFFF', fontFamily, fontSize, fontWeight, testID } = options;
  const textColor = isSelected ? (selectedTextColor ?? color) : color;
  const tintColor = isSelected ? (selectedIconColor ?? textColor) : (iconColor ?? color);
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={text}
      aria-selected={isSelected}
      focusable={isReachable}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
    >
      {icon && (
        <View style={styles.icon}>
          {/* Both are there from the start: the other one may be wanted when the device is offline. */}
          {[icon, selectedIcon ?? icon].map((source, index) => (
            <Image
              key={index === 0 ? 'icon' : 'selected'}
              source={source}
              tintColor={tintColor}
              style={[styles.picture, isSelected !== (index === 1) && styles.unseen]}
              resizeMode="contain"
            />
          ))}
        </View>
      )}
      {!!text && (
        <Text
          numberOfLines={1}
          style={[styles.label, { color: textColor, fontFamily, fontSize, fontWeight }]}
        >
          {text}
        </Text>
      )}
    </Pressable>
  );
}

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
    paddingHorizontal: 2,
    // The frame of what has the focus stays on the screen.
    outlineOffset: -2,
  },
  pressed: { opacity: 0.6 },
  icon: { width: 24, height: 24 },
  picture: { position: 'absolute', width: 24, height: 24 },
  unseen: { opacity: 0 },
  label: { fontSize: 10, fontWeight: 'bold' },
});
