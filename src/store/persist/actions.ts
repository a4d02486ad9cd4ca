import type { Action } from 'redux';
import { createAction } from '../createAction';
import type { Copies } from './copies';
import type { PersistState } from './types';

export const UPDATE = 'persist/UPDATE';
const REHYDRATE = 'persist/REHYDRATE';

export const update = (payload: PersistState) => createAction(UPDATE, payload);
export type PersistAction = ReturnType<typeof update>;

/** Brings back what the device has kept. The root reducer takes it, since it concerns many slices. */
export const rehydrate = (copies: Copies) => createAction(REHYDRATE, copies);
export const isRehydration = (action: Action): action is ReturnType<typeof rehydrate> =>
  action.type === REHYDRATE;
