import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { white } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getTime } from '@/services/dates';
import { EPG_TIMEBAR_HEIGHT, EPG_TIMESLOT_WIDTH, TIMESLOT_DURATION } from './layout';

interface Props {
  /** The time at x = 0. */
  from: number;
  /** The range of slots to render, counted from x = 0; `end` is exclusive. */
  first: number;
  end: number;
  small?: boolean;
}

/** The half-hour labels. Like the cells they count from `from`, so a clock change shifts neither. */
export const EPGTimebar = memo(function EPGTimebar({ from, first, end, small = false }: Props) {
  const styles = buildStyles(useRealm().theme);
  const slots = Array.from({ length: end - first }, (_, index) => first + index);
  return (
    <View style={styles.bar} aria-hidden>
      {slots.map(slot => (
        <Mark key={slot} slot={slot} time={from + slot * TIMESLOT_DURATION} small={small} />
      ))}
    </View>
  );
});

const Mark = memo(function Mark(props: { slot: number; time: number; small: boolean }) {
  const { slot, time, small } = props;
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[small ? styles.smallMark : styles.mark, { start: slot * EPG_TIMESLOT_WIDTH }]}>
      <VLKText style={small ? styles.smallText : styles.text}>{getTime(time)}</VLKText>
    </View>
  );
});

const mark = {
  position: 'absolute',
  width: EPG_TIMESLOT_WIDTH,
  height: EPG_TIMEBAR_HEIGHT,
  alignItems: 'flex-start',
} as const;

const buildStyles = perTheme(({ fonts }) =>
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
