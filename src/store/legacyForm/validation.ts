import {
  EMOJI_ERROR_PATTERN_REGEX,
  PRINTABLE_ASCII_REGEX,
  tryCompile,
  VALID_EMAIL_REGEX,
  VALID_PHONE_NUMBER_REGEX,
} from '@/store/authentication/patterns';
import { formatPhoneNumber, hasPhoneNumber } from './phoneNumber';
import type { FieldValue, FormField, FormFields } from './types';

type ValidationRule = { errorMessage?: string } & (
  | { required: true }
  | { minLength: number }
  /** The first length that is too long. */
  | { maxLength: number }
  | { matchField: string }
  /** A value must not match an error pattern. */
  | { regex: RegExp; isRegexErrorPattern?: boolean }
);

const FormValidationRules = {
  required: (errorMessage?: string) => ({ required: true, errorMessage }),
  validRegex: (regex: RegExp, errorMessage?: string) => ({ regex, errorMessage }),
  validAscii: () => ({ regex: PRINTABLE_ASCII_REGEX, errorMessage: 'mustBePrintableAscii' }),
  validEmail: () => ({ regex: VALID_EMAIL_REGEX, errorMessage: 'isNotAValidEmail' }),
  validPhoneNumber: () => ({
    regex: VALID_PHONE_NUMBER_REGEX,
    errorMessage: 'phoneNumberFieldIsInvalid',
  }),
  noEmoji: () => ({
    regex: EMOJI_ERROR_PATTERN_REGEX,
    isRegexErrorPattern: true,
    errorMessage: 'noEmoji',
  }),
  maxLength: (maxLength: number) => ({ maxLength, errorMessage: 'isTooLong' }),
  minLength: (minLength: number) => ({ minLength, errorMessage: 'isTooShort' }),
  matchField: (matchField: string) => ({ matchField, errorMessage: 'doesNotMatch' }),
} satisfies Record<string, (...args: never[]) => ValidationRule>;

const { required, validRegex, validAscii, validEmail, validPhoneNumber } = FormValidationRules;
const { noEmoji, maxLength, minLength, matchField } = FormValidationRules;

/** The rules that apply by field name, in addition to those from the realm. */
const ruleSet = new Map<string, ValidationRule[]>([
  ['address', [noEmoji()]],
  ['administrativeLevel1', [noEmoji(), validAscii()]],
  ['line1', [noEmoji(), validAscii()]],
  ['confirmPassword', [noEmoji(), matchField('secret')]],
  ['email', [noEmoji(), validEmail()]],
  ['firstName', [noEmoji(), maxLength(64)]],
  ['lastName', [noEmoji(), maxLength(64)]],
  ['fullName', [noEmoji(), maxLength(256)]],
  ['id', [noEmoji(), validEmail()]],
  ['phoneNumber', [noEmoji(), validPhoneNumber(), minLength(10), maxLength(17)]],
  ['postalCode', [noEmoji(), validAscii(), maxLength(12)]],
  ['addressCountryPostCode', [noEmoji(), validAscii()]],
]);

/** Returns the field's rules in the order in which they run. */
function getRuleSet(field: FormField): ValidationRule[] {
  const regex = field.regexValidation && tryCompile(field.regexValidation);
  return [
    ...(field.required ? [required(field.isRequiredMessageLabel)] : []),
    ...(ruleSet.get(field.fieldName) ?? []),
    ...(regex ? [validRegex(regex, field.invalidMessageLabel)] : []),
  ];
}

function passes(rule: ValidationRule, value: FieldValue, fields: FormFields) {
  if ('required' in rule) return value.length > 0;
  if ('minLength' in rule) return value.length >= rule.minLength;
  if ('maxLength' in rule) return value.length < rule.maxLength;
  if ('matchField' in rule) return value === fields[rule.matchField]?.value;
  return rule.regex.test(String(value)) !== Boolean(rule.isRegexErrorPattern);
}

/** Tests a new value of the field. The first failing rule provides the message. */
function validate(fields: FormFields, field: FormField, value: FieldValue = '') {
  const isPhoneNumber = field.fieldName === 'phoneNumber';
  if (isPhoneNumber && !field.required && !hasPhoneNumber(String(value))) return { isValid: true };
  const tested = isPhoneNumber ? formatPhoneNumber(String(value)) : value;
  const failed = getRuleSet(field).find(rule => !passes(rule, tested, fields));
  return { isValid: !failed, errorMessage: failed?.errorMessage };
}

export const FormValidation = { getRuleSet, validate };
