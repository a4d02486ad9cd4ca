import { type ActionOf, createAction } from '@/store/createAction';

/** The splash screen stays up while any of these flags is set. */
export interface ProfileState {
  /** The composition root is building its services. */
  dependencyManagerIsLoading: boolean;
  /** The text direction of a newly chosen language is being applied. */
  languageAlignmentIsLoading?: boolean;
  /** The first splash screen is still up; it does not come back after a log-out. */
  showInitialSplashscreen?: boolean;
}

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

const initialState: ProfileState = {
  dependencyManagerIsLoading: true,
  languageAlignmentIsLoading: false,
  showInitialSplashscreen: true,
};

export function profileReducer(state = initialState, action: ProfileAction): ProfileState {
  switch (action.type) {
    case ProfileActionTypes.UPDATE:
      return { ...state, ...action.payload };
    case ProfileActionTypes.UPDATE_ALIGNMENT_PENDING:
      return { ...state, languageAlignmentIsLoading: true };
    case ProfileActionTypes.UPDATE_ALIGNMENT_FULFILLED:
      return { ...state, languageAlignmentIsLoading: false };
    default:
      return state;
  }
}
