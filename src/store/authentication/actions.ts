/*
 * Defines the messages through which the rest of the app drives the authentication state. Creators
 * pair a type constant with a typed payload through `createAction`, and the action union is
 * derived from the creators themselves. Flows are requested with `createFlow`, stored with
 * `createFlowSuccess`, edited by the update actions and finished by a submission. The consent
 * labels and the country list are loaded with a request action that ends in a success or a failure
 * action.
 */
import type { ConsentPromptResponse, Country } from '@/api/authentication';
import type { AuthenticationProvider } from '@/config/realm';
import { type ActionOf, createAction } from '@/store/createAction';
import type { SessionState } from '@/store/session/slice';
import type {
  AuthenticationFields,
  AuthenticationFlowConfig,
  AuthenticationFlowState,
  ConsentValue,
  DropdownOption,
} from './types';

/**
 * `as const` keeps the strings as literal types, so that a check on `type` can narrow an action to
 * its own payload.
 */
export const AuthenticationActionTypes = {
  CREATE_FLOW: '[Authentication] CREATE_FLOW',
  CREATE_FLOW_SUCCESS: '[Authentication] CREATE_FLOW_SUCCESS',
  DELETE_FLOW: '[Authentication] DELETE_FLOW',
  PREPARE_FLOWS: '[Authentication] PREPARE_FLOWS',
  UPDATE_FIELDS: '[Authentication] UPDATE_FIELDS',
  UPDATE_CONSENT_VALUES: '[Authentication] UPDATE_CONSENT_VALUES',
  UPDATE_PARTITIONS: '[Authentication] UPDATE_PARTITIONS',
  CONSENT_SUBMIT: '[Authentication] CONSENT_SUBMIT',
  SUBMIT: '[Authentication] SUBMIT',
  SUBMIT_DONE: '[Authentication] SUBMIT_DONE',
  FETCH_CONSENT_LABELS_REQUEST: '[Authentication] FETCH_CONSENT_LABELS_REQUEST',
  FETCH_CONSENT_LABELS_SUCCESS: '[Authentication] FETCH_CONSENT_LABELS_SUCCESS',
  FETCH_CONSENT_LABELS_FAILURE: '[Authentication] FETCH_CONSENT_LABELS_FAILURE',
  FETCH_COUNTRY_LIST_REQUEST: '[Authentication] FETCH_COUNTRY_LIST_REQUEST',
  FETCH_COUNTRY_LIST_SUCCESS: '[Authentication] FETCH_COUNTRY_LIST_SUCCESS',
  FETCH_COUNTRY_LIST_FAILURE: '[Authentication] FETCH_COUNTRY_LIST_FAILURE',
  LOGOUT_STARTED: '[Authentication] LOGOUT_STARTED',
  LOGOUT_SUCCESS: '[Authentication] LOGOUT_SUCCESS',
  CLEAR_SESSION: '[Authentication] CLEAR_SESSION',
  UPDATE_SESSION: '[Authentication] UPDATE_SESSION',
} as const;

/**
 * Has no flow id, because data can be loaded before it is known which flow will be created.
 */
interface FlowPreparation {
  /** Absent for a flow that uses none of the provider's fields. */
  provider?: AuthenticationProvider;
  config: AuthenticationFlowConfig;
}

export interface FlowRequest extends FlowPreparation {
  flowId: string;
  /**
   * Without options, `buildFlow` leaves the gender field out of the form.
   */
  genderOptions?: DropdownOption[];
}

interface Submission {
  flowId: string;
  /** Must report its own errors. */
  onSubmit: () => unknown;
}

export const AuthenticationActions = {
  // Can be dispatched again for a flow that exists: its config, steps and typed values then stay
  // as they are.
  createFlow: (request: FlowRequest) =>
    createAction(AuthenticationActionTypes.CREATE_FLOW, request),
  // The key has to name the flow, because the state that `buildFlow` returns holds no id.
  createFlowSuccess: (flow: Record<string, AuthenticationFlowState>) =>
    createAction(AuthenticationActionTypes.CREATE_FLOW_SUCCESS, flow),
  deleteFlow: (flow: { flowId: string }) =>
    createAction(AuthenticationActionTypes.DELETE_FLOW, flow),
  prepareFlows: (preparation: FlowPreparation) =>
    createAction(AuthenticationActionTypes.PREPARE_FLOWS, preparation),

  // May hold just the edited fields: the others keep their state.
  updateFields: (update: { flowId: string; fields: AuthenticationFields }) =>
    createAction(AuthenticationActionTypes.UPDATE_FIELDS, update),
  updateConsentValues: (values: ConsentValue[]) =>
    createAction(AuthenticationActionTypes.UPDATE_CONSENT_VALUES, values),
  // The lists are keyed by the `mappingKey` of a partition, as in the empty lists that `buildFlow`
  // creates.
  updatePartitions: (update: { flowId: string; partitions: Record<string, string[]> }) =>
    createAction(AuthenticationActionTypes.UPDATE_PARTITIONS, update),

  // The answers are stored before `onSubmit` runs, so the callback can read them from the state.
  consentSubmit: (answers: { values: ConsentValue[]; onSubmit: () => unknown }) =>
    createAction(AuthenticationActionTypes.CONSENT_SUBMIT, answers),
  // The flow counts as submitting until `onSubmit` settles, whether it succeeds or fails.
  submit: (submission: Submission) => createAction(AuthenticationActionTypes.SUBMIT, submission),
  submitDone: (submission: Submission) =>
    createAction(AuthenticationActionTypes.SUBMIT_DONE, submission),

  fetchConsentLabelsRequest: () =>
    createAction(AuthenticationActionTypes.FETCH_CONSENT_LABELS_REQUEST),
  fetchConsentLabelsSuccess: (prompt: ConsentPromptResponse) =>
    createAction(AuthenticationActionTypes.FETCH_CONSENT_LABELS_SUCCESS, prompt),
  fetchConsentLabelsFailure: (error: unknown) =>
    createAction(AuthenticationActionTypes.FETCH_CONSENT_LABELS_FAILURE, error),
  fetchCountryListRequest: () => createAction(AuthenticationActionTypes.FETCH_COUNTRY_LIST_REQUEST),
  fetchCountryListSuccess: (list: { countries: Country[]; defaultCountry?: Country }) =>
    createAction(AuthenticationActionTypes.FETCH_COUNTRY_LIST_SUCCESS, list),
  fetchCountryListFailure: (error: unknown) =>
    createAction(AuthenticationActionTypes.FETCH_COUNTRY_LIST_FAILURE, error),

  logout: () => createAction(AuthenticationActionTypes.LOGOUT_STARTED),
  logoutSuccess: () => createAction(AuthenticationActionTypes.LOGOUT_SUCCESS),
  /** Only marks a failed log-in in Redux DevTools: no reducer or saga handles it. */
  clearSession: () => createAction(AuthenticationActionTypes.CLEAR_SESSION),
  updateSession: (session: Partial<SessionState>) =>
    createAction(AuthenticationActionTypes.UPDATE_SESSION, session),
};
/**
 * A creator added above joins this union without further changes here.
 */
export type AuthenticationAction = ActionOf<typeof AuthenticationActions>;
