/*
 * Tells whether the account prefers imperial units; any other stored value gives false.
 */
import { AccountSelectors } from '@/store/account/selectors';
import { useAppSelector } from '@/store/hooks';

export const useIsImperial = () =>
  useAppSelector(
    state =>
      AccountSelectors.getUserPreferencesState(state).data.preferredMeasurementUnit === 'imperial',
  );
