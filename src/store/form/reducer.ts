import type { FormState } from './types';

export const formInitialState: FormState = {
  config: null,
  fields: {},
  sections: null,
  isSubmitting: false,
  submitSuccess: false,
  submitFail: false,
  activeSectionNumber: 1,
};

export const formReducer = (state = formInitialState) => state;
