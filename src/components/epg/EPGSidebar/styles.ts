import { StyleSheet } from 'react-native';
import { white, withOpacity } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import {
  EPG_CATEGORY_SEPARATOR,
  EPG_CHANNEL_HEIGHT,
  EPG_CHANNEL_WIDTH,
  EPG_PROGRAMME_SPACING,
  EPG_SIDEBAR_LEFT_PADDING,
  EPG_SIDEBAR_RIGHT_PADDING,
  EPG_SIDEBAR_SEPARATOR_WIDTH,
  EPG_SIDEBAR_WIDTH,
  EPG_TIMEBAR_HEIGHT,
} from '../layout';

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    column: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      start: 0,
      width: EPG_SIDEBAR_WIDTH,
      backgroundColor: colors.background,
    },
    fade: { start: EPG_SIDEBAR_WIDTH, width: EPG_SIDEBAR_SEPARATOR_WIDTH },
    channel: { position: 'absolute', start: EPG_SIDEBAR_LEFT_PADDING },
    logo: { width: EPG_CHANNEL_WIDTH, height: EPG_CHANNEL_HEIGHT },
    lock: {
      ...StyleSheet.absoluteFill,
      ...centred,
      backgroundColor: withOpacity(colors.background, 0.5),
    },
    heading: {
      position: 'absolute',
      top: -EPG_CATEGORY_SEPARATOR,
      start: EPG_PROGRAMME_SPACING,
      width: EPG_CHANNEL_WIDTH + EPG_SIDEBAR_RIGHT_PADDING - EPG_PROGRAMME_SPACING,
      height: EPG_CATEGORY_SEPARATOR,
      justifyContent: 'flex-end',
    },
    headingText: {
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      lineHeight: 1.3 * StyleMetrics.FONT_SIZE_SMALL,
    },
    nowBox: {
      ...centred,
      position: 'absolute',
      start: EPG_SIDEBAR_LEFT_PADDING,
      width: EPG_CHANNEL_WIDTH,
      height: EPG_TIMEBAR_HEIGHT,
    },
    nowButton: {
      ...centred,
      width: EPG_TIMEBAR_HEIGHT,
      height: EPG_TIMEBAR_HEIGHT,
      borderRadius: EPG_TIMEBAR_HEIGHT / 2,
      backgroundColor: white(0.8),
    },
    mirrored: { transform: [{ scaleX: -1 }] },
  }),
);
