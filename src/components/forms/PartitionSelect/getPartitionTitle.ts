/*
 * Puts a partition's display name into the translated title for choosing an option.
 */
import type { Partition } from '@/api/partitions';
import { getLabel } from '@/services/translations';

export const getPartitionTitle = ({ displayName }: Partition) =>
  getLabel('selectYourPartitionTitle', { partitionName: displayName });
