import { useEffect } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { AuthenticationActions } from '@/store/authentication/actions';
import type { Flows } from '@/store/authentication/enumerations';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Keeps a flow in the store while the screen is mounted, and deletes it afterwards. */
export function useTemporaryFlow(flowId: Flows, createFlow: (flowId: Flows) => unknown) {
  const dispatch = useAppDispatch();
  const create = useStableCallback(createFlow);
  const exists = useAppSelector(state => Boolean(AuthenticationSelectors.getFlow(state, flowId)));

  // A screen that is reopened quickly loses its flow when the previous instance unmounts.
  useEffect(() => {
    if (!exists) create(flowId);
  }, [exists, create, flowId]);

  useEffect(
    () => () => void dispatch(AuthenticationActions.deleteFlow({ flowId })),
    [dispatch, flowId],
  );
}
