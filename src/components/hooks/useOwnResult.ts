import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { useRequest } from './useRequest';

interface Latest {
  /** The latest request, of any screen. */
  request?: unknown;
  isFetching: boolean;
}

/**
 * Sends a request and keeps its result, where a slice holds only that of the latest request but
 * several screens can be open. A request that another screen has replaced is sent again afterwards.
 */
export function useOwnResult<Request extends object, State extends Latest>(
  state: State,
  request: Request,
  createAction: (request: Request) => { type: string },
) {
  const dispatch = useAppDispatch();
  const [result, setResult] = useState<State>();
  const fetch = useCallback(() => {
    setResult(undefined);
    dispatch(createAction(request));
  }, [dispatch, createAction, request]);
  const isUnsent = useRequest(fetch);

  const isSettled = !isUnsent && !state.isFetching;
  const isOwn = state.request === request;
  if (isSettled && isOwn && !result) setResult(state);
  const isReplaced = isSettled && !isOwn && !result;
  useEffect(() => {
    if (isReplaced) fetch();
  }, [isReplaced, fetch]);

  return { result, fetch };
}
