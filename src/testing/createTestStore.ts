import '@/store/lateSlices';
import { initialState, type RootState } from '@/store/slices';
import { createAppStore } from '@/store/store';

/** A fresh store with all slices, as it is after the launch. `getStore` returns it from now on. */
export const createTestStore = (preloaded: Partial<RootState> = {}) =>
  createAppStore({ ...initialState, ...preloaded });
