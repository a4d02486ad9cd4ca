import type { Action } from 'redux';
import { createAction } from '@/store/createAction';
import { initialState, type RootState } from '@/store/slices';
import type { Copies } from './copies';

const REHYDRATE = 'persist/REHYDRATE';

/** Brings back what the device has kept. The root reducer takes it, since it concerns many slices. */
export const rehydrate = (copies: Copies) => createAction(REHYDRATE, copies);
export const isRehydration = (action: Action): action is ReturnType<typeof rehydrate> =>
  action.type === REHYDRATE;

/** What has changed since the start is newer than its copy. */
const restored = <Part extends object>(now: Part, first: Part, copy?: Partial<Part>): Part =>
  now === first ? { ...now, ...copy } : now;

/**
 * Lays what was saved over the state. Requests and log-outs that were under way then are not any
 * more, so their flags are left as they are.
 */
export function withCopies(state: RootState, { account, lab, services }: Copies): RootState {
  const { userPreferences, userProfile } = state.account;
  const { language, session, xeo } = state.services;
  const { isFetching, error, languageAlignmentIsLoading } = language;
  const { isLoggingOut } = session;
  const first = { ...initialState.account, ...initialState.services };
  const preferences = account.userPreferences?.data;
  const profile = account.userProfile?.data;
  return {
    ...state,
    account: {
      ...state.account,
      userPreferences: {
        ...userPreferences,
        data: restored(userPreferences.data, first.userPreferences.data, preferences),
      },
      userProfile: {
        ...userProfile,
        data: restored(userProfile.data, first.userProfile.data, profile),
      },
    },
    lab: restored(state.lab, initialState.lab, lab),
    services: {
      ...state.services,
      language: {
        ...restored(language, first.language, services.language),
        isFetching,
        error,
        languageAlignmentIsLoading,
      },
      session: { ...restored(session, first.session, services.session), isLoggingOut },
      xeo: restored(xeo, first.xeo, services.xeo),
    },
  };
}
