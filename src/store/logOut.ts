import type { Action } from 'redux';
import { AuthenticationActionTypes } from './authentication/actions';
import { SessionActionTypes } from './session/actions';
import { initialState, type RootState } from './slices';

/** How a log-out starts in each of the two sign-in generations. */
export const LOG_OUT_TYPES: string[] = [
  SessionActionTypes.LOG_OUT,
  AuthenticationActionTypes.LOGOUT_STARTED,
];

export const isLogOut = ({ type }: Action) => LOG_OUT_TYPES.includes(type);

/** The language, the device's own settings and the sign-in pages stay; all else starts anew. */
export function withoutUser(state: RootState): RootState {
  const { account, data, services } = initialState;
  const { language } = state.account.userPreferences.data;
  const { dependencyManagerIsLoading } = state.data.profile;
  return {
    ...initialState,
    account: { ...account, userPreferences: { ...account.userPreferences, data: { language } } },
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
