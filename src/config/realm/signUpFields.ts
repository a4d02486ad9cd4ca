import type { AuthenticationField } from './document';

/** The default fields of the sign-up form. */
export const signUpFields: AuthenticationField[] = [
  {
    fieldName: 'fullName',
    fieldType: 'TEXT',
    fieldLabel: 'fullNameField',
    invalidMessageLabel: 'fullNameFieldIsInvalid',
    isRequiredMessageLabel: 'fullNameFieldIsRequired',
    order: 1,
    required: false,
    serverValidated: false,
  },
  {
    fieldName: 'address',
    fieldType: 'ADDRESS',
    fieldLabel: 'addressField',
    invalidMessageLabel: 'addressFieldIsInvalid',
    isRequiredMessageLabel: 'addressFieldIsRequired',
    order: 2,
    required: true,
    serverValidated: true,
  },
];
