/*
 * Lays out one partition as a title above a scrollable choice of its options, while the selection
 * itself stays with the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { Partition } from '@/api/partitions';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { AuthText } from '../frame';
import {
  getPartitionTitle,
  type PartitionOptionsProps,
  PartitionScrollView,
  PartitionSelect,
} from '../PartitionSelect';

/**
 * `name` is left out because it is read from `partition`, so a caller cannot pass a name that
 * differs from it.
 */
interface Props extends Omit<PartitionOptionsProps, 'name'> {
  partition: Partition;
}

export function PartitionStep({ partition, ...props }: Props) {
  return (
    <View style={styles.step}>
      <AuthText>{getPartitionTitle(partition)}</AuthText>
      <PartitionScrollView name={partition.name}>
        <PartitionSelect name={partition.name} {...props} />
      </PartitionScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: StyleMetrics.GUTTER_SMALL } });
