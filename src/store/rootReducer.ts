import { isLogOut, withoutUser } from './logOut';
import { isRehydration, withCopies } from './persist/rehydration';
import { initialState, type RootAction, type RootState, slicesReducer } from './slices';

export function rootReducer(state: RootState = initialState, action: RootAction): RootState {
  if (isLogOut(action)) return slicesReducer(withoutUser(state), { type: action.type });
  if (isRehydration(action)) return withCopies(state, action.payload);
  return slicesReducer(state, action);
}
