import { type ProfileAction, ProfileActionTypes } from './actions';
import type { ProfileState } from './types';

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
