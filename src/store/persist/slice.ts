import { createAction } from '@/store/createAction';

export interface PersistState {
  /** The slices kept on the device have been restored. */
  isHydrated: boolean;
}

export const UPDATE = 'persist/UPDATE';

export const update = (payload: PersistState) => createAction(UPDATE, payload);
export type PersistAction = ReturnType<typeof update>;

const initialState: PersistState = { isHydrated: false };

export const persistStatusReducer = (state = initialState, action: PersistAction): PersistState =>
  action.type === UPDATE ? action.payload : state;
