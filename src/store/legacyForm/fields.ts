/*
 * Describes the fixed fields of the login and registration forms and the shared part of partition
 * fields. Variants are spread from a base field, so a change to `PASSWORD_FIELD_LOGIN` also
 * reaches both password fields of the registration.
 */
import { TestIDs } from '@/config/testIDs';
import { FieldTypes, type FormField } from './types';

/**
 * Spread first in each field, so that later keys win: a partition field turns `required` off and
 * starts with an empty list.
 */
const BUILT_IN = {
  required: true,
  isMetaField: false,
  group: null,
  serverValidated: true,
  error: false,
  value: '',
};

export const EMAIL_FIELD_LOGIN: FormField = {
  ...BUILT_IN,
  fieldName: 'id',
  fieldLabel: 'email',
  fieldType: FieldTypes.EMAIL,
  invalidMessageLabel: 'validEmailRequired',
  isRequiredMessageLabel: 'pleaseProvideYourEmail',
  testID: TestIDs.FORM_EMAIL,
};

/**
 * The field name becomes the key in the request body, hence `email` here.
 */
const EMAIL_FIELD_REGISTER: FormField = { ...EMAIL_FIELD_LOGIN, fieldName: 'email' };

const PASSWORD_FIELD_LOGIN: FormField = {
  ...BUILT_IN,
  fieldName: 'secret',
  fieldLabel: 'password',
  fieldType: FieldTypes.PASSWORD,
  invalidMessageLabel: 'pleaseProvideYourPassword',
  isRequiredMessageLabel: 'passwordRequired',
  testID: TestIDs.FORM_PASSWORD,
};

const PASSWORD_FIELD_REGISTER: FormField = {
  ...PASSWORD_FIELD_LOGIN,
  fieldLabel: 'createPassword',
  invalidMessageLabel: 'passwordRequirementRules',
};

/**
 * Checked against the value of `secret` and left out of the request body.
 */
const CONFIRM_PASSWORD_FIELD_REGISTER: FormField = {
  ...PASSWORD_FIELD_LOGIN,
  fieldName: 'confirmPassword',
  fieldLabel: 'confirmPassword',
  invalidMessageLabel: 'passwordsDontMatch',
  testID: TestIDs.FORM_CONFIRM_PASSWORD,
};

/** The partition provides the name, the label and the test id. */
export const PARTITION_FIELD_SIGNUP: Omit<FormField, 'fieldName' | 'fieldLabel' | 'testID'> = {
  ...BUILT_IN,
  fieldType: FieldTypes.PARTITION,
  required: false,
  value: [],
  invalidMessageLabel: 'validPartitionRequired',
  isRequiredMessageLabel: 'pleaseSelectPartition',
};

export const LOGIN_FIELDS = [EMAIL_FIELD_LOGIN, PASSWORD_FIELD_LOGIN];
export const REGISTER_FIELDS = [
  EMAIL_FIELD_REGISTER,
  PASSWORD_FIELD_REGISTER,
  CONFIRM_PASSWORD_FIELD_REGISTER,
];

/**
 * `line1` gives an id that ends in `_LINE1`.
 */
export const getFieldTestID = (fieldName: string) =>
  `${TestIDs.FORM_PREFIX}_${fieldName.toUpperCase()}`;
