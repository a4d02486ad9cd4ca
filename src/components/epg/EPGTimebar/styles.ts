import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { EPG_TIMEBAR_HEIGHT, EPG_TIMESLOT_WIDTH } from '../layout';

const mark = {
  position: 'absolute',
  width: EPG_TIMESLOT_WIDTH,
  height: EPG_TIMEBAR_HEIGHT,
  alignItems: 'flex-start',
} as const;

export const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    bar: { height: EPG_TIMEBAR_HEIGHT },
    mark: {
      ...mark,
      paddingHorizontal: StyleMetrics.GUTTER_SMALL,
      borderEndWidth: StyleSheet.hairlineWidth,
      borderColor: white(0.5),
    },
    smallMark: { ...mark, paddingTop: StyleMetrics.GUTTER_SMALL },
    text: {
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    smallText: {
      color: white(0.8),
      fontFamily: fonts.tertiaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLEST,
    },
  }),
);
