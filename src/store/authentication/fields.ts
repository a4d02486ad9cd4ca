import type { AuthenticationField as RealmField } from '@/config/realm';
import { AuthenticationFieldNameEnum, AuthenticationFieldTypesEnum } from './enumerations';
import type { AuthenticationField, DropdownOption } from './types';
import { FormValidationRules, RulesetVariant } from './validationRules';

type PlainField = Omit<AuthenticationField, 'error' | 'validationRules'>;

/** A field that has not been checked yet, with the rules that follow from its members. */
export const newField = (field: PlainField, variant?: RulesetVariant): AuthenticationField => ({
  ...field,
  error: false,
  validationRules: FormValidationRules.getRuleset(field, variant),
});

export const getEmailField = () =>
  newField({
    fieldName: AuthenticationFieldNameEnum.EMAIL,
    fieldType: AuthenticationFieldTypesEnum.EMAIL,
    fieldLabel: 'email',
    invalidMessageLabel: 'validEmailRequired',
    isRequiredMessageLabel: 'pleaseProvideYourEmail',
    isVisible: true,
    required: true,
    value: '',
  });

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

export const getPasswordField = () => newField(PASSWORD);

export const getRegisterPasswordField = () =>
  newField({ ...PASSWORD, fieldLabel: 'createPassword' }, RulesetVariant.PASSWORD_REGISTER);

export const getRegisterPasswordConfirmField = () =>
  newField({
    ...PASSWORD,
    fieldName: AuthenticationFieldNameEnum.PASSWORD_CONFIRM,
    fieldLabel: 'confirmPassword',
    invalidMessageLabel: 'passwordsDontMatch',
  });

/** A field that the realm asks for, as a field of a flow. The overrides do not change its rules. */
export const transformProviderField = (
  realmField: RealmField,
  overrides: Pick<AuthenticationField, 'isVisible' | 'value'> & Partial<AuthenticationField>,
): AuthenticationField => ({
  ...realmField,
  error: false,
  validationRules: FormValidationRules.getRuleset(realmField),
  ...overrides,
});

export const getGenderDropdownField = (options: DropdownOption[], realmField: RealmField) =>
  newField({
    ...realmField,
    fieldName: AuthenticationFieldNameEnum.GENDER_DROPDOWN,
    fieldType: AuthenticationFieldTypesEnum.DROPDOWN,
    dropdownOptions: options,
    isVisible: true,
    value: '',
  });

/** Hidden until "other" is chosen. */
export const getGenderCustomInputField = ({ order }: RealmField) =>
  newField({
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

/** Some fields in their order, for a step, and by their names, for a flow. */
export const listed = (fields: AuthenticationField[]) => ({
  fieldNames: fields.map(({ fieldName }) => fieldName),
  fields: Object.fromEntries(fields.map(field => [field.fieldName, field])),
});

export const initializeGenderFields = (options: DropdownOption[], realmGenderField: RealmField) =>
  listed([
    getGenderDropdownField(options, realmGenderField),
    getGenderCustomInputField(realmGenderField),
  ]);
