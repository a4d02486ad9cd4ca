import { createSelector } from 'reselect';
import type { RootState } from '@/store/slices';
import { prepareForm } from './prepareForm';
import type { FormState } from './types';

const getForm = (state: RootState) => state.data.form;
const getPassword = (state: RootState) => getForm(state).fields.secret?.value;

/** A login or reset form needs no fetched data, so it can be rendered before it is stored. */
const getFormData = createSelector(
  [
    getForm,
    (_: RootState, isRegister: boolean) => isRegister,
    (_: RootState, _isRegister: boolean, isReset: boolean) => isReset,
  ],
  (form, isRegister, isReset): FormState => {
    if (isRegister) return form;
    const prepared = prepareForm(false, [], [], isReset);
    const isStored = JSON.stringify(prepared.sections) === JSON.stringify(form.sections);
    return isStored ? form : { ...form, ...prepared };
  },
);

export const FormSelectors = { getForm, getPassword, getFormData };
