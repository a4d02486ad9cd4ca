import { countriesData } from './countriesData';
import {
  AuthenticationFieldNameEnum,
  AuthenticationStepType,
  ValidationTriggerType,
} from './enumerations';
import type {
  AuthenticationFields,
  AuthenticationFlowState,
  AuthenticationStep,
  ValidationRule,
} from './types';

type FieldName = AuthenticationFieldNameEnum;
const { PHONE_COUNTRY_CODE, PHONE_NUMBER } = AuthenticationFieldNameEnum;

interface ValidationResult {
  error: boolean;
  errorMessage?: string;
  /** The field that the result belongs to, when that is not simply the edited one. */
  fieldName?: FieldName;
}

const VALID: ValidationResult = { error: false };

export const isFormStep = (step?: AuthenticationStep) => step?.type === AuthenticationStepType.FORM;

/** `value` is what the user typed; `text` differs from it by the calling code of a phone number. */
function checkRules(
  fields: AuthenticationFields,
  fieldName: FieldName,
  value: string,
  text = value,
): ValidationResult {
  const field = fields[fieldName];
  if (!field?.isVisible) return VALID;

  const fails = ({ required, minLength, maxLength, matchField, regex, ...rule }: ValidationRule) =>
    (required && !value) ||
    (minLength !== undefined && text.length < minLength) ||
    (maxLength !== undefined && text.length >= maxLength) ||
    (matchField !== undefined && text !== fields[matchField]?.value) ||
    (regex !== undefined && regex.test(text) === Boolean(rule.isRegexErrorPattern));

  const failed = field.validationRules?.find(fails);
  return { error: failed !== undefined, errorMessage: failed?.errorMessage, fieldName };
}

function checkPhone(
  fields: AuthenticationFields,
  countryCode: string,
  number: string,
): ValidationResult {
  const country = countriesData[countryCode];
  return country
    ? checkRules(fields, PHONE_NUMBER, number, `+${country.countryCallingCode}${number}`)
    : { error: true, errorMessage: 'phoneNumberRequiredCountryCode' };
}

/** Checks `value` as the new value of a field. A phone number is checked with its calling code. */
function validate(
  { fields }: AuthenticationFlowState,
  fieldName: FieldName,
  value: string,
): ValidationResult {
  const phone = fields[PHONE_NUMBER];
  if (fieldName === PHONE_NUMBER) {
    if (!phone || (!phone.required && !value)) return VALID;
    return checkPhone(fields, fields[PHONE_COUNTRY_CODE]?.value ?? '', value);
  }
  if (fieldName === PHONE_COUNTRY_CODE && value) {
    if (!phone?.value) return VALID;
    return { ...checkPhone(fields, value, phone.value), fieldName: PHONE_NUMBER };
  }
  return checkRules(fields, fieldName, value);
}

/** Returns a copy of the flow in which every field of the step carries its result. */
function validateStep(flow: AuthenticationFlowState, stepIndex: number) {
  const step = flow.steps[stepIndex];
  const fields = { ...flow.fields };
  let hasError = false;
  for (const name of isFormStep(step) ? step.fields : []) {
    const field = fields[name];
    if (!field) continue;
    const { error, errorMessage } = validate(flow, name, field.value);
    fields[name] = {
      ...field,
      error,
      errorMessage,
      validationTrigger: ValidationTriggerType.SUBMIT,
    };
    hasError ||= error;
  }
  return { flow: { ...flow, fields }, error: hasError };
}

export const FormValidator = { validate, validateStep };
