/**
 * Describes a form as a record of fields, grouped into sections by name, with its configuration
 * and submit progress.
 */
export interface FormField {
  fieldName: string;
  fieldLabel: string;
  fieldType: 'address' | 'date' | 'email' | 'gender' | 'partition' | 'password' | 'text';
  required: boolean;
  /** A list for a partition field. */
  value: string | string[];
  error: boolean;
  errorMessage?: string;
  trigger?: 'SUBMIT' | 'ON_CHANGE';
  invalidMessageLabel: string;
  isRequiredMessageLabel: string;
  /**
   * Pattern source as text, to be compiled before a value can be tested.
   */
  regexValidation?: string;
  isMetaField: boolean;
  group: 'address' | null;
  serverValidated: boolean;
  testID: string;
}

export interface FormConfig {
  formFieldsSections: number;
  totalSections: number;
  passwordCheckSection: number | null;
  showCountryField: boolean;
  partitionSections?: number;
}

export interface FormState {
  /**
   * Null in the initial state, so readers must handle a form without a configuration.
   */
  config: FormConfig | null;
  fields: Record<string, FormField>;
  /** The field names of each section. */
  sections: string[][] | null;
  partitions?: string[];
  isSubmitting: boolean;
  submitSuccess: boolean;
  submitFail: boolean;
  /** Starts at 1. */
  activeSectionNumber: number;
}
