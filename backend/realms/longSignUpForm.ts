/*
 * Builds the fields of a long sign-up form from a short list, deriving from each field's name its
 * labels and from its position its order.
 */
import type { AuthenticationField } from '@/config/realm/document';

type Field = Pick<AuthenticationField, 'fieldName' | 'fieldType' | 'required' | 'regexValidation'>;

/**
 * Moving an entry changes its order in the form. The phone pattern wants a plus sign and 7 to 15
 * digits: "+1234567" passes, "1234567" does not.
 */
const FIELDS: Field[] = [
  { fieldName: 'firstName', fieldType: 'TEXT', required: true },
  { fieldName: 'lastName', fieldType: 'TEXT', required: true },
  { fieldName: 'birthDate', fieldType: 'DATE', required: true },
  { fieldName: 'gender', fieldType: 'GENDER', required: false },
  {
    fieldName: 'phoneNumber',
    fieldType: 'TEXT',
    required: false,
    regexValidation: '^\\+\\d{7,15}$',
  },
  { fieldName: 'address', fieldType: 'ADDRESS', required: true },
];

/** A sign-up form with every kind of field. */
export const longSignUpForm: AuthenticationField[] = FIELDS.map((field, order) => ({
  ...field,
  order,
  fieldLabel: `${field.fieldName}Field`,
  invalidMessageLabel: `${field.fieldName}FieldIsInvalid`,
  isRequiredMessageLabel: `${field.fieldName}FieldIsRequired`,
  serverValidated: false,
}));
