/*
 * Defines the actions that create, validate, submit and destroy a form, and derives their union
 * type from the creators. A request such as `createForm` has a fulfilled and a rejected
 * counterpart that report its outcome. Some requests carry callbacks, through which the caller
 * learns of results that the outcome actions leave out.
 */
import type { ConsentValue } from '@/store/authentication/types';
import { type ActionOf, createAction } from '@/store/createAction';
import type {
  CountryField,
  FieldTrigger,
  FieldValue,
  FormField,
  FormRequestBody,
  PreparedForm,
} from './types';

/**
 * `as const` keeps each string as a literal type, which lets a switch on `type` narrow the
 * payload.
 */
export const FormActionTypes = {
  CREATE_FORM: '[Form] CREATE_FORM',
  CREATE_FORM_FULFILLED: '[Form] CREATE_FORM_FULFILLED',
  CREATE_FORM_REJECTED: '[Form] CREATE_FORM_REJECTED',
  DESTROY_FORM: '[Form] DESTROY_FORM',
  DESTROY_FORM_FULFILLED: '[FORM DESTROY_FORM_FULFILLED',
  SET_LOADER: '[Form] SET_LOADER',
  SUBMIT_SECTION: '[Form] SUBMIT_SECTION',
  SUBMIT_SECTION_FULFILLED: '[Form] SUBMIT_SECTION_FULFILLED',
  SUBMIT_SECTION_REJECTED: '[Form] SUBMIT_SECTION_REJECTED',
  SUBMIT_FORM: '[Form] SUBMIT_FORM',
  SUBMIT_FORM_FULFILLED: '[Form] SUBMIT_FORM_FULFILLED',
  SUBMIT_FORM_REJECTED: '[Form] SUBMIT_FORM_REJECTED',
  VALIDATE_FIELD: '[Form] VALIDATE_FIELD',
  VALIDATE_FIELD_FULFILLED: '[Form] VALIDATE_FIELD_FULFILLED',
  VALIDATE_FIELD_REJECTED: '[Form] VALIDATE_FIELD_FULFILLED_REJECTED',
  ADD_FIELDS: '[Form] ADD_FIELDS',
  ADD_FIELDS_FULFILLED: '[Form] ADD_FIELDS_FULFILLED',
  RESET_ADDRESS_FIELDS: '[Form] RESET_ADDRESS_FIELDS',
  SET_CONFIRM_PASSWORD_ERROR: '[Form] SET_CONFIRM_PASSWORD_ERROR',
  SET_SECTION_NUMBER: '[Form] SET_SECTION_NUMBER',
} as const;

/**
 * The payload holds a function, so this action cannot be serialized or replayed from a log.
 */
interface FormRequest {
  componentId?: string;
  isRegister: boolean;
  isReset: boolean;
  signupWithConsent?: boolean;
  /**
   * The only way in these actions to hand over the error, because `createFormRejected` has no
   * payload.
   */
  onError: (error: unknown) => void;
}

export interface FormHandlers {
  /** Resolves with the HTTP result, or with the error of a failed request. */
  onSubmit: (body: FormRequestBody) => Promise<unknown>;
  /** Receives the response body. If it fails, the submission fails. */
  onSuccess?: (body: unknown) => unknown;
  /**
   * `submitFormRejected` carries no error either.
   */
  onError: (error: unknown) => void;
}

interface Submission extends FormHandlers {
  isRegister: boolean;
  consentData?: ConsentValue[];
}

interface FieldChange {
  fieldName: string;
  value?: FieldValue;
  /** Stored in place of the value. */
  code?: string;
}

/**
 * Repeats the change along with its outcome, so a reducer can store the value and the message from
 * one action.
 */
interface FieldResult extends FieldChange {
  errorMessage?: string;
  trigger?: FieldTrigger;
}

export const FormActions = {
  createForm: (request: FormRequest) => createAction(FormActionTypes.CREATE_FORM, request),
  // The payload is the finished result of `prepareForm`; the tests feed it to the reducer
  // directly.
  createFormFulfilled: (form: PreparedForm) =>
    createAction(FormActionTypes.CREATE_FORM_FULFILLED, form),
  createFormRejected: () => createAction(FormActionTypes.CREATE_FORM_REJECTED),
  destroyForm: () => createAction(FormActionTypes.DESTROY_FORM),
  destroyFormFulfilled: () => createAction(FormActionTypes.DESTROY_FORM_FULFILLED),

  /** `section` is an index, unlike the section numbers on screen. */
  submitSection: (check: { section: number; onSuccess?: () => void }) =>
    createAction(FormActionTypes.SUBMIT_SECTION, check),
  submitSectionFulfilled: () => createAction(FormActionTypes.SUBMIT_SECTION_FULFILLED),
  submitSectionRejected: (check: { section: number }) =>
    createAction(FormActionTypes.SUBMIT_SECTION_REJECTED, check),
  // The payload is the bare number, whereas the section checks wrap theirs in an object.
  setActiveSectionNumber: (sectionNumber: number) =>
    createAction(FormActionTypes.SET_SECTION_NUMBER, sectionNumber),

  submitForm: (submission: Submission) => createAction(FormActionTypes.SUBMIT_FORM, submission),
  setLoader: () => createAction(FormActionTypes.SET_LOADER),
  submitFormFulfilled: () => createAction(FormActionTypes.SUBMIT_FORM_FULFILLED),
  submitFormRejected: () => createAction(FormActionTypes.SUBMIT_FORM_REJECTED),

  validateField: (change: FieldChange) => createAction(FormActionTypes.VALIDATE_FIELD, change),
  validateFieldFulfilled: (result: FieldResult) =>
    createAction(FormActionTypes.VALIDATE_FIELD_FULFILLED, result),
  validateFieldRejected: (result: FieldResult) =>
    createAction(FormActionTypes.VALIDATE_FIELD_REJECTED, result),
  setConfirmPasswordError: () => createAction(FormActionTypes.SET_CONFIRM_PASSWORD_ERROR),

  // Takes the fields as the country lists them, where a label may be absent.
  addFields: (country: { addressRequiredFields: CountryField[] }) =>
    createAction(FormActionTypes.ADD_FIELDS, country),
  // Takes the output of `prepareNewFields`. A bare `line1` has by then gained the label
  // `addressLine1`, the group `address` and a test id.
  addFieldsFulfilled: (country: { addressRequiredFields: FormField[] }) =>
    createAction(FormActionTypes.ADD_FIELDS_FULFILLED, country),
  // The list has the shape of `addressFieldsNames` from `getFilledAddressFields`, which leaves out
  // the country and the state.
  resetAddressFields: (reset: { addressFieldsNames: string[] }) =>
    createAction(FormActionTypes.RESET_ADDRESS_FIELDS, reset),
};
/**
 * Follows the creators, so a new creator extends the union without an edit here.
 */
export type FormAction = ActionOf<typeof FormActions>;
