/*
 * Supplies the initial form state and returns the current state for any action.
 */
import type { FormState } from './types';

const initialState: FormState = {
  config: null,
  fields: {},
  sections: null,
  isSubmitting: false,
  submitSuccess: false,
  submitFail: false,
  activeSectionNumber: 1,
};

export const formReducer = (state = initialState) => state;
