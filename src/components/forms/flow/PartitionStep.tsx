import { ScrollView, StyleSheet, View } from 'react-native';
import type { Partition } from '@/api/partitions';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { AuthText } from '@/components/forms/frame';
import { type PartitionOptionsProps, PartitionSelect } from '@/components/forms/PartitionSelect';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getLabel } from '@/services/translations';

interface Props extends Omit<PartitionOptionsProps, 'name'> {
  partition: Partition;
}

/** A long list scrolls by itself, so that the main button stays in view. */
export function PartitionStep({ partition, ...props }: Props) {
  const maxHeight = 0.45 * useDimensions().height;
  return (
    <View style={styles.step}>
      <AuthText>
        {getLabel('selectYourPartitionTitle', { partitionName: partition.displayName })}
      </AuthText>
      <ScrollView nestedScrollEnabled persistentScrollbar style={{ maxHeight }}>
        <PartitionSelect name={partition.name} {...props} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: StyleMetrics.GUTTER_SMALL } });
