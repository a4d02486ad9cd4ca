import { type PersistAction, UPDATE } from './actions';
import type { PersistState } from './types';

const initialState: PersistState = { isHydrated: false };

export const persistStatusReducer = (state = initialState, action: PersistAction): PersistState =>
  action.type === UPDATE ? action.payload : state;
