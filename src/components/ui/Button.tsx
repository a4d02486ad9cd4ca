/*
 * Draws a button in one of three forms. `Button` picks the form from its props on every render: a
 * loader while loading, a bare icon, or the full button with icon and text. All three start from
 * the `frame` style and so share a minimum height and margins. Only the full button animates a
 * change of `disabled`, through a single level between 0 and 1 that drives both its colours and
 * its opacity.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { getLabel } from '@/services/translations';
import { Icon, type IconName } from './Icon';
import { Loader } from './Loader';
import { perTheme } from './perTheme';
import { StyleMetrics } from './StyleMetrics';
import { PRESSED_OPACITY, Touchable } from './Touchable';
import { VLKText } from './VLKText';

interface Props {
  /**
   * When omitted, the full button shows the translated `buttonText` label, and the icon-only
   * button is announced by its icon's name.
   */
  text?: string;
  primary?: boolean;
  secondary?: boolean;
  fullWidth?: boolean;
  disabled?: boolean;
  loading?: boolean;
  iconOnly?: boolean;
  /** Once submitted, the icon replaces the text. */
  submitState?: { submitted: boolean; icon?: IconName };
  icon?: IconName;
  iconFill?: string;
  iconWidth?: number;
  iconHeight?: number;
  onPress?: () => void;
  /** Fires on touch down and disables `onPress`. */
  onPressIn?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const AnimatedTouchable = Animated.createAnimatedComponent(TouchableOpacity);

export function Button(props: Props) {
  // Loading wins over `iconOnly`. It also unmounts the full button, so the enable level starts
  // afresh afterwards, without animating a change of `disabled` made in the meantime.
  if (props.loading) return <LoadingButton {...props} />;
  return props.iconOnly ? <IconOnlyButton {...props} /> : <FullButton {...props} />;
}

/**
 * A plain view without handlers, so presses do nothing while loading. The `loading` style follows
 * the frame to make its background and border transparent.
 */
function LoadingButton({ fullWidth, style, testID }: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View
      style={[styles.frame, fullWidth && styles.fullWidth, styles.loading, style]}
      testID={testID}
    >
      <Loader />
    </View>
  );
}

/**
 * The `secondary` style follows `primary` in the list, so a disabled button turns dark grey even
 * if it is primary.
 */
function IconOnlyButton({ icon = '', text, iconWidth, iconHeight, ...props }: Props) {
  const styles = buildStyles(useRealm().theme);
  const { primary, secondary, disabled } = props;
  return (
    <Touchable
      onPress={props.onPress}
      disabled={disabled}
      testID={props.testID}
      accessibilityRole="button"
      accessibilityLabel={text ?? icon}
      style={[
        styles.frame,
        styles.bare,
        primary && styles.primary,
        (secondary || disabled) && styles.secondary,
        props.style,
      ]}
    >
      <Icon icon={icon} fill={StyleMetrics.WHITE_COLOR} width={iconWidth} height={iconHeight} />
    </Touchable>
  );
}

function FullButton({
  text = getLabel('buttonText'),
  icon,
  iconFill = '#FFFFFF',
  iconWidth = StyleMetrics.FONT_SIZE,
  iconHeight = StyleMetrics.FONT_SIZE,
  submitState: { submitted, icon: submitIcon = 'Tick' } = { submitted: false },
  primary,
  fullWidth,
  disabled = false,
  ...props
}: Props) {
  const { theme } = useRealm();
  const styles = buildStyles(theme);
  const level = useEnableLevel(disabled);
  // Without `primary` both ends are the same grey, so only the opacity changes.
  const color = level.interpolate({
    inputRange: [0, 1],
    outputRange: [
      StyleMetrics.DARK_GREY_COLOR,
      primary ? theme.colors.primary : StyleMetrics.DARK_GREY_COLOR,
    ],
  });
  // This fades the row inside the button and not the frame, whose opacity the touchable itself
  // changes during a press. At level 0.5 the row's opacity is 0.9.
  const opacity = level.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] });
  // A submitted button without an icon in `submitState` shows `Tick`, even if it had no icon
  // before.
  const shownIcon = submitted ? submitIcon : icon;

  return (
    <AnimatedTouchable
      activeOpacity={PRESSED_OPACITY}
      onPress={props.onPressIn ? undefined : props.onPress}
      onPressIn={props.onPressIn}
      delayPressIn={0}
      disabled={disabled}
      testID={props.testID}
      accessibilityRole="button"
      accessibilityLabel={text}
      style={[
        styles.frame,
        fullWidth && styles.fullWidth,
        { backgroundColor: color, borderColor: color },
        props.style,
      ]}
    >
      <Animated.View style={[styles.row, { opacity }, props.textContainerStyle]}>
        {shownIcon && (
          <Icon
            icon={shownIcon}
            fill={iconFill}
            width={iconWidth}
            height={iconHeight}
            textStyle={props.textStyle}
          />
        )}
        {!submitted && !!text && (
          <VLKText
            numberOfLines={2}
            style={[styles.text, fullWidth && styles.fullWidthText, props.textStyle]}
          >
            {text.toUpperCase()}
          </VLKText>
        )}
      </Animated.View>
    </AnimatedTouchable>
  );
}

/** Animates between 0 (disabled) and 1 (enabled), except on mount. */
function useEnableLevel(disabled: boolean) {
  // The initialiser runs once, so the same animated value lives through all renders.
  const [level] = useState(() => new Animated.Value(disabled ? 0 : 1));
  const wasDisabled = useRef(disabled);

  useEffect(() => {
    // On mount both are equal, so nothing moves. Later the ref holds the last state acted upon, so
    // the animation starts only on a real change.
    if (wasDisabled.current === disabled) return;
    wasDisabled.current = disabled;
    // The native driver cannot animate colors.
    Animated.timing(level, {
      toValue: disabled ? 0 : 1,
      duration: 300,
      useNativeDriver: false,
    }).start();
  }, [disabled, level]);
  return level;
}

/**
 * Margins of half a `PADDING` on either side put one whole `PADDING` between two buttons in a row.
 * The text may shrink, so a long label wraps beside the icon instead of pushing past the edge.
 */
const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    frame: {
      minHeight: 3 * StyleMetrics.FONT_SIZE,
      justifyContent: 'center',
      paddingHorizontal: StyleMetrics.PADDING,
      // This padding only shows when the text wraps.
      paddingVertical: StyleMetrics.GUTTER_XX_SMALL,
      marginHorizontal: StyleMetrics.PADDING / 2,
      marginBottom: StyleMetrics.FONT_SIZE,
      borderWidth: 1,
      borderRadius: StyleMetrics.BORDER_RADIUS,
    },
    // Less padding leaves room for a long word in a row of two buttons.
    fullWidth: { flex: 1, width: '100%', paddingHorizontal: StyleMetrics.GUTTER_X_SMALL },
    loading: { backgroundColor: 'transparent', borderColor: 'transparent' },
    bare: {
      alignItems: 'center',
      backgroundColor: 'transparent',
      borderColor: StyleMetrics.BUTTON_BORDER_COLOR,
    },
    primary: { backgroundColor: colors.primary, borderColor: colors.primary },
    secondary: {
      backgroundColor: StyleMetrics.DARK_GREY_COLOR,
      borderColor: StyleMetrics.DARK_GREY_COLOR,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    text: {
      flexShrink: 1,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    fullWidthText: { fontSize: StyleMetrics.FONT_SIZE_TITLE, letterSpacing: 1 },
  }),
);
