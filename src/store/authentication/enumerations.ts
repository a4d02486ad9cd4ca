import { FieldNames, FieldTypes } from '@/config/realm';
import { Screens } from '@/config/screens';
import type { ValueOf } from '@/utils/valueOf';

/** The ids of the flows: each is named after the screen that runs it. */
export const Flows = {
  ACCOUNT_LINKING: Screens.NEW_ACCOUNT_LINKING,
  LOGIN: Screens.NEW_LOGIN,
  PASSWORD_RESET: Screens.NEW_PASSWORD_RESET,
  REGISTER: Screens.NEW_REGISTER,
} as const;
export type Flows = ValueOf<typeof Flows>;

export const AuthenticationStepType = { PARTITION: 'partitions', FORM: 'form' } as const;

export const LocalFieldTypes = { DROPDOWN: 'DROPDOWN' } as const;

export const AuthenticationFieldTypesEnum = { ...FieldTypes, ...LocalFieldTypes } as const;
export type AuthenticationFieldTypesEnum = ValueOf<typeof AuthenticationFieldTypesEnum>;

/** The fields that the app adds to the realm's. */
export const LocalFieldNames = {
  ADDRESS_COUNTRY: 'addressCountryCode',
  ADDRESS_STATE: 'administrativeLevel1',
  ADDRESS_LINE_1: 'line1',
  ADDRESS_POST_CODE: 'postalCode',
  GENDER_DROPDOWN: 'genderDropdown',
  GENDER_TEXT: 'genderText',
  EMAIL: 'email',
  PASSWORD: 'password',
  PASSWORD_CONFIRM: 'passwordConfirm',
  PHONE_COUNTRY_CODE: 'phoneCountryCode',
} as const;

export const AuthenticationFieldNameEnum = { ...FieldNames, ...LocalFieldNames } as const;
export type AuthenticationFieldNameEnum = ValueOf<typeof AuthenticationFieldNameEnum>;

/** Why a field was last updated, which decides whether its error shows. */
export const ValidationTriggerType = {
  /** Reset or cleared: the error is hidden. */
  INACTIVE: 'INACTIVE',
  /** Typed: the error shows once the user stops editing. */
  ON_CHANGE: 'ON_CHANGE',
  /** Checked when the step was submitted: the error shows. */
  SUBMIT: 'SUBMIT',
} as const;
export type ValidationTriggerType = ValueOf<typeof ValidationTriggerType>;
