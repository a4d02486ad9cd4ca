/*
 * Draws one sign-in choice as a row with an icon and a label, or a loader in its place. Both
 * variants share the `slot` style, so they have the same width, minimum height and gap below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TouchableOpacityProps, View } from 'react-native';
import { Loader } from '@/components/ui/Loader';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';

/**
 * A minimum, not a fixed height: a label that takes two lines can make the button taller.
 */
export const LOGIN_OPTIONS_HEIGHT = 44;

/**
 * Other touchable props are spread last on the button, so a caller's `style` or
 * `accessibilityLabel` replaces the default. While loading they are unused, and nothing can be
 * pressed.
 */
interface Props extends TouchableOpacityProps {
  text: string;
  /**
   * The icon's column is at least 28 wide even when empty, so labels line up across options whose
   * icons are no wider than that.
   */
  icon?: ReactNode;
  /** Replaces the button with a loader. */
  isLoading?: boolean;
}

/** The white button of a sign-in provider, with the gap below it. */
export const LoginOption = ({ text, icon, isLoading, ...props }: Props) =>
  isLoading ? (
    <View style={styles.slot}>
      <Loader />
    </View>
  ) : (
    <Touchable
      activeOpacity={0.7}
      accessibilityRole="button"
      accessibilityLabel={text}
      style={[styles.slot, styles.button]}
      {...props}
    >
      <View style={styles.icon}>{icon}</View>
      <VLKText numberOfLines={2} adjustsFontSizeToFit style={styles.text}>
        {text}
      </VLKText>
    </Touchable>
  );

const { BLACK_COLOR, GUTTER, GUTTER_SMALL } = StyleMetrics;

/**
 * The component above can refer to this constant because it reads it on rendering, after the
 * module has loaded.
 */
const styles = StyleSheet.create({
  slot: { width: '100%', minHeight: LOGIN_OPTIONS_HEIGHT, marginBottom: GUTTER_SMALL },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: BLACK_COLOR,
    backgroundColor: StyleMetrics.WHITE_COLOR,
  },
  icon: { minWidth: 28, alignItems: 'center', marginStart: 1.2 * GUTTER },
  text: {
    flexShrink: 1,
    marginHorizontal: GUTTER_SMALL,
    marginVertical: 4,
    color: BLACK_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_TITLE,
    fontWeight: '500',
  },
});
