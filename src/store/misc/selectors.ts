/*
 * Gives access to the misc slice as a whole.
 */
import type { RootState } from '../slices';

export const MiscSelectors = {
  getState: (state: RootState) => state.misc,
};
