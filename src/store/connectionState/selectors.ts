/*
 * Reads the connection slice for callers.
 */
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.data.connectionState;
const getIsOffline = (state: RootState) => getState(state).isOffline;

export const ConnectionStateSelector = {
  getState,
  getIsOffline,
  // Hands out the shared selector, so there is no cache per caller.
  makeGetState: () => getState,
  makeGetIsOffline: () => getIsOffline,
};
