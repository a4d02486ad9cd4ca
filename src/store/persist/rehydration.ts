import type { Action } from 'redux';
import { createAction } from '../createAction';
import { initialState, type RootState } from '../slices';
import type { Copies } from './copies';

const REHYDRATE = 'persist/REHYDRATE';

/** Brings back what the device has kept. The root reducer takes it, since it concerns many slices. */
export const rehydrate = (copies: Copies) => createAction(REHYDRATE, copies);
export const isRehydration = (action: Action): action is ReturnType<typeof rehydrate> =>
  action.type === REHYDRATE;

/**
 * Lays what was saved over the state. Requests and log-outs that were under way then are not any
 * more, so their flags are left as they are. So is a language that the app has turned to since.
 */
export function withCopies(state: RootState, { account, lab, services }: Copies): RootState {
  const { userPreferences, userProfile } = state.account;
  const { language, session, xeo } = state.services;
  const { isFetching, error, languageAlignmentIsLoading } = language;
  const { isLoggingOut } = session;
  const isLanguageChosen = language !== initialState.services.language;
  return {
    ...state,
    account: {
      ...state.account,
      userPreferences: {
        ...userPreferences,
        data: { ...userPreferences.data, ...account.userPreferences?.data },
      },
      userProfile: { ...userProfile, data: { ...userProfile.data, ...account.userProfile?.data } },
    },
    lab: { ...state.lab, ...lab },
    services: {
      ...state.services,
      language: isLanguageChosen
        ? language
        : { ...language, ...services.language, isFetching, error, languageAlignmentIsLoading },
      session: { ...session, ...services.session, isLoggingOut },
      xeo: { ...xeo, ...services.xeo },
    },
  };
}
