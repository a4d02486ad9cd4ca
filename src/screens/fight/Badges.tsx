import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { perTheme } from '@/components/ui/perTheme';
import { em, StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';

export function LiveNow({ style }: { style?: StyleProp<TextStyle> }) {
  const styles = buildStyles(useRealm().theme);
  return <VLKText style={[styles.liveNow, style]}>{getLabel('liveNow').toUpperCase()}</VLKText>;
}

/** Sits at the bottom of its parent. */
export function WinnerBadge({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.winnerPosition, style]}>
      <VLKText style={styles.winner}>{getLabel('winner').toUpperCase()}</VLKText>
    </View>
  );
}

const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    liveNow: {
      color: StyleMetrics.ERROR_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    winnerPosition: { position: 'absolute', bottom: 0, start: 0, end: 0, alignItems: 'center' },
    winner: {
      paddingHorizontal: StyleMetrics.GUTTER_X_SMALL,
      paddingVertical: 2,
      backgroundColor: colors.primary,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLEST,
      // The Arabic font's own line height would cover the fighter's face.
      lineHeight: em(0.85),
    },
  }),
);
