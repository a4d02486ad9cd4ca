/*
 * Renders a paragraph in the theme's font. The component gets the styles for the realm's current
 * theme and layers them: the shared text style, the variant for `textType`, `textAlign`, and last
 * the caller's `style`, so that a later entry wins over an earlier one.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { perTheme } from './perTheme';
import { StyleMetrics } from './StyleMetrics';
import { VLKText } from './VLKText';

interface Props {
  children: string;
  textType?: 'regular' | 'bold';
  textAlign?: TextStyle['textAlign'];
  /** Truncates the text after `numberOfLines`. */
  ellipsise?: boolean;
  /**
   * Has no effect without `ellipsise`; the text then wraps freely.
   */
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

export function BodyText({
  children,
  textType = 'bold',
  textAlign,
  ellipsise = false,
  numberOfLines = 3,
  style,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <VLKText
      numberOfLines={ellipsise ? numberOfLines : undefined}
      ellipsizeMode="tail"
      style={[
        styles.text,
        textType === 'regular' ? styles.regular : styles.bold,
        { textAlign },
        style,
      ]}
    >
      {children}
    </VLKText>
  );
}

/**
 * `regular` overrides the shared colour and size, while `bold` adds only a line height: a font
 * size of 20 would give 28.
 */
const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    text: {
      marginBottom: StyleMetrics.FONT_SIZE,
      color: StyleMetrics.TEXT_COLOR,
      fontFamily: fonts.tertiaryName,
      fontSize: StyleMetrics.FONT_SIZE,
    },
    bold: { lineHeight: 1.4 * StyleMetrics.FONT_SIZE },
    regular: {
      color: 'rgba(255, 255, 255, 0.6)',
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      lineHeight: 1.2 * StyleMetrics.FONT_SIZE_SMALL,
    },
  }),
);
