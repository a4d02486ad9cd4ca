import {
  tryCompile,
  VALID_EMAIL_REGEX,
  VALID_PHONE_NUMBER_REGEX,
} from '@/store/authentication/patterns';
import type { ValidationRule } from '@/store/authentication/types';
import { FormValidationRules } from '@/store/authentication/validationRules';
import { formatPhoneNumber, hasPhoneNumber } from './phoneNumber';
import type { FieldValue, FormField, FormFields } from './types';

/** These run in the order of their list, and name the fields of this form. */
type Rule = Omit<ValidationRule, 'matchField' | 'order'> & { matchField?: string };

const { required, validRegex, validAscii, noEmoji, maxLength, minLength } = FormValidationRules;
const validEmail = validRegex(VALID_EMAIL_REGEX, 'isNotAValidEmail');
const validPhoneNumber = validRegex(VALID_PHONE_NUMBER_REGEX, 'phoneNumberFieldIsInvalid');

/** The rules that apply by field name, in addition to those from the realm. */
const ruleSet = new Map<string, Rule[]>([
  ['address', [noEmoji()]],
  ['administrativeLevel1', [noEmoji(), validAscii()]],
  ['line1', [noEmoji(), validAscii()]],
  ['confirmPassword', [noEmoji(), { matchField: 'secret', errorMessage: 'doesNotMatch' }]],
  ['email', [noEmoji(), validEmail]],
  ['firstName', [noEmoji(), maxLength(64)]],
  ['lastName', [noEmoji(), maxLength(64)]],
  ['fullName', [noEmoji(), maxLength(256)]],
  ['id', [noEmoji(), validEmail]],
  ['phoneNumber', [noEmoji(), validPhoneNumber, minLength(10), maxLength(17)]],
  ['postalCode', [noEmoji(), validAscii(), maxLength(12)]],
  ['addressCountryPostCode', [noEmoji(), validAscii()]],
]);

/** Returns the field's rules in the order in which they run. */
function getRuleSet(field: FormField): Rule[] {
  const regex = field.regexValidation && tryCompile(field.regexValidation);
  return [
    ...(field.required ? [required(field.isRequiredMessageLabel)] : []),
    ...(ruleSet.get(field.fieldName) ?? []),
    ...(regex ? [validRegex(regex, field.invalidMessageLabel)] : []),
  ];
}

const fails = (rule: Rule, value: FieldValue, fields: FormFields) =>
  (rule.required && value.length === 0) ||
  value.length < (rule.minLength ?? 0) ||
  value.length >= (rule.maxLength ?? Number.POSITIVE_INFINITY) ||
  (rule.matchField && value !== fields[rule.matchField]?.value) ||
  rule.regex?.test(String(value)) === Boolean(rule.isRegexErrorPattern);

/** Tests a new value of the field. The first failing rule provides the message. */
function validate(fields: FormFields, field: FormField, value: FieldValue = '') {
  const isPhoneNumber = field.fieldName === 'phoneNumber';
  if (isPhoneNumber && !field.required && !hasPhoneNumber(String(value))) return { isValid: true };
  const tested = isPhoneNumber ? formatPhoneNumber(String(value)) : value;
  const failed = getRuleSet(field).find(rule => fails(rule, tested, fields));
  return { isValid: !failed, errorMessage: failed?.errorMessage };
}

export const FormValidation = { getRuleSet, validate };
