/*
 * Reads the partitions slice; the make functions return the shared selectors themselves, so a
 * caller gets a stable reference each time.
 */
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.partitions;
const getPartitions = (state: RootState) => getState(state).data;
/**
 * Gives the first partition of that name, or undefined while none is loaded.
 */
const getPartition = (state: RootState, name: string) =>
  getPartitions(state).find(partition => partition.name === name);

export const PartitionsSelectors = {
  getState,
  getPartitions,
  getPartition,

  makeGetState: () => getState,
  makeGetPartitions: () => getPartitions,
  makeGetPartition: () => getPartition,
};
