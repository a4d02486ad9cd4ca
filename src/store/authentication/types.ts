import type { ConsentPromptField, ConsentPromptResponse, Country } from '@/api/authentication';
import type { Partition } from '@/api/partitions';
import type { SessionState } from '@/store/session/slice';
import type {
  AuthenticationFieldNameEnum,
  AuthenticationFieldTypesEnum,
  AuthenticationStepType,
  ValidationTriggerType,
} from './enumerations';

/** Rules run in `order`, and the first failure provides the message. */
export interface ValidationRule {
  required?: boolean;
  regex?: RegExp;
  /** The value must not match the pattern. */
  isRegexErrorPattern?: boolean;
  minLength?: number;
  /** The first length that is too long. */
  maxLength?: number;
  matchField?: AuthenticationFieldNameEnum;
  errorMessage?: string;
  order: number;
}

export interface DropdownOption {
  label: string;
  value: string;
}

export interface AuthenticationField {
  fieldName: AuthenticationFieldNameEnum;
  fieldLabel: string;
  fieldType: AuthenticationFieldTypesEnum;
  required: boolean;
  value: string;
  error: boolean;
  errorMessage?: string;
  isVisible: boolean;
  order?: number;
  invalidMessageLabel?: string;
  isRequiredMessageLabel?: string;
  regexValidation?: string;
  validationRules?: ValidationRule[];
  validationTrigger?: ValidationTriggerType;
  dropdownOptions?: DropdownOption[];
}

export type AuthenticationFields = Partial<
  Record<AuthenticationFieldNameEnum, AuthenticationField>
>;

export interface AuthenticationFlowConfig {
  providerName: string;
  withConsent?: boolean;
  withPartitionsSteps?: boolean;
  /** Fields that the app adds to the provider's. */
  extraFields?: AuthenticationField[];
}

export type AuthenticationStep =
  | { type: typeof AuthenticationStepType.FORM; fields: AuthenticationFieldNameEnum[] }
  | { type: typeof AuthenticationStepType.PARTITION; partition: Partition };

export interface AuthenticationFlowState {
  config: AuthenticationFlowConfig;
  /** Includes companion fields that are in no step, such as the phone country code. */
  fields: AuthenticationFields;
  steps: AuthenticationStep[];
  /** The chosen values, by the mapping key of their partition. */
  partitions: Record<string, string[]>;
  isSubmitting: boolean;
}

export type ConsentValue = ConsentPromptField & { value: boolean };

export interface ConsentPrompt extends Omit<ConsentPromptResponse, 'fields'> {
  data: ConsentPromptField[];
  values: ConsentValue[];
  isFetching: boolean;
  error?: unknown;
}

interface Countries {
  /** The country of the client's IP address. */
  defaultCountry?: Country;
  data: Country[];
  error?: unknown;
  isFetching: boolean;
}

export interface AuthenticationState {
  flows: Record<string, AuthenticationFlowState>;
  countries: Countries;
  consentLabels: ConsentPrompt;
  session: SessionState;
}
