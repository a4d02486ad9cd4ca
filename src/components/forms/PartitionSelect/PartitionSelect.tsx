import { memo } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { setSeenPartitionSelect } from '@/services/seenPartitionSelect';
import { PartitionOptions, type PartitionOptionsProps } from './PartitionOptions';

/** The options of a partition. Mounting it records that the user has been offered the choice. */
export const PartitionSelect = memo(function PartitionSelect(props: PartitionOptionsProps) {
  useOnMount(setSeenPartitionSelect);
  return <PartitionOptions {...props} />;
});
