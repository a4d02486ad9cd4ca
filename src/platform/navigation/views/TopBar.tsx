import { memo } from 'react';
import { Image, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { barPlace } from '../effective';
import { leave } from '../goBack';
import { TOP_BAR_HEIGHT, TOUCH_SIZE } from '../measures';
import { pressButton } from '../port';
import type { Placed } from '../tree';
import type { BarButton, TopBarOptions } from '../types';
import { PlacedView } from './PlacedView';

/** How much of the page the bar takes, or would take if content did not run beneath it. */
export function useTopBarHeight({ visible = true, height = TOP_BAR_HEIGHT }: TopBarOptions) {
  const { top } = useSafeAreaInsets();
  if (!visible || height === 0) return 0;
  // Elsewhere the whole app begins below the status bar.
  return height + (Platform.OS === 'ios' ? top : 0);
}

interface Props {
  owner: Placed;
  options: TopBarOptions;
  height: number;
  hasBackButton: boolean;
  isRtl: boolean;
}

export const TopBar = memo(function TopBar({
  owner,
  options,
  height,
  hasBackButton,
  isRtl,
}: Props) {
  const { title = {}, leftButtons = [], rightButtons = [], backButton = {}, background } = options;
  const color = title.color ?? '#FFFFFF';
  const showsBackButton = hasBackButton && backButton.visible !== false && leftButtons.length === 0;
  const isFilled = title.component?.alignment === 'fill';
  const drawButton = (button: BarButton) => (
    <Button key={button.id} owner={owner} button={{ color, ...button }} />
  );

  return (
    <View style={[styles.bar, { height, backgroundColor: background?.color }]}>
      <View style={[styles.side, !isFilled && styles.balanced]}>
        {showsBackButton && (
          <BackButton
            options={{ color, ...backButton }}
            isRtl={isRtl}
            onPress={() => leave(owner.id)}
          />
        )}
        {leftButtons.map(drawButton)}
      </View>
      <View style={[styles.middle, isFilled && styles.filled]}>
        {title.component ? (
          <PlacedView placed={barPlace(owner, 'title', title.component)} />
        ) : (
          <Titles options={options} color={color} />
        )}
      </View>
      <View style={[styles.side, styles.end, !isFilled && styles.balanced]}>
        {rightButtons.map(drawButton)}
      </View>
    </View>
  );
});

function Titles({ options, color }: { options: TopBarOptions; color: string }) {
  const { title, subtitle, testID } = options;
  if (!title?.text) return null;
  const { text, component: _, ...titleStyle } = title;
  const { text: subtitleText, ...subtitleStyle } = subtitle ?? {};
  return (
    <View testID={testID}>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, { color }, titleStyle]}
      >
        {text}
      </Text>
      {!!subtitleText && (
        <Text numberOfLines={1} style={[styles.subtitle, { color }, subtitleStyle]}>
          {subtitleText}
        </Text>
      )}
    </View>
  );
}

interface BackButtonProps {
  options: NonNullable<TopBarOptions['backButton']>;
  isRtl: boolean;
  onPress: () => void;
}

function BackButton({ options, isRtl, onPress }: BackButtonProps) {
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

function Button({ owner, button }: { owner: Placed; button: BarButton }) {
  const { id, component, icon, text, color, enabled = true, testID, accessibilityLabel } = button;
  if (component) {
    return <PlacedView placed={barPlace(owner, id, component)} />;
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
        <Text style={[styles.buttonText, { color }]}>{text}</Text>
      )}
    </Pressable>
  );
}

const pressable = ({ pressed }: { pressed: boolean }) => [styles.button, pressed && styles.pressed];

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: 4,
    // Between its parts, touches reach the content beneath.
    pointerEvents: 'box-none',
  },
  side: {
    flexDirection: 'row',
    alignItems: 'center',
    height: TOP_BAR_HEIGHT,
    minWidth: 8,
    pointerEvents: 'box-none',
  },
  // Both sides grow alike, so that the title stands in the middle of the screen.
  balanced: { flexGrow: 1, flexBasis: 0 },
  end: { justifyContent: 'flex-end' },
  middle: {
    pointerEvents: 'box-none',
    flexShrink: 1,
    maxWidth: '56%',
    height: TOP_BAR_HEIGHT,
    justifyContent: 'center',
  },
  filled: { flexGrow: 1, maxWidth: '100%' },
  title: { fontSize: 16, textAlign: 'center' },
  subtitle: { fontSize: 12, textAlign: 'center', opacity: 0.8 },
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
  buttonText: { fontSize: 14, fontWeight: 'bold' },
  arrow: {
    width: 12,
    height: 12,
    borderTopWidth: 2,
    borderLeftWidth: 2,
    transform: [{ translateX: 3 }, { rotate: '-45deg' }],
  },
  arrowRtl: { transform: [{ translateX: -3 }, { rotate: '135deg' }] },
});
