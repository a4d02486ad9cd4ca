/*
 * Reads the user's spoiler preference from the store, false while it is unset.
 */
import { AccountSelectors } from '@/store/account/selectors';
import { useAppSelector } from '@/store/hooks';

export const useHideSpoilers = () =>
  useAppSelector(
    state => AccountSelectors.getUserPreferencesState(state).data.hideSpoilers ?? false,
  );
