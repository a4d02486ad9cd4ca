/*
 * Limits the height of a partition's options and connects their scrolling to the paging of that
 * partition.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { useAppSelector } from '@/store/hooks';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { useOptionPaging } from './useOptionPaging';

/** Scrolls the options of a partition inside a form, so that the form's button stays in view. */
export function PartitionScrollView({ name, children }: { name: string; children: ReactNode }) {
  // At a window height of 800 the list gets at most 360, which leaves the rest to the form.
  // Reading the height from the context adapts the limit when it changes.
  const maxHeight = 0.45 * useDimensions().height;
  const partition = useAppSelector(state => PartitionsSelectors.getPartition(state, name));
  return (
    <ScrollView
      {...useOptionPaging(partition)}
      nestedScrollEnabled
      persistentScrollbar
      style={{ maxHeight, marginBottom: StyleMetrics.GUTTER_X_SMALL }}
    >
      {children}
    </ScrollView>
  );
}
