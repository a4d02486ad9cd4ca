import { type ActionOf, createAction } from '@/store/createAction';
import type { ProfileState } from './types';

export const ProfileActionTypes = {
  UPDATE: 'profile/UPDATE',
  UPDATE_ALIGNMENT_PENDING: 'profile/UPDATE_ALIGNMENT_PENDING',
  UPDATE_ALIGNMENT_FULFILLED: 'profile/UPDATE_ALIGNMENT_FULFILLED',
} as const;

export const ProfileActions = {
  update: (payload: Partial<ProfileState>) => createAction(ProfileActionTypes.UPDATE, payload),
  updateAlignmentPending: () => createAction(ProfileActionTypes.UPDATE_ALIGNMENT_PENDING),
  updateAlignmentFulfilled: () => createAction(ProfileActionTypes.UPDATE_ALIGNMENT_FULFILLED),
};
export type ProfileAction = ActionOf<typeof ProfileActions>;
