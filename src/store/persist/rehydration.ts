import type { Action } from 'redux';
import { createAction } from '@/store/createAction';
import type { RootState } from '@/store/slices';
import type { StoredSlices } from './schemas';

const REHYDRATE = 'persist/REHYDRATE';

/** The root reducer handles this action, because it affects several slices. */
export const rehydrate = (slices: StoredSlices) => createAction(REHYDRATE, slices);
export const isRehydration = (action: Action): action is ReturnType<typeof rehydrate> =>
  action.type === REHYDRATE;

/** State that has changed since the store was created is newer than the stored state, so it wins. */
const restore = <Part extends object>(
  current: Part,
  initial: Part,
  stored?: Partial<Part>,
): Part => (current === initial ? { ...current, ...stored } : current);

/** Loading and log-out flags are not restored, because that work ended with the last process. */
export function mergeStoredSlices(
  state: RootState,
  initialState: RootState,
  { account, lab, services }: StoredSlices,
): RootState {
  const { userPreferences, userProfile } = state.account;
  const { language, session, xeo } = state.services;
  const { isFetching, error, languageAlignmentIsLoading } = language;
  const { isLoggingOut } = session;
  const initial = { ...initialState.account, ...initialState.services };
  const preferences = account.userPreferences?.data;
  const profile = account.userProfile?.data;
  return {
    ...state,
    account: {
      ...state.account,
      userPreferences: {
        ...userPreferences,
        data: restore(userPreferences.data, initial.userPreferences.data, preferences),
      },
      userProfile: {
        ...userProfile,
        data: restore(userProfile.data, initial.userProfile.data, profile),
      },
    },
    lab: restore(state.lab, initialState.lab, lab),
    services: {
      ...state.services,
      language: {
        ...restore(language, initial.language, services.language),
        isFetching,
        error,
        languageAlignmentIsLoading,
      },
      session: { ...restore(session, initial.session, services.session), isLoggingOut },
      xeo: restore(xeo, initial.xeo, services.xeo),
    },
  };
}
