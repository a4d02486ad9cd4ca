/*
 * Holds the one stored form and applies the results that the form sagas put. Creation first
 * empties the state and then merges in the prepared form; later actions change single fields
 * through withFields or swap the address fields of a section. The sections hold names and the
 * fields hold the data, so both have to change together.
 */
import { type FormAction, FormActionTypes } from './actions';
import { FieldTypes, type FormField, type FormFields, type FormState } from './types';

export const formInitialState: FormState = {
  config: null,
  fields: {},
  sections: null,
  isSubmitting: false,
  submitSuccess: false,
  submitFail: false,
  activeSectionNumber: 1,
};

/** Names that the form does not have are ignored. */
function withFields(
  state: FormState,
  names: string[],
  change: (field: FormField) => Partial<FormField>,
): FormState {
  // The copy keeps the previous state untouched, and each changed field is replaced by a new
  // object.
  const fields = { ...state.fields };
  for (const name of names) {
    const field = fields[name];
    if (field) fields[name] = { ...field, ...change(field) };
  }
  return { ...state, fields };
}

/** Replaces the address fields of the previous country. */
function getNewFieldAndSections(
  oldSections: string[][],
  oldFields: FormFields,
  addressFields: FormField[],
) {
  // The country field itself stays, whatever its type, because it anchors the section for the next
  // change of country.
  const isKept = (name: string) =>
    name === 'address' || oldFields[name]?.fieldType !== FieldTypes.ADDRESS;
  const addedNames = addressFields.map(({ fieldName }) => fieldName);
  // With line1 of type address, the section address, line1, id and the new field postalCode become
  // address, id, postalCode. Sections without an address field stay as they are.
  const sections = oldSections.map(names =>
    names.includes('address') ? [...names.filter(isKept), ...addedNames] : names,
  );
  // Fields that no section names any longer are dropped. If an old and a new field share a name,
  // the new one wins because it comes later in the entries.
  const names = sections.flat();
  const fields = [...Object.values(oldFields), ...addressFields]
    .filter(({ fieldName }) => names.includes(fieldName))
    .map(field => [field.fieldName, field] as const);
  return { sections, fields: Object.fromEntries(fields) };
}

export function formReducer(state = formInitialState, action: FormAction): FormState {
  switch (action.type) {
    case FormActionTypes.CREATE_FORM:
      // Starting from the initial state drops the previous form's fields, partitions and submit
      // flags before the new form is ready.
      return { ...formInitialState, componentId: action.payload.componentId };
    case FormActionTypes.CREATE_FORM_FULFILLED:
      return { ...state, ...action.payload };
    case FormActionTypes.DESTROY_FORM_FULFILLED:
      return formInitialState;

    // Both outcomes write the value, so invalid input stays visible. A code, if given, is stored
    // in place of the value, and an undefined message clears that of an earlier failure.
    case FormActionTypes.VALIDATE_FIELD_FULFILLED:
    case FormActionTypes.VALIDATE_FIELD_REJECTED: {
      const { fieldName, value, code, errorMessage, trigger } = action.payload;
      const error = action.type === FormActionTypes.VALIDATE_FIELD_REJECTED;
      const result = { error, errorMessage, trigger, value: code ?? value };
      return withFields(state, [fieldName], () => result);
    }
    case FormActionTypes.SET_CONFIRM_PASSWORD_ERROR:
      return withFields(state, ['confirmPassword'], () => ({ error: true }));
    case FormActionTypes.RESET_ADDRESS_FIELDS:
      return withFields(state, action.payload.addressFieldsNames, () => ({ value: '' }));
    // Without sections there is no form to extend, so the state is kept.
    case FormActionTypes.ADD_FIELDS_FULFILLED: {
      const { sections, fields } = state;
      if (!sections) return state;
      const { addressRequiredFields } = action.payload;
      return { ...state, ...getNewFieldAndSections(sections, fields, addressRequiredFields) };
    }

    // The section is an index from 0, and an unknown one changes no field. Errors that the
    // validation has already set are kept.
    case FormActionTypes.SUBMIT_SECTION_REJECTED:
      return withFields(state, state.sections?.[action.payload.section] ?? [], field => ({
        error: (field.required && !field.value) || field.error,
      }));
    case FormActionTypes.SET_SECTION_NUMBER:
      return { ...state, activeSectionNumber: action.payload };

    case FormActionTypes.SET_LOADER:
      return { ...state, isSubmitting: true };
    case FormActionTypes.SUBMIT_FORM_FULFILLED:
      // The form outlives the session, so it must not keep the password.
      return {
        ...withFields(state, ['secret', 'confirmPassword'], () => ({ value: '' })),
        isSubmitting: false,
        submitSuccess: true,
        submitFail: false,
      };
    // The field values stay, passwords included, so the form can be submitted again.
    case FormActionTypes.SUBMIT_FORM_REJECTED:
      return { ...state, isSubmitting: false, submitSuccess: false, submitFail: true };
    default:
      return state;
  }
}
