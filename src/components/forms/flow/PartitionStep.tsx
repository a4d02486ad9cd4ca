import { StyleSheet, View } from 'react-native';
import type { Partition } from '@/api/partitions';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getLabel } from '@/services/translations';
import { AuthText } from '../frame';
import {
  type PartitionOptionsProps,
  PartitionScrollView,
  PartitionSelect,
} from '../PartitionSelect';

interface Props extends Omit<PartitionOptionsProps, 'name'> {
  partition: Partition;
}

export function PartitionStep({ partition, ...props }: Props) {
  return (
    <View style={styles.step}>
      <AuthText>
        {getLabel('selectYourPartitionTitle', { partitionName: partition.displayName })}
      </AuthText>
      <PartitionScrollView name={partition.name}>
        <PartitionSelect name={partition.name} {...props} />
      </PartitionScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: StyleMetrics.GUTTER_SMALL } });
