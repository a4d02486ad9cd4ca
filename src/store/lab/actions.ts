/*
 * Defines the single action that changes one lab option.
 */
import { type ActionOf, createAction } from '@/store/createAction';
import type { LabState } from './types';

export const LabActionTypes = {
  UPDATE: '[Lab] UPDATE',
} as const;

export const LabActions = {
  // Key links the two fields, so a boolean option does not accept a string.
  update: <Key extends keyof LabState>(option: { key: Key; value: LabState[Key] }) =>
    createAction(LabActionTypes.UPDATE, option),
};
export type LabAction = ActionOf<typeof LabActions>;
