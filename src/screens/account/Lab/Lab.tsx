/*
 * Connects the lab slice of the store and the stored push token to the list of option rows. The
 * token is read on mount, and changes made in the rows come back through the selector.
 */
import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { callErrorAlert } from '@/services/alerts';
import { useAppSelector } from '@/store/hooks';
import { PreferenceGroupList } from '../rows';
import { getPushToken } from './actions';
import { getLabRows } from './getLabRows';

/** The hidden developer options of this device. */
export function Lab({ componentId }: ScreenComponentProps<typeof Screens.LAB>) {
  const lab = useAppSelector(state => state.lab);
  // While this is null, getLabRows leaves out the token's row.
  const [pushToken, setPushToken] = useState<string | null>(null);
  useOnMount(() => getPushToken().then(setPushToken, callErrorAlert));

  return (
    <ScreenWrapper componentId={componentId}>
      <PreferenceGroupList optionGroups={[getLabRows(lab, pushToken)]} />
    </ScreenWrapper>
  );
}
