import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { EPG_CHANNEL_HEIGHT, EPG_PROGRAMME_SPACING } from '../layout';

const { FONT_SIZE_SMALLER, FONT_SIZE_SMALLEST, WHITE_COLOR } = StyleMetrics;

const icon = {
  width: 16,
  height: 16,
  borderRadius: 8,
  alignItems: 'center',
  justifyContent: 'center',
  opacity: 0.8,
} as const;

export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    cell: {
      position: 'absolute',
      height: EPG_CHANNEL_HEIGHT,
      padding: EPG_PROGRAMME_SPACING,
      backgroundColor: colors.background,
    },
    box: {
      flex: 1,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: white(0.15),
      overflow: 'hidden',
    },
    live: { backgroundColor: white(0.3) },
    // Padding would make a short programme wider than its time.
    content: { position: 'absolute', top: 8, bottom: 8, end: 6, gap: 4, alignItems: 'flex-start' },
    title: {
      maxWidth: '100%',
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: FONT_SIZE_SMALLER,
      lineHeight: 1.4 * FONT_SIZE_SMALLER,
    },
    details: {
      maxWidth: '100%',
      minHeight: icon.height,
      flexDirection: 'row',
      alignItems: 'center',
      gap: StyleMetrics.GUTTER_X_SMALL,
    },
    rating: { paddingVertical: 1, backgroundColor: white(0.2) },
    ratingText: {
      color: WHITE_COLOR,
      fontSize: FONT_SIZE_SMALLEST,
      lineHeight: 1.4 * FONT_SIZE_SMALLEST,
    },
    times: {
      flexShrink: 1,
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALLEST,
    },
    playIcon: { ...icon, borderWidth: StyleSheet.hairlineWidth, borderColor: WHITE_COLOR },
    catchUpIcon: { ...icon, backgroundColor: colors.primary },
  }),
);
