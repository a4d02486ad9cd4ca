import { isLogOut, resetUserState } from './logOut';
import { isRehydration, mergeStoredSlices } from './persist/rehydration';
import { initialState, type RootAction, type RootState, slicesReducer } from './slices';

export function rootReducer(state: RootState = initialState, action: RootAction): RootState {
  if (isLogOut(action)) return slicesReducer(resetUserState(state), { type: action.type });
  if (isRehydration(action)) return mergeStoredSlices(state, action.payload);
  return slicesReducer(state, action);
}
