/*
 * Decides which checks a form field has to pass and in what order. Small builders create the
 * rules, each with a message and a fixed position, and `baseRuleset` assigns them to field names.
 * `getRuleset` combines these with what the field itself asks for, a required value or a pattern,
 * and sorts the result, so the positions determine which message the user sees when several rules
 * fail.
 */
import type { ValueOf } from '@/utils/valueOf';
import { AuthenticationFieldNameEnum } from './enumerations';
import {
  EMOJI_ERROR_PATTERN_REGEX,
  PRINTABLE_ASCII_REGEX,
  tryCompile,
  VALID_EMAIL_REGEX,
} from './patterns';
import type { AuthenticationField, ValidationRule } from './types';

/**
 * A variant replaces the lookup by field name, which lets one field have different rules in
 * different forms, as the password does at registration.
 */
export const RulesetVariant = { PASSWORD_REGISTER: 'passwordRegister' } as const;
export type RulesetVariant = ValueOf<typeof RulesetVariant>;

/**
 * Limited to what the rules depend on, so that both realm fields and flow fields can be passed.
 */
type RuleSource = Pick<
  AuthenticationField,
  'fieldName' | 'required' | 'isRequiredMessageLabel' | 'regexValidation' | 'invalidMessageLabel'
>;

/**
 * Position 0 puts this first, so an empty field is reported as missing and not as too short or
 * malformed.
 */
const required = (errorMessage?: string): ValidationRule => ({
  required: true,
  errorMessage,
  order: 0,
});

/**
 * The expression is shared by several fields, so it must not get a `g` flag, with which `test`
 * would remember its position between values.
 */
const validAscii = (): ValidationRule => ({
  regex: PRINTABLE_ASCII_REGEX,
  errorMessage: 'mustBePrintableAscii',
  order: 10,
});

/**
 * Comes before the e-mail check at 31, so an emoji in an address gets this more specific message.
 */
const noEmoji = (): ValidationRule => ({
  regex: EMOJI_ERROR_PATTERN_REGEX,
  isRegexErrorPattern: true,
  errorMessage: 'noEmoji',
  order: 11,
});

/**
 * The limit itself is already too long: `maxLength(12)` allows 11 characters.
 */
const maxLength = (length: number): ValidationRule => ({
  maxLength: length,
  errorMessage: 'isTooLong',
  order: 21,
});

const minLength = (length: number): ValidationRule => ({
  minLength: length,
  errorMessage: 'isTooShort',
  order: 22,
});

/**
 * Needs the current value of the other field, so validation must receive a flow that already
 * contains its latest edit.
 */
const matchField = (fieldName: AuthenticationFieldNameEnum): ValidationRule => ({
  matchField: fieldName,
  errorMessage: 'passwordsDontMatch',
  order: 23,
});

const validEmail = (): ValidationRule => ({
  regex: VALID_EMAIL_REGEX,
  errorMessage: 'emailMustBeInAscii',
  order: 31,
});

/**
 * Runs last, so that the more specific messages of the other rules take precedence over the
 * realm's general one.
 */
const validRegex = (regex: RegExp, errorMessage?: string): ValidationRule => ({
  regex,
  errorMessage,
  order: 40,
});

/** The rules that apply by field name, in addition to those from the realm. */
const baseRuleset: Partial<Record<AuthenticationFieldNameEnum | RulesetVariant, ValidationRule[]>> =
  {
    [AuthenticationFieldNameEnum.ADDRESS_LINE_1]: [noEmoji(), validAscii()],
    [AuthenticationFieldNameEnum.ADDRESS_POST_CODE]: [noEmoji(), validAscii(), maxLength(12)],
    [RulesetVariant.PASSWORD_REGISTER]: [minLength(4), maxLength(256)],
    [AuthenticationFieldNameEnum.PASSWORD_CONFIRM]: [
      noEmoji(),
      matchField(AuthenticationFieldNameEnum.PASSWORD),
    ],
    [AuthenticationFieldNameEnum.EMAIL]: [noEmoji(), validEmail()],
    [AuthenticationFieldNameEnum.FIRST_NAME]: [noEmoji(), maxLength(64)],
    [AuthenticationFieldNameEnum.LAST_NAME]: [noEmoji(), maxLength(64)],
    [AuthenticationFieldNameEnum.FULL_NAME]: [noEmoji(), maxLength(256)],
    [AuthenticationFieldNameEnum.PHONE_NUMBER]: [noEmoji()],
  };

/** Returns the field's rules in the order in which they run. */
function getRuleset(field: RuleSource, variant?: RulesetVariant): ValidationRule[] {
  // The copy is essential: `push` and `sort` below work in place and would otherwise add rules to
  // the shared `baseRuleset` on every call.
  const rules = [...(baseRuleset[variant ?? field.fieldName] ?? [])];
  if (field.required) rules.push(required(field.isRequiredMessageLabel));
  // An invalid pattern yields `undefined` and adds no rule, while the field keeps its others.
  const regex = field.regexValidation && tryCompile(field.regexValidation);
  if (regex) rules.push(validRegex(regex, field.invalidMessageLabel));
  // The order in `baseRuleset` does not matter. A required postal code has 11, 10, 21 and 0 here,
  // and its rules run as 0, 10, 11, 21.
  return rules.sort((a, b) => a.order - b.order);
}

export const FormValidationRules = {
  getRuleset,
  required,
  validAscii,
  noEmoji,
  maxLength,
  minLength,
  matchField,
  validEmail,
  validRegex,
};
