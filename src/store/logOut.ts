/*
 * Recognises the actions that start a log-out and computes the state that remains after one. The
 * reset starts from the initial state and copies over what should survive, so a new slice is
 * cleared unless it is added to the returned object.
 */
import type { Action } from 'redux';
import { AuthenticationActionTypes } from './authentication/actions';
import { SessionActionTypes } from './session/slice';
import type { RootState } from './slices';

/** The action that starts a log-out, for each sign-in generation. */
export const LOG_OUT_TYPES: string[] = [
  SessionActionTypes.LOG_OUT,
  AuthenticationActionTypes.LOGOUT_STARTED,
];

export const isLogOut = ({ type }: Action) => LOG_OUT_TYPES.includes(type);

/** Resets everything but the language, the device's settings and the sign-in forms. */
export function resetUserState(state: RootState, initialState: RootState): RootState {
  const { data, services } = initialState;
  // This is the one profile field that is kept.
  const { dependencyManagerIsLoading } = state.data.profile;
  // Only the language is taken: { language: 'fr', hideSpoilers: true } becomes { language: 'fr' }.
  const { language } = state.account.userPreferences.data;
  return {
    ...initialState,
    account: {
      ...initialState.account,
      userPreferences: { ...initialState.account.userPreferences, data: { language } },
    },
    authentication: state.authentication,
    data: {
      ...data,
      environment: state.data.environment,
      form: state.data.form,
      profile: { dependencyManagerIsLoading },
    },
    lab: state.lab,
    partitions: state.partitions,
    services: { ...services, language: state.services.language },
  };
}
