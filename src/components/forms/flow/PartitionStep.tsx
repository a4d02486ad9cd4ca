import { StyleSheet, View } from 'react-native';
import type { Partition } from '@/api/partitions';
import { AuthText } from '@/components/forms/frame';
import {
  type PartitionOptionsProps,
  PartitionScrollView,
  PartitionSelect,
} from '@/components/forms/PartitionSelect';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getLabel } from '@/services/translations';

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
