/*
 * Defines the single action that sets one option of the misc state.
 */
import { type ActionOf, createAction } from '@/store/createAction';
import type { MiscState } from './types';

export const MiscActionTypes = {
  UPDATE: '[Misc] UPDATE',
} as const;

export const MiscActions = {
  // Key ties the value to its option: 'NZ' for isAndroidPipActive doesn't compile.
  update: <Key extends keyof MiscState>(option: { key: Key; value: MiscState[Key] }) =>
    createAction(MiscActionTypes.UPDATE, option),
};
export type MiscAction = ActionOf<typeof MiscActions>;
