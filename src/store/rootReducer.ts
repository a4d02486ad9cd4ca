/*
 * Wraps the slices' reducer so that log-out and rehydration can work on the whole state, while
 * other actions pass straight through.
 */
import { isLogOut, resetUserState } from './logOut';
import { isRehydration, mergeStoredSlices } from './persist/rehydration';
import type { RootAction, RootState } from './slices';

export type SlicesReducer = (state: RootState | undefined, action: RootAction) => RootState;

/** Adds the two actions that affect several slices at once: log-out and rehydration. */
export function createRootReducer(slicesReducer: SlicesReducer): SlicesReducer {
  // Computed once, as the default state and as the baseline for both special cases.
  const initialState = slicesReducer(undefined, { type: 'store/INITIAL_STATE' });
  return (state = initialState, action) => {
    if (isLogOut(action)) {
      // The slices see the log-out after the reset, and without its payload.
      return slicesReducer(resetUserState(state, initialState), { type: action.type });
    }
    if (isRehydration(action)) return mergeStoredSlices(state, initialState, action.payload);
    return slicesReducer(state, action);
  };
}
