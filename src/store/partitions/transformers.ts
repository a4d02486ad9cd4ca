/*
 * Adds a further page of options to the partition it names, taking over the page's paging
 * information and leaving the other partitions as the same objects.
 */
import type { Partition } from '@/api/partitions';
import type { OptionsPage } from './actions';

export const PartitionsTransformers = {
  /** Appends a page of options to its partition. */
  normalizeNextPageData: (
    data: Partition[],
    { partitionName, items, pagingResponse }: OptionsPage,
  ): Partition[] =>
    data.map(partition =>
      partition.name === partitionName
        ? {
            ...partition,
            options: { items: [...partition.options.items, ...items], pagingResponse },
          }
        : partition,
    ),
};
