import type { AddressField } from '@/api/authentication';
import type { ValueOf } from '@/utils/valueOf';

export const FieldTypes = {
  ADDRESS: 'address',
  DATE: 'date',
  EMAIL: 'email',
  GENDER: 'gender',
  PARTITION: 'partition',
  PASSWORD: 'password',
  TEXT: 'text',
} as const;

/** What caused the last validation of a field. */
export const FieldTrigger = { SUBMIT: 'SUBMIT', ON_CHANGE: 'ON_CHANGE' } as const;
export type FieldTrigger = ValueOf<typeof FieldTrigger>;

/** A list for a partition field. */
export type FieldValue = string | string[];

export interface FormField {
  fieldName: string;
  fieldLabel: string;
  /** One of `FieldTypes`, or a type that the realm defines. */
  fieldType: string;
  required?: boolean;
  /** Absent until an address field of a country is filled. */
  value?: FieldValue;
  error?: boolean;
  errorMessage?: string;
  trigger?: FieldTrigger;
  invalidMessageLabel?: string;
  isRequiredMessageLabel?: string;
  regexValidation?: string;
  /** The states of the chosen country. */
  acceptableValues?: AddressField['acceptableValues'];
  /** Sent in the `meta_fields` of a registration. */
  isMetaField: boolean;
  group: 'address' | null;
  serverValidated?: boolean;
  testID: string;
}

export type FormFields = Record<string, FormField>;

/** An address field of a country, with the value that the user has already entered. */
export type CountryField = AddressField & { value?: FieldValue };

export interface FormConfig {
  formFieldsSections: number;
  totalSections: number;
  /** The section with the passwords of a registration. */
  passwordCheckSection: number | null;
  showCountryField: boolean;
  partitionSections?: number;
}

export interface PreparedForm {
  config: FormConfig;
  fields: FormFields;
  /** The field names of each section. */
  sections: string[][];
  /** The names of the partition fields. */
  partitions: string[];
}

export interface FormState {
  config: FormConfig | null;
  fields: FormFields;
  sections: string[][] | null;
  partitions?: string[];
  /** The screen that requested this form. All screens of a stack share the one stored form. */
  componentId?: string;
  isSubmitting: boolean;
  submitSuccess: boolean;
  submitFail: boolean;
  /** Starts at 1. */
  activeSectionNumber: number;
}

/** A sign-in, password reset or registration request. */
export interface FormRequestBody extends Record<string, unknown> {
  id?: string;
  secret?: string;
}
