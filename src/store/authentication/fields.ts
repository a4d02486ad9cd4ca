/*
 * Builds the fields of a form, both those the app defines itself and those converted from the
 * realm's configuration. Each new field starts without an error and receives its rules from
 * `FormValidationRules`, which picks them by field name or variant and adds those that follow from
 * the field's own labels and pattern. `indexFields` finally splits a list into the ordered names
 * for a step and the lookup for a flow.
 */
import type { AuthenticationField as RealmField } from '@/config/realm';
import { AuthenticationFieldNameEnum, AuthenticationFieldTypesEnum } from './enumerations';
import type { AuthenticationField, DropdownOption } from './types';
import { FormValidationRules, RulesetVariant } from './validationRules';

/**
 * `createField` sets both omitted properties itself, so a caller cannot supply rules that disagree
 * with the field's name.
 */
type PlainField = Omit<AuthenticationField, 'error' | 'validationRules'>;

/** Creates an unvalidated field with its validation rules. */
export const createField = (field: PlainField, variant?: RulesetVariant): AuthenticationField => ({
  ...field,
  error: false,
  validationRules: FormValidationRules.getRuleset(field, variant),
});

/**
 * `isRequiredMessageLabel` becomes the message for an empty value, while a malformed address gets
 * the message of the e-mail rule.
 */
export const getEmailField = () =>
  createField({
    fieldName: AuthenticationFieldNameEnum.EMAIL,
    fieldType: AuthenticationFieldTypesEnum.EMAIL,
    fieldLabel: 'email',
    invalidMessageLabel: 'validEmailRequired',
    isRequiredMessageLabel: 'pleaseProvideYourEmail',
    isVisible: true,
    required: true,
    value: '',
  });

/**
 * Shared by the three password fields below, which spread or copy it, so a change here reaches all
 * of them.
 */
const PASSWORD = {
  fieldName: AuthenticationFieldNameEnum.PASSWORD,
  fieldType: AuthenticationFieldTypesEnum.PASSWORD,
  fieldLabel: 'password',
  invalidMessageLabel: 'passwordRequirementRules',
  isRequiredMessageLabel: 'passwordRequired',
  isVisible: true,
  required: true,
  value: '',
};

/**
 * Without a variant the only rule is that a value is required. The length limits of registration
 * do not apply, so "abc" raises no length error here.
 */
export const getPasswordField = () => createField(PASSWORD);

/**
 * The variant adds the length rules: "abc" is too short, and 256 characters are already too many.
 */
export const getRegisterPasswordField = () =>
  createField({ ...PASSWORD, fieldLabel: 'createPassword' }, RulesetVariant.PASSWORD_REGISTER);

/**
 * Has its own name, which selects the rule that compares it with the password, but keeps the
 * password type.
 */
export const getRegisterPasswordConfirmField = () =>
  createField({
    ...PASSWORD,
    fieldName: AuthenticationFieldNameEnum.PASSWORD_CONFIRM,
    fieldLabel: 'confirmPassword',
    invalidMessageLabel: 'passwordsDontMatch',
  });

/** Converts a realm field to a flow field. The overrides do not affect its rules. */
export const transformProviderField = (
  realmField: RealmField,
  overrides: Pick<AuthenticationField, 'isVisible' | 'value'> & Partial<AuthenticationField>,
): AuthenticationField => ({
  ...realmField,
  error: false,
  validationRules: FormValidationRules.getRuleset(realmField),
  ...overrides,
});

/**
 * Label, order and `required` come from the realm field, but the rules are looked up under the
 * dropdown's name.
 */
export const getGenderDropdownField = (options: DropdownOption[], realmField: RealmField) =>
  createField({
    ...realmField,
    fieldName: AuthenticationFieldNameEnum.GENDER_DROPDOWN,
    fieldType: AuthenticationFieldTypesEnum.DROPDOWN,
    dropdownOptions: options,
    isVisible: true,
    value: '',
  });

/** Hidden until "other" is chosen. */
export const getGenderCustomInputField = ({ order }: RealmField) =>
  createField({
    fieldName: AuthenticationFieldNameEnum.GENDER_TEXT,
    fieldType: AuthenticationFieldTypesEnum.TEXT,
    fieldLabel: 'other',
    invalidMessageLabel: 'isInvalid',
    isRequiredMessageLabel: 'isRequired',
    isVisible: false,
    required: true,
    value: '',
    order,
  });

/** Returns the ordered names, for a step, and the fields by name, for a flow. */
export const indexFields = (fields: AuthenticationField[]) => ({
  fieldNames: fields.map(({ fieldName }) => fieldName),
  fields: Object.fromEntries(fields.map(field => [field.fieldName, field])),
});

/**
 * Both fields carry the realm field's `order`, so their position in this list is what puts the
 * text input after the dropdown.
 */
export const initializeGenderFields = (options: DropdownOption[], realmGenderField: RealmField) =>
  indexFields([
    getGenderDropdownField(options, realmGenderField),
    getGenderCustomInputField(realmGenderField),
  ]);
