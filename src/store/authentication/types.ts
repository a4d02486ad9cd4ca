import type { ConsentPromptField, Country } from '../../api/authentication';
import type { Partition } from '../../api/partitions';
import type { SessionState } from '../session/types';

/** One check of a field. Rules are tried in their order; the first that fails gives the message. */
export interface ValidationRule {
  required?: boolean;
  regex?: RegExp;
  isRegexErrorPattern?: boolean;
  minLength?: number;
  maxLength?: number;
  matchField?: string;
  errorMessage: string;
  order: number;
}

export interface AuthenticationField {
  fieldName: string;
  fieldLabel: string;
  fieldType: string;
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
  validationTrigger?: 'INACTIVE' | 'ON_CHANGE' | 'SUBMIT';
  dropdownOptions?: { label: string; value: string }[];
}

export interface AuthenticationFlowConfig {
  providerName: string;
  withConsent?: boolean;
  withPartitionsSteps?: boolean;
  extraFields?: AuthenticationField[];
}

export type AuthenticationStep =
  { type: 'form'; fields: string[] } | { type: 'partitions'; partition: Partition };

export interface AuthenticationFlowState {
  config: AuthenticationFlowConfig;
  fields: Record<string, AuthenticationField>;
  steps: AuthenticationStep[];
  /** The chosen values, by the mapping key of their partition. */
  partitions: Record<string, string[]>;
  isSubmitting: boolean;
}

export interface ConsentPrompt {
  data: ConsentPromptField[];
  values: (ConsentPromptField & { value: boolean })[];
  outsideAllowedTerritories?: boolean;
  usingVpnOnDisallowingRealm?: boolean;
  isFetching: boolean;
  error?: unknown;
}

export interface AuthenticationState {
  flows: Record<string, AuthenticationFlowState>;
  countries: { defaultCountry?: Country; data: Country[]; error?: unknown; isFetching: boolean };
  consentLabels: ConsentPrompt;
  session: SessionState;
}
