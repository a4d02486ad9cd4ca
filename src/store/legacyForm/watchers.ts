/*
 * Runs the form's side effects: loading what a form needs, validating fields and sections, and
 * submitting. A handler reads the stored form, calls the pure helpers for preparation, validation
 * or the request body, and puts an action that the reducer applies. Sections are validated one at
 * a time through their own action, and submitting the form does not repeat that validation.
 * Callbacks from the action payloads report the outcome to the screen.
 */
import { call, put, putResolve, select, take } from 'typed-redux-saga';
import { callErrorAlert } from '@/services/alerts';
import { SupportedFeatures } from '@/services/features';
import { setSeenPartitionSelect } from '@/services/seenPartitionSelect';
import { AuthenticationActions, AuthenticationActionTypes } from '@/store/authentication/actions';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { acrossLogOut } from '@/store/effects';
import { PartitionsActions, PartitionsActionTypes } from '@/store/partitions/actions';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { FormActions, FormActionTypes } from './actions';
import { getFilledAddressFields, prepareNewFields, STATE_FIELD } from './addressFields';
import { prepareForm } from './prepareForm';
import { getRequestBody } from './requestBody';
import { FormSelectors } from './selectors';
import { FieldTrigger } from './types';
import { FormValidation } from './validation';

/**
 * Derives a handler's action type from its creator, so a changed payload shows up here as a type
 * error.
 */
type Action<Name extends keyof typeof FormActions> = ReturnType<(typeof FormActions)[Name]>;

export function* FormSagas() {
  const { onEvery, onLatest } = acrossLogOut;
  yield onEvery(FormActionTypes.VALIDATE_FIELD, handleValidateField);
  yield onLatest(FormActionTypes.ADD_FIELDS, handleAddFields);
  yield onLatest(FormActionTypes.CREATE_FORM, handleCreateForm);
  yield onLatest(FormActionTypes.DESTROY_FORM, handleDestroyForm);
  yield onLatest(FormActionTypes.SUBMIT_FORM, handleSubmitForm);
  yield onLatest(FormActionTypes.SUBMIT_SECTION, handleSubmitSection);
}

/**
 * The reducer has already emptied the form when this runs, so after an error the sections stay
 * null. Errors from prepareForm, such as a missing provider, also reach onError.
 */
function* handleCreateForm({ payload: { isRegister, isReset, onError } }: Action<'createForm'>) {
  try {
    const countries = isRegister ? yield* loadCountries() : [];
    yield* loadConsentLabels(isRegister);
    const hasPartitions = isRegister && SupportedFeatures.config.enablePartitions;
    const partitions = hasPartitions ? yield* loadPartitions() : [];
    const form = prepareForm(isRegister, countries, partitions, isReset);
    yield* put(FormActions.createFormFulfilled(form));
  } catch (error) {
    yield* put(FormActions.createFormRejected());
    yield* call(onError, error);
  }
}

function* loadCountries() {
  const stored = yield* select(AuthenticationSelectors.getCountryList);
  if (stored.length > 0) return stored;
  yield* put(AuthenticationActions.fetchCountryListRequest());
  // A failure ends the wait as well and throws nothing. The list is then read as it stands, and if
  // it is still empty, the registration is prepared without its country field.
  yield* take([
    AuthenticationActionTypes.FETCH_COUNTRY_LIST_SUCCESS,
    AuthenticationActionTypes.FETCH_COUNTRY_LIST_FAILURE,
  ]);
  return yield* select(AuthenticationSelectors.getCountryList);
}

/** A registration needs the current consent texts, and a blocked user may have left the VPN. */
function* loadConsentLabels(isRegister: boolean) {
  const { consentLabels } = yield* select(AuthenticationSelectors.getState);
  const isBlocked = consentLabels.usingVpnOnDisallowingRealm;
  // A login or reset skips the request if labels are stored and the user is not blocked.
  if (consentLabels.data.length > 0 && !isRegister && !isBlocked) return;
  yield* put(AuthenticationActions.fetchConsentLabelsRequest());
  // Either outcome lets the form's creation go on, so a failed request does not stop the user
  // here.
  yield* take([
    AuthenticationActionTypes.FETCH_CONSENT_LABELS_SUCCESS,
    AuthenticationActionTypes.FETCH_CONSENT_LABELS_FAILURE,
  ]);
}

function* loadPartitions() {
  const stored = yield* select(PartitionsSelectors.getPartitions);
  if (stored.length > 0) return stored;
  yield* put(PartitionsActions.fetchPartitionsRequest());
  // After a failure the list may still be empty, which leaves the form without a partition
  // section.
  yield* take([PartitionsActionTypes.FETCH_SUCCESS, PartitionsActionTypes.FETCH_FAILURE]);
  return yield* select(PartitionsSelectors.getPartitions);
}

function* handleDestroyForm() {
  // Unlike put, putResolve waits for a promise that the dispatch may return.
  yield* putResolve(FormActions.destroyFormFulfilled());
}

function* handleAddFields({ payload }: Action<'addFields'>) {
  // The reducer swaps these for the previous country's address fields.
  yield* put(FormActions.addFieldsFulfilled({ addressRequiredFields: prepareNewFields(payload) }));
}

function* handleValidateField({ payload }: Action<'validateField'>) {
  const { fieldName, value, code } = payload;
  const { fields, partitions } = yield* select(FormSelectors.getForm);
  const field = fields[fieldName];
  if (!field) return;

  // The reset is put before the validation result. In the reverse order it would clear the value
  // just entered if this field is among the reset names.
  if (fieldName === STATE_FIELD) {
    const { reset, addressFieldsNames } = getFilledAddressFields(fields, code ?? value, fieldName);
    if (reset) yield* put(FormActions.resetAddressFields({ addressFieldsNames }));
  }

  // The fields were read before any reset, and the stored value of this field is still the old
  // one, so the new value is passed separately. The text is tested even if a code is what gets
  // stored.
  const { isValid, errorMessage } = FormValidation.validate(fields, field, value);
  const result = { ...payload, trigger: FieldTrigger.ON_CHANGE };
  // A partition field is accepted here whatever the rules say, but validateSection applies them to
  // it on submit.
  yield* put(
    isValid || partitions?.includes(fieldName)
      ? FormActions.validateFieldFulfilled(result)
      : FormActions.validateFieldRejected({ ...result, errorMessage }),
  );
}

/**
 * The section is an index from 0. onSuccess runs before the fulfilled action, so if it throws, the
 * user sees an alert and the section is rejected despite its valid fields.
 */
function* handleSubmitSection({ payload: { section, onSuccess } }: Action<'submitSection'>) {
  try {
    if (yield* validateSection(section)) {
      if (onSuccess) yield* call(onSuccess);
      yield* put(FormActions.submitSectionFulfilled());
      return;
    }
  } catch (error) {
    callErrorAlert(error, 'register');
  }
  // Reached by invalid fields and by errors alike. The reducer then also marks required fields
  // that have no value.
  yield* put(FormActions.submitSectionRejected({ section }));
}

/** Marks every invalid field of the section, and returns whether there was none. */
function* validateSection(section: number) {
  const { sections, fields } = yield* select(FormSelectors.getForm);
  const names = sections?.[section];
  if (!names) throw new Error(`The form has no section ${section}`);

  let isSectionValid = true;
  // The loop does not stop at the first invalid field, so all errors show at once. It works on the
  // fields read at the start, which the actions put below do not change.
  for (const field of names.flatMap(name => fields[name] ?? [])) {
    const { fieldName, value } = field;
    const { isValid, errorMessage } = FormValidation.validate(fields, field, value);
    if (isValid) continue;
    isSectionValid = false;
    const trigger = FieldTrigger.SUBMIT;
    // The value has to be passed along, because the reducer writes it back and would otherwise
    // clear the field.
    yield* put(FormActions.validateFieldRejected({ errorMessage, fieldName, trigger, value }));
  }
  return isSectionValid;
}

function* handleSubmitForm({ payload }: Action<'submitForm'>) {
  const { onSubmit, onSuccess, onError, isRegister, consentData } = payload;
  // This snapshot supplies both the request body and the componentId that is compared after the
  // request.
  const form = yield* select(FormSelectors.getForm);
  const countries = yield* select(AuthenticationSelectors.getCountryList);
  // A login form offers no partition, so the picker is still due after the sign-in.
  if (form.config?.partitionSections) setSeenPartitionSelect();
  yield* put(FormActions.setLoader());
  try {
    const result = yield* call(onSubmit, getRequestBody(form, countries, isRegister, consentData));
    // Object turns an undefined result into an empty object, so a missing response is handled as a
    // failure instead of breaking the destructuring.
    const { response, parsedData }: { response?: { ok?: boolean }; parsedData?: unknown } =
      Object(result);
    // The parsed error body is preferred, as it tells onError more than the bare result.
    if (!response?.ok) throw parsedData ?? result;
    // The user may have gone on to another form, which must keep its passwords.
    const { componentId } = yield* select(FormSelectors.getForm);
    if (componentId === form.componentId) yield* put(FormActions.submitFormFulfilled());
    // This runs even if another form has taken over. An error thrown here is caught below, so it
    // rejects the submission and calls onError too.
    if (onSuccess) yield* call(onSuccess, parsedData);
  } catch (error) {
    yield* put(FormActions.submitFormRejected());
    yield* call(onError, error);
  }
}
