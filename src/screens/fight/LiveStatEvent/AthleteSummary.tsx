import { View } from 'react-native';
import type { FightCorner } from '@/api/fight/enumerations';
import { formatRecord } from '@/api/fight/fightLabels';
import type { LiveStatAthlete } from '@/api/liveStat';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { VLKText } from '@/components/ui/VLKText';
import { buildStyles } from './styles';

interface Props {
  athlete: LiveStatAthlete;
  corner: FightCorner;
  /** The lines below the name. Empty ones are left out. */
  details: (string | undefined)[];
  isLarge?: boolean;
}

export const describeAthlete = ({ description, record }: LiveStatAthlete) => [
  description?.toUpperCase(),
  record ? formatRecord(record) : '',
];

/** A fighter's name and details, aligned towards the opponent. */
export function AthleteSummary({ athlete, corner, details, isLarge }: Props) {
  const styles = buildStyles(useRealm().theme);
  const alignment = { textAlign: useTextAlign(corner === 'red' ? 'RIGHT' : 'LEFT') };
  const detailText = details.filter(Boolean).join('\n');
  return (
    <View style={styles.summary}>
      <VLKText numberOfLines={1} style={[styles.firstName, alignment]}>
        {athlete.firstName?.toUpperCase()}
      </VLKText>
      <VLKText numberOfLines={1} style={[styles.lastName, isLarge && styles.largeName, alignment]}>
        {athlete.lastName?.toUpperCase()}
      </VLKText>
      {!!detailText && (
        <VLKText style={[styles.details, isLarge && styles.largeDetails, alignment]}>
          {detailText}
        </VLKText>
      )}
    </View>
  );
}
