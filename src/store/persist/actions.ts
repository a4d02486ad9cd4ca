/*
 * Declares the action that carries a PersistState, along with its type.
 */
import { createAction } from '@/store/createAction';
import type { PersistState } from './types';

export const UPDATE = 'persist/UPDATE';

export const update = (payload: PersistState) => createAction(UPDATE, payload);
export type PersistAction = ReturnType<typeof update>;
