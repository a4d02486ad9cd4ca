/*
 * Lists the facts of a match, from its date to its attendance, as labelled lines.
 */
import { View } from 'react-native';
import { VideoInfoLine } from '@/components/ui/VideoInfoLine';
import { convertISOToUnix, getDate, getTime } from '@/services/dates';
import { groupNumberByThousands } from '@/services/numberFormats';
import { styles } from './styles';
import type { MatchTabProps } from './types';

export function InfoTab({ data }: MatchTabProps) {
  // The empty object lets the tab render before there is a match; each value is then undefined.
  const { kickOffDate, venue, competition, referee, totalAttendance } = data?.matchData ?? {};
  // A missing kick-off is not converted, an empty sponsor name falls back to the plain name, and
  // an attendance of 0 hides its line.
  return (
    <View style={styles.inset}>
      <VideoInfoLine label="date" value={kickOffDate && getDate(convertISOToUnix(kickOffDate))} />
      <VideoInfoLine
        label="kickOff"
        value={kickOffDate && getTime(convertISOToUnix(kickOffDate))}
      />
      <VideoInfoLine label="stadium" value={venue?.stadium} />
      <VideoInfoLine
        label="competition"
        value={competition?.sponsorshipName || competition?.name}
      />
      <VideoInfoLine label="referee" value={referee} />
      {!!totalAttendance && (
        <VideoInfoLine label="attendance" value={groupNumberByThousands(totalAttendance)} />
      )}
    </View>
  );
}
