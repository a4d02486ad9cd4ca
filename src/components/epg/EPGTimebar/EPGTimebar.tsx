import { memo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { getTime } from '@/services/dates';
import { EPG_TIMESLOT_WIDTH, TIMESLOT_DURATION } from '../layout';
import { buildStyles } from './styles';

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
