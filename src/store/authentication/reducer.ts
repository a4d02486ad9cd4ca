/*
 * Holds the authentication state: the open form flows by id, the country list, the consent
 * questions with their answers, and the session. Changes to a single flow go through `withFlow`,
 * so an action that arrives after its flow was deleted has no effect. Both fetched lists follow
 * the same cycle, in which a request keeps the old data, a success replaces it and a failure falls
 * back to the initial state plus the error.
 */
import { sessionInitialState } from '@/store/session/slice';
import { type AuthenticationAction, AuthenticationActionTypes } from './actions';
import type { AuthenticationFlowState, AuthenticationState } from './types';

/**
 * Also the source of the empty values after a failed fetch, so a change here affects those cases
 * as well.
 */
const initialState: AuthenticationState = {
  flows: {},
  countries: { data: [], isFetching: false },
  consentLabels: { data: [], values: [], isFetching: false },
  session: sessionInitialState,
};

/** Leaves the state unchanged if the flow does not exist. */
function withFlow(
  state: AuthenticationState,
  flowId: string,
  change: (flow: AuthenticationFlowState) => Partial<AuthenticationFlowState>,
): AuthenticationState {
  // For example, a SUBMIT_DONE that follows DELETE_FLOW must not bring back a flow that consists
  // of nothing but `isSubmitting`.
  const flow = state.flows[flowId];
  if (!flow) return state;
  return { ...state, flows: { ...state.flows, [flowId]: { ...flow, ...change(flow) } } };
}

export function authenticationReducer(
  state = initialState,
  action: AuthenticationAction,
): AuthenticationState {
  const { flows, countries, consentLabels, session } = state;
  switch (action.type) {
    case AuthenticationActionTypes.CREATE_FLOW_SUCCESS:
      // The payload is keyed by flow id. An existing flow with the same id is replaced as a whole,
      // not merged.
      return { ...state, flows: { ...flows, ...action.payload } };
    case AuthenticationActionTypes.DELETE_FLOW: {
      // Leaves the flow out of a copy instead of deleting it from the current state, which must
      // not be mutated.
      const { [action.payload.flowId]: _deleted, ...others } = flows;
      return { ...state, flows: others };
    }
    case AuthenticationActionTypes.UPDATE_FIELDS: {
      const { flowId, fields } = action.payload;
      // Merges by field name, one level deep: fields missing from the payload stay, but each one
      // given must be complete, as it replaces the stored object.
      return withFlow(state, flowId, flow => ({ fields: { ...flow.fields, ...fields } }));
    }
    case AuthenticationActionTypes.UPDATE_PARTITIONS: {
      const { flowId, partitions } = action.payload;
      // A given list replaces the stored one for its key, so clearing a partition takes an empty
      // list, not a missing key.
      return withFlow(state, flowId, flow => ({
        partitions: { ...flow.partitions, ...partitions },
      }));
    }
    case AuthenticationActionTypes.SUBMIT:
      // Stays set until SUBMIT_DONE, so a submission must dispatch that after a failure too.
      return withFlow(state, action.payload.flowId, () => ({ isSubmitting: true }));
    case AuthenticationActionTypes.SUBMIT_DONE:
      return withFlow(state, action.payload.flowId, () => ({ isSubmitting: false }));

    case AuthenticationActionTypes.UPDATE_CONSENT_VALUES:
      return { ...state, consentLabels: { ...consentLabels, values: action.payload } };
    case AuthenticationActionTypes.FETCH_CONSENT_LABELS_REQUEST:
      // Old questions and answers remain while loading, but the previous error is dropped.
      return {
        ...state,
        consentLabels: { ...consentLabels, isFetching: true, error: undefined },
      };
    case AuthenticationActionTypes.FETCH_CONSENT_LABELS_SUCCESS: {
      // The response calls the questions `fields`, the state calls them `data`.
      const { fields, ...flags } = action.payload;
      const { values } = consentLabels;
      // Built without the old `consentLabels`, which removes an earlier error. The answers are
      // carried over explicitly and so survive a repeated fetch.
      return { ...state, consentLabels: { ...flags, data: fields, values, isFetching: false } };
    }
    case AuthenticationActionTypes.FETCH_CONSENT_LABELS_FAILURE: {
      // Discards the questions and the answers given so far, and resets `isFetching`.
      const { consentLabels: empty } = initialState;
      return { ...state, consentLabels: { ...empty, error: action.payload } };
    }

    case AuthenticationActionTypes.FETCH_COUNTRY_LIST_REQUEST:
      return { ...state, countries: { ...countries, isFetching: true } };
    case AuthenticationActionTypes.FETCH_COUNTRY_LIST_SUCCESS: {
      const { countries: data, defaultCountry } = action.payload;
      // Leaving out the old object clears an earlier error.
      return { ...state, countries: { data, defaultCountry, isFetching: false } };
    }
    case AuthenticationActionTypes.FETCH_COUNTRY_LIST_FAILURE: {
      const { countries: empty } = initialState;
      return { ...state, countries: { ...empty, error: action.payload } };
    }

    case AuthenticationActionTypes.UPDATE_SESSION:
      return { ...state, session: { ...session, ...action.payload } };
    case AuthenticationActionTypes.LOGOUT_STARTED: {
      // The tokens go back to their initial value as soon as the logout starts, while the user and
      // the rest of the session remain in the state.
      const { tokens } = sessionInitialState;
      return { ...state, session: { ...session, isLoggingOut: true, tokens } };
    }
    case AuthenticationActionTypes.LOGOUT_SUCCESS:
      // Clears nothing but the flag. Other session data has to be reset through UPDATE_SESSION.
      return { ...state, session: { ...session, isLoggingOut: false } };
    default:
      return state;
  }
}
